// Builds the phone app and starts it on a device or simulator: npm run android, npm run ios.
import { installPackages, run, startBeside } from './run.mjs'

const platform = process.argv[2]
installPackages()
startBeside('npx', ['tsx', 'server/start.ts'])
run('npx', ['expo', `run:${platform}`], { EXPO_NO_TELEMETRY: '1' })
