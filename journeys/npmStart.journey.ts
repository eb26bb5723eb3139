import assert from 'node:assert/strict'
import { spawn } from 'node:child_process'
import { createServer, type AddressInfo } from 'node:net'
import { test } from 'node:test'
import { root } from '../scripts/run.mjs'
import { until } from './app'

async function findFreePorts(count: number) {
  const probes = Array.from({ length: count }, () => createServer().listen(0))
  const ports = probes.map((probe) => String((probe.address() as AddressInfo).port))
  await Promise.all(probes.map((probe) => new Promise((resolve) => probe.close(resolve))))
  return ports
}

test('npm start serves the page and the local server, and ends both', async () => {
  const [PORT, SERVER_PORT] = await findFreePorts(2)
  const start = spawn('npm', ['start'], {
    cwd: root,
    env: { ...process.env, PORT, SERVER_PORT },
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
    assert.match(await load(`http://localhost:${SERVER_PORT}/v1/env/ios`), /^{/)
    assert.match(await load(`http://localhost:${PORT}`), /<script src="\/app\/index\.ts\.bundle/)
  } catch (error) {
    console.error(output)
    throw error
  } finally {
    start.kill()
    // An open pipe would keep this test running.
    await until(() => hasEnded).finally(() => streams.forEach((stream) => stream.destroy()))
  }
})
