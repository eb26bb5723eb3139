// Starts the local marketplace server and the app; ends both with Ctrl+C.
import { setTimeout } from 'node:timers/promises'
import { installPackages, quiet, requireFreePort, serverPort, startBeside } from './run.mjs'

installPackages()
const port = process.env.PORT ?? '8081'
await requireFreePort(port, 'PORT')
await requireFreePort(serverPort.SERVER_PORT, 'SERVER_PORT')

const server = startBeside(
  'tsx/dist/cli.mjs',
  ['watch', '--clear-screen=false', 'server/start.ts'],
  serverPort,
)
const app = startBeside('expo/bin/cli', ['start', '--port', port], {
  ...serverPort,
  EXPO_OFFLINE: quiet.EXPO_OFFLINE,
  EXPO_NO_TELEMETRY: quiet.EXPO_NO_TELEMETRY,
})

for (const child of [server, app]) child.on('exit', (code) => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0))

// npm hands a signal to the shell between the two, which ends without passing it on.
const shell = process.ppid
setInterval(() => process.ppid !== shell && process.exit(0), 1000)

/** Asks again until there is an answer. */
async function ask(address) {
  while (true) {
    const answer = await fetch(address).catch(() => undefined)
    if (answer) return answer
    await setTimeout(300)
  }
}

const address = `http://localhost:${port}`
const begin = Date.now()
const atWork = setInterval(() => {
  console.log(`Still making the app, for ${Math.round((Date.now() - begin) / 1000)} seconds …`)
}, 10_000)
console.log('Making the app …')
await ask(`http://localhost:${serverPort.SERVER_PORT}/v1/env/ios`)
const page = await (await ask(address)).text()
// The app's bundle is made when somebody asks for it, and the first one takes the longest.
const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, source]) => source)
const answers = await Promise.all(
  scripts.map((source) => ask(new URL(source.replaceAll('&amp;', '&'), address))),
)
clearInterval(atWork)
console.log(
  answers.every(({ ok }) => ok)
    ? `\nThe app is ready: open ${address}\n`
    : `\nThe app has a fault, which is told above. Once that is mended, open ${address}\n`,
)
