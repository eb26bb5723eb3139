import { spawnSync } from 'node:child_process'

// The headless shell comes first: it needs a third less CPU time.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
]

function search() {
  for (const name of names) {
    const { status, stdout } = spawnSync('which', [name], { encoding: 'utf8' })
    if (status === 0) return stdout.trim()
  }
}

/**
 * Playwright's launch options: the browser whose path is in CHROMIUM, or else a Chromium on PATH, or else an
 * installed Chrome.
 */
export function chooseBrowser() {
  const executablePath = process.env.CHROMIUM || search()
  return executablePath ? { executablePath } : { channel: 'chrome' }
}

async function tryBrowser() {
  // Imported late: the packages may not have been installed before.
  const { chromium } = await import('playwright-core')
  try {
    const browser = await chromium.launch(chooseBrowser())
    await browser.close()
  } catch (error) {
    return `${error.message}\nInstall Google Chrome, or name the path of another Chromium in CHROMIUM.`
  }
}

/** Returns an error message if no browser opens. In CI as root, where apt-get exists, it installs Chromium first. */
export async function findBrowserFault() {
  const fault = await tryBrowser()
  const isRootInCI = process.env.CI && process.getuid() === 0
  if (!fault || !isRootInCI || spawnSync('which', ['apt-get']).status !== 0) return fault
  console.log('Installing Chromium for the journeys …')
  spawnSync('apt-get', ['update'], { stdio: 'ignore' })
  const install = (name) => spawnSync('apt-get', ['install', '-y', name], { stdio: 'ignore' })
  if (install('chromium-headless-shell').status !== 0) install('chromium')
  return tryBrowser()
}
