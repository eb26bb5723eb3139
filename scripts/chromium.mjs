import { spawnSync } from 'node:child_process'

// The one without windows needs a third less of the processor.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
]

function search() {
  const find = process.platform === 'win32' ? 'where' : 'which'
  for (const name of names) {
    const { status, stdout } = spawnSync(find, [name], { encoding: 'utf8' })
    if (status === 0) return stdout.split('\n')[0].trim()
  }
}

/** The path of a Chromium: the one that CHROMIUM names, or one on PATH, or one installed now. */
export function findChromium() {
  const found = process.env.CHROMIUM || search()
  if (found) return found
  if (process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0) {
    console.log('Installing Chromium for the journeys …')
    spawnSync('apt-get', ['update'], { stdio: 'ignore' })
    const install = (name) => spawnSync('apt-get', ['install', '-y', name], { stdio: 'ignore' })
    if (install('chromium-headless-shell').status !== 0) install('chromium')
  }
  const installed = search()
  if (!installed) {
    console.error('The journeys need Chromium: install it, or name its path in CHROMIUM.')
    process.exit(1)
  }
  return installed
}
