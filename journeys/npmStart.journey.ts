import assert from 'node:assert/strict'
import { spawn } from 'node:child_process'
import { test } from 'node:test'
import { root } from '../scripts/run.mjs'
import { until } from './app'

test('npm start serves the page and the local server, and ends both', async () => {
  // Not the default ports, which developers may want, and below those that the system gives to other tests meanwhile.
  const port = 12_000 + 2 * Math.floor(Math.random() * 1500)
  const serverPort = port + 1
  const start = spawn('npm', ['start'], {
    cwd: root,
    env: { ...process.env, PORT: String(port), SERVER_PORT: String(serverPort) },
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
