// Starts the local marketplace server and the app; ends both with Ctrl+C.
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
console.log(`\nThe app shows at http://localhost:${port} as soon as its first bundle is made.\n`)

for (const child of [server, app]) child.on('exit', (code) => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0))

// npm hands a signal to the shell between the two, which ends without passing it on.
const shell = process.ppid
setInterval(() => process.ppid !== shell && process.exit(0), 1000)
