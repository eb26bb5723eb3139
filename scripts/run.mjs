import { spawn, spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { createServer } from 'node:net'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)))

/** No question, no report to anybody, no look-up outside. */
export const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' }

/** A build as users get it, but for the local server. It has to leave out what leads to the test servers. */
export const forUsers = {
  EXPO_PUBLIC_ENVIRONMENT: 'PRODUCTION',
  EXPO_PUBLIC_BASE_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_IMAGE_DELIVERY_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_GOOGLE_MAPS_URL: 'http://localhost:4010/',
  EXPO_PUBLIC_ALPHA_URL: 'https://test-server.example/',
  EXPO_PUBLIC_BETA_URL: 'https://test-server.example/',
  EXPO_PUBLIC_CLOUDFLARE_CLIENT_SECRET: 'key-of-the-test-servers',
  EXPO_PUBLIC_BETA_GOOGLE_PEOPLE_KEY: 'key-of-the-test-servers',
}

const port = process.env.SERVER_PORT ?? '4010'
/** One setting tells the local server where to answer, and the app's build where to ask. */
export const serverPort = { SERVER_PORT: port, EXPO_PUBLIC_SERVER_PORT: port }

/** Ends this script with a plain sentence when another program answers at the port. */
export async function requireFreePort(wanted, setting) {
  const isFree = await new Promise((resolve) => {
    const probe = createServer()
    probe.once('error', () => resolve(false))
    probe.listen(Number(wanted), () => probe.close(() => resolve(true)))
  })
  if (isFree) return
  console.error(
    `Port ${wanted} is taken. Choose another one, as with ${setting}=${Number(wanted) + 10} in front of the command`,
  )
  process.exit(1)
}

/** Runs a command to its end with its output on this screen; a failure ends this script too. */
export function run(command, args, env = {}) {
  const { status } = spawnSync(command, args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
    shell: process.platform === 'win32',
  })
  if (status !== 0) process.exit(status ?? 1)
}

/**
 * Starts a package's program that goes on beside this script and ends with it. Through `npx` only
 * `npx` itself would end.
 */
export function startBeside(program, args, env = {}) {
  const child = spawn(process.execPath, [path.join(root, 'node_modules', program), ...args], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
  })
  process.on('exit', () => child.kill())
  return child
}

function readPackages(lockFile) {
  const file = path.join(root, lockFile)
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {}
}

/** Installs the packages of the lock file, unless npm notes that they are there, by whichever command. */
export function installPackages() {
  const installed = readPackages('node_modules/.package-lock.json')
  const wanted = Object.entries(readPackages('package-lock.json')).filter(([place]) => place)
  const isThere = ([place, { version, optional }]) =>
    // What only other machines need is left out.
    place in installed ? installed[place].version === version : optional
  if (wanted.every(isThere)) return
  console.log('Installing the packages …')
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])
}
