// Starts the local marketplace server and the app; ends both with Ctrl+C.
import { setTimeout } from 'node:timers/promises'
import {
  exitForTakenPort,
  installPackages,
  quiet,
  requireFreePort,
  root,
  serverPort,
  startInBackground,
} from './run.mjs'

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0))

// npm sends signals to a shell between itself and this script, which exits without passing them on.
const shell = process.ppid
setInterval(() => process.ppid !== shell && process.exit(0), 1000)

await installPackages()
const port = process.env.PORT ?? '8081'
await requireFreePort(port, 'PORT')
await requireFreePort(serverPort.SERVER_PORT, 'SERVER_PORT')

const server = startInBackground(
  'tsx/dist/cli.mjs',
  ['watch', '--clear-screen=false', 'server/start.ts'],
  serverPort,
  // Otherwise it restarts at some of the keys that are meant for Expo, even at Ctrl+C.
  'ignore',
)
const app = startInBackground('expo/bin/cli', ['start', '--port', port], {
  ...serverPort,
  EXPO_OFFLINE: quiet.EXPO_OFFLINE,
  EXPO_NO_TELEMETRY: quiet.EXPO_NO_TELEMETRY,
})

for (const child of [server, app]) child.on('exit', (code) => process.exit(code ?? 0))

/** Retries until the server responds. */
async function fetchWhenUp(address) {
  while (true) {
    const response = await fetch(address).catch(() => undefined)
    if (response) return response
    await setTimeout(300)
  }
}

/** Exits if another program has taken the port since it was free. Both servers name the folder of their project. */
async function requireOwnServer(address, port, setting) {
  const { headers } = await fetchWhenUp(address)
  if (headers.get('X-React-Native-Project-Root') === encodeURI(root)) return
  // Expo hides the cursor while it asks in the terminal whether to take another port.
  if (process.stdout.isTTY) process.stdout.write('\x1b[?25h')
  exitForTakenPort(port, setting)
}

const address = `http://localhost:${port}`
const begin = Date.now()
const progress = setInterval(() => {
  console.log(`Still bundling the app, for ${Math.round((Date.now() - begin) / 1000)} seconds …`)
}, 10_000)
console.log('Bundling the app …')
const { SERVER_PORT } = serverPort
await requireOwnServer(`http://localhost:${SERVER_PORT}/v1/env/ios`, SERVER_PORT, 'SERVER_PORT')
await requireOwnServer(`${address}/status`, port, 'PORT')
const page = await (await fetchWhenUp(address)).text()
// The bundle is built on the first request, which takes the longest.
const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, source]) => source)
const responses = await Promise.all(
  scripts.map((source) => fetchWhenUp(new URL(source.replaceAll('&amp;', '&'), address))),
)
// All screens but the first are in a bundle of their own, which takes longer. The page can be opened meanwhile.
const code = (await Promise.all(responses.map((response) => response.text()))).join()
const [screens] = code.match(/\/app\/navigation\/deferredScreens\.bundle\?[^"]+/) ?? []
if (screens) {
  console.log(`\nOpen ${address}: the first screen is ready, the others will follow.\n`)
  responses.push(await fetchWhenUp(new URL(screens, address)))
}
clearInterval(progress)
console.log(
  responses.every(({ ok }) => ok)
    ? `\nThe app is ready: open ${address}\n`
    : `\nThe build has failed: see the error above. Once it is fixed, open ${address}\n`,
)
