// Starts the local marketplace server and the app; ends both with Ctrl+C.
import { installPackages, quiet, startBeside } from './run.mjs'

installPackages()
const port = process.env.PORT ?? '8081'
const server = startBeside('npx', ['tsx', 'watch', '--clear-screen=false', 'server/start.ts'])
const app = startBeside('npx', ['expo', 'start', '--port', port], {
  EXPO_OFFLINE: quiet.EXPO_OFFLINE,
  EXPO_NO_TELEMETRY: quiet.EXPO_NO_TELEMETRY,
})
console.log(`\nThe app shows at http://localhost:${port} as soon as its first bundle is made.\n`)

for (const child of [server, app]) child.on('exit', (code) => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0))
