// Builds the phone app and starts it on a device or simulator: npm run android, npm run ios.
import { installPackages, requireFreePort, run, serverPort, startBeside } from './run.mjs'

const platform = process.argv[2]
installPackages()
await requireFreePort(serverPort.SERVER_PORT, 'SERVER_PORT')
// A phone asks over the network.
startBeside('tsx/dist/cli.mjs', ['server/start.ts'], { ...serverPort, SERVER_HOST: '0.0.0.0' })
run('npx', ['expo', `run:${platform}`], {
  ...serverPort,
  EXPO_NO_TELEMETRY: '1',
})
