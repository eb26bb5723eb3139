import { spawn, spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, readFileSync } from 'node:fs'
import { createServer } from 'node:net'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)))

/** Exits with a clear message unless package.json allows this Node. The package `semver` may not be installed yet. */
function requireNode() {
  const { engines } = JSON.parse(readFileSync(path.join(root, 'package.json'), 'utf8'))
  const { node } = process.versions
  const ranges = engines.node.split(' || ')
  const isAllowed = ranges.some((range) => {
    const [, sign, oldest] = range.match(/^(\^|>=)(.+)/)
    const isNewEnough = node.localeCompare(oldest, 'en', { numeric: true }) >= 0
    return isNewEnough && (sign === '>=' || parseInt(node) === parseInt(oldest))
  })
  if (isAllowed) return
  const versions = ranges.map((range) => `${range.replace(/^\D+/, '')}+`).join(', ')
  console.error(
    `This is Node ${node}, but the app needs one of these versions: ${versions} (https://nodejs.org)`,
  )
  process.exit(1)
}

// At once, since all commands import this module before they do anything that needs a newer Node.
requireNode()

/** Settings for Expo: no prompts, no telemetry, no requests to its servers, none of the developer's `.env` files. */
export const quiet = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  CI: '1',
  EXPO_NO_DOTENV: '1',
}

/** Removes the build settings of the developer's shell. With a real address, journeys would use the real server. */
export function clearBuildSettings() {
  for (const name of Object.keys(process.env)) {
    if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name]
  }
}

/** A build for users with the local server. It must not contain the last four settings, of the test servers. */
export const forUsers = {
  EXPO_PUBLIC_ENVIRONMENT: 'PRODUCTION',
  EXPO_PUBLIC_BASE_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_BASE_WWW_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_HOST_SAFETY_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_HELP_CENTER_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_IMAGE_DELIVERY_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_IMAGE_UPLOAD_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_GOOGLE_MAPS_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_ALPHA_URL: 'https://test-server.example/',
  EXPO_PUBLIC_BETA_URL: 'https://test-server.example/',
  EXPO_PUBLIC_CLOUDFLARE_CLIENT_SECRET: 'key-of-the-test-servers',
  EXPO_PUBLIC_BETA_GOOGLE_PEOPLE_KEY: 'key-of-the-test-servers',
}

const port = process.env.SERVER_PORT ?? '4010'
/** The port of the local server, for the server itself and for the app's build. */
export const serverPort = { SERVER_PORT: port, EXPO_PUBLIC_SERVER_PORT: port }

export function exitForTakenPort(wanted, setting) {
  console.error(
    `Port ${wanted} is taken. Choose another one, as with ${setting}=${Number(wanted) + 10} in front of the command`,
  )
  process.exit(1)
}

/** Exits with a clear message if the port is in use. */
export async function requireFreePort(wanted, setting) {
  // macOS lets one program listen on all addresses, and another one on 127.0.0.1 or ::1 with the same port.
  for (const host of [undefined, '127.0.0.1', '::1']) {
    const error = await new Promise((resolve) => {
      const probe = createServer().once('error', resolve)
      probe.listen(Number(wanted), host, () => probe.close(resolve))
    })
    // One address alone may fail for other reasons: some machines have no ::1, and macOS forbids 127.0.0.1:80.
    if (host ? error?.code === 'EADDRINUSE' : error) exitForTakenPort(wanted, setting)
  }
}

/** Runs a command with its output in this terminal, and waits for it. Exits if it fails. */
export function run(command, args, env = {}) {
  const { status } = spawnSync(command, args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
  })
  if (status !== 0) process.exit(status ?? 1)
}

/**
 * Starts a package's program in the background, and stops it when this script exits. Not with `npx`: then only `npx`
 * itself would be stopped.
 */
export function startInBackground(program, args, env = {}, stdin = 'inherit') {
  const child = spawn(process.execPath, [path.join(root, 'node_modules', program), ...args], {
    cwd: root,
    stdio: [stdin, 'inherit', 'inherit'],
    env: { ...process.env, ...env },
  })
  process.on('exit', () => child.kill())
  return child
}

function readPackages(lockFile) {
  const file = path.join(root, lockFile)
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {}
}

/** Installs the packages of the lock file, unless npm's own list says that they are all installed. */
export async function installPackages() {
  const installed = readPackages('node_modules/.package-lock.json')
  const wanted = Object.entries(readPackages('package-lock.json')).filter(([place]) => place)
  const isInstalled = ([place, { version, optional }]) =>
    // npm leaves out optional packages for other platforms.
    place in installed ? installed[place].version === version : optional
  if (wanted.every(isInstalled)) return
  console.log('Installing the packages …')
  // With NODE_ENV=production, npm would leave out the packages that start and build the app.
  const npm = spawn('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
  })
  // At Ctrl+C npm goes on for minutes. The next installation would fail, since it deletes the same folders.
  const stop = () => npm.kill('SIGKILL')
  process.on('exit', stop)
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1))
  const [status] = await once(npm, 'exit')
  process.off('exit', stop)
  if (status !== 0) process.exit(status ?? 1)
}
