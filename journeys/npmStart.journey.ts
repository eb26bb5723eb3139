import assert from 'node:assert/strict'
import { spawn } from 'node:child_process'
import { createServer, type AddressInfo } from 'node:net'
import { test } from 'node:test'
import { root } from '../scripts/run.mjs'
import { until } from './app'

/** Not the default ports: developers and other tests on this machine may want them meanwhile. */
async function findFreePorts(count: number) {
  const probes = Array.from({ length: count }, () => createServer().listen(0))
  const ports = probes.map((probe) => String((probe.address() as AddressInfo).port))
  await Promise.all(probes.map((probe) => new Promise((resolve) => probe.close(resolve))))
  return ports
}

test('npm start serves the page and the local server, and ends both', async () => {
  const [port, serverPort] = await findFreePorts(2)
  const start = spawn('npm', ['start'], {
    cwd: root,
    env: { ...process.env, PORT: port, SERVER_PORT: serverPort },
    shell: process.platform === 'win32',
  })
  const streams = [start.stdout, start.stderr]
  let output = ''
  for (const stream of streams) {
    stream.setEncoding('utf8').on('data', (text) => (output += text))
  }
  let hasEnded = false
  // When all that it has started has ended, too.
  start.on('close', () => (hasEnded = true))

  async function load(address: string) {
    output += `\nLoading ${address} …\n`
    let text = ''
    await until(async () => {
      assert.ok(!hasEnded, 'npm start has ended')
      const response = await fetch(address).catch(() => undefined)
      if (response?.ok) text = await response.text()
      return text !== ''
    })
    return text
  }
  try {
    assert.match(await load(`http://localhost:${serverPort}/v1/env/ios`), /^{/)
    const page = await load(`http://localhost:${port}`)
    const [, query] = page.match(/<script src="\/app\/index\.ts\.bundle(\?.*dev=true[^"]*)/) ?? []
    assert.ok(query, `The page has no script for development: ${page}`)
    // The bundle of one module: that of the whole app would take a minute.
    const script = `/app/platform/settings/readSettings.ts.bundle${query}`
    const response = await fetch(`http://localhost:${port}${script}`)
    const code = await response.text()
    assert.ok(response.ok, code)
    const hasServer = new RegExp(`EXPO_PUBLIC_SERVER_PORT.*${serverPort}`).test(code)
    assert.ok(hasServer, 'The development build lacks the port of the local server')
  } catch (error) {
    console.error(output)
    throw error
  } finally {
    start.kill()
    // An open pipe would keep this test running.
    await until(() => hasEnded).finally(() => streams.forEach((stream) => stream.destroy()))
  }
})
