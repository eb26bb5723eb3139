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

/**
 * What playwright opens: the Chromium that CHROMIUM names, or one on PATH, or else a Chrome where its
 * installer puts it.
 */
export function chooseBrowser() {
  const executablePath = process.env.CHROMIUM || search()
  return executablePath ? { executablePath } : { channel: 'chrome' }
}

async function tryBrowser() {
  // The packages may just have been installed.
  const { chromium } = await import('playwright-core')
  try {
    const browser = await chromium.launch(chooseBrowser())
    await browser.close()
  } catch (error) {
    return `${error.message}\nInstall Google Chrome, or name the path of another Chromium in CHROMIUM.`
  }
}

/** Says why no browser opens, if none does. A machine that is made for tests alone gets one. */
export async function findBrowserFault() {
  const fault = await tryBrowser()
  const canInstall = process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0
  if (!fault || !canInstall) return fault
  console.log('Installing Chromium for the journeys …')
  spawnSync('apt-get', ['update'], { stdio: 'ignore' })
  const install = (name) => spawnSync('apt-get', ['install', '-y', name], { stdio: 'ignore' })
  if (install('chromium-headless-shell').status !== 0) install('chromium')
  return tryBrowser()
}
