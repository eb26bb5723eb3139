// Builds the phone app and starts it on a device or simulator: npm run android, npm run ios.
import { spawnSync } from 'node:child_process'
import path from 'node:path'
import { installPackages, requireFreePort, run, serverPort, startInBackground } from './run.mjs'

const platform = process.argv[2]
const port = `tcp:${serverPort.SERVER_PORT}`

const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT
const adb = (...args) =>
  spawnSync(sdk ? path.join(sdk, 'platform-tools', 'adb') : 'adb', args, { encoding: 'utf8' })

/** Forwards the local server's port to the Android phones on a cable. Expo does so only for the bundler's port. */
function forwardServerPort() {
  const { status, stdout } = adb('devices')
  if (status !== 0) {
    console.warn(
      'A phone on a cable will miss the local server: Android\'s "adb" doesn\'t run. ANDROID_HOME says where its tools are.',
    )
    return
  }
  for (const [, phone] of stdout.matchAll(/^(\S+)\tdevice\b/gm)) {
    const { status, stderr } = adb('-s', phone, 'reverse', port, port)
    if (status !== 0) console.warn(`${phone} will miss the local server: ${stderr.trim()}`)
  }
}

await installPackages()
await requireFreePort(serverPort.SERVER_PORT, 'SERVER_PORT')
// Phones reach the server over the network.
startInBackground('tsx/dist/cli.mjs', ['server/start.ts'], {
  ...serverPort,
  SERVER_HOST: '0.0.0.0',
})
if (platform === 'android') forwardServerPort()
run('npx', ['expo', `run:${platform}`], {
  ...serverPort,
  EXPO_NO_TELEMETRY: '1',
})
