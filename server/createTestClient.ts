import { createServer } from './createServer'

/** For tests: a server of their own, and `requestAs`, which sends it requests as one of its users. */
export async function createTestClient() {
  const server = await createServer()
  async function requestAs(userId: string, method: string, path: string, body?: object) {
    const token = Buffer.from(server.signIn(userId).access_token).toString('base64')
    const response = await fetch(server.url + path, {
      method,
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    })
    return { status: response.status, body: await response.json() }
  }
  return { ...server, requestAs }
}
