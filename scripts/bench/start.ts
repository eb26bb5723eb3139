/*
 * Measures what a first visit to the web app costs: the gzipped size of the scripts before the
 * first screen, the script time and the heap memory. It opens the app and weighs its scripts, then
 * builds and serves a minimal app and starts both in turn in the same browser with a slowed
 * processor. The medians are divided into ratios, which are printed beside the numbers of
 * startBaseline.json. With --keep the new numbers replace that file.
 */
import { execFileSync } from 'node:child_process'
import { readFileSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import path from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Browser } from 'playwright-core'
import { openApp } from '../../journeys/app'
import { median } from '../measuring/median'
import { CPU_SLOWDOWN } from '../measuring/runBenchmark'
import { waitForFirstScreen } from '../measuring/waits'
import { quiet } from '../run.mjs'
import baseline from '../startBaseline.json'

type App = Awaited<ReturnType<typeof openApp>>

const RUNS = 5
const dist = path.join(__dirname, '..', '..', 'dist')
const emptyPage =
  '<div id="root" style="display:flex;height:100vh"></div><script src="/app.js"></script>'

/** Builds and serves an app that only starts the same packages. Ratios to it are comparable between machines. */
async function serveEmptyApp() {
  const bundle = path.join(dist, 'empty.js')
  const options = ['--platform', 'web', '--dev', 'false', '--entry-file', 'scripts/emptyApp.tsx']
  // Waits until the bundle is written and throws if the build fails, so the server never starts
  // without its script.
  execFileSync('npx', ['expo', 'export:embed', ...options, '--bundle-output', bundle], {
    env: { ...process.env, ...quiet, EMPTY_APP: '1' },
  })
  const site = createServer((request, response) => {
    const isBundle = request.url === '/app.js'
    response.setHeader('content-type', isBundle ? 'text/javascript' : 'text/html')
    response.end(isBundle ? readFileSync(bundle) : emptyPage)
  })
  // Port 0 lets the system pick a free port. It can be read once the server listens, not before,
  // hence the wait.
  await new Promise<void>((resolve) => site.listen(0, resolve))
  return `http://localhost:${(site.address() as AddressInfo).port}/`
}

/** The compressed size of the scripts that load before the first screen. */
async function compressedStart({ openPhone }: App) {
  const page = await openPhone()
  await waitForFirstScreen(page)
  const files = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname),
  )
  await page.context().close()
  // The script of the other screens downloads meanwhile, and runs later.
  const scripts = files.filter((file) => file.endsWith('.js') && !file.includes('deferredScreens'))
  // Compressed here from the files on disk, so the size does not depend on how the server sends
  // them.
  const sizes = scripts.map((file) => gzipSync(readFileSync(path.join(dist, 'users', file))).length)
  return sizes.reduce((sum, size) => sum + size, 0)
}

/** Script time and memory of a fresh start until the selector shows. */
async function start(browser: Browser, address: string, selector: string) {
  // A page from browser.newPage has a context of its own, so no cache or storage of an earlier run
  // shortens this one. Closing the page closes that context too.
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  const processor = await page.context().newCDPSession(page)
  // Set before the page opens, so that the whole start runs at the slowed speed.
  await processor.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN })
  await processor.send('Performance.enable')
  await page.goto(address)
  await page.waitForSelector(selector)
  const { metrics } = await processor.send('Performance.getMetrics')
  const read = (metric: string) => metrics.find(({ name }) => name === metric)?.value ?? 0
  await page.close()
  // Seconds become milliseconds and bytes become megabytes: 0.84 is 840 ms, 25,000,000 is 25 MB.
  return { script: read('ScriptDuration') * 1000, memory: read('JSHeapUsedSize') / 1e6 }
}

/** Prints a measurement, with its target if there is one. */
const print = (what: string, measured: string, target = '') =>
  console.log(`${what}: ${measured}${target && ` (wanted: ${target})`}`)

async function measure() {
  const app = await openApp('users', { hasJit: true })
  const kilobytes = Math.round((await compressedStart(app)) / 1000)
  print(
    'Compressed scripts before the first screen',
    `${kilobytes} kB, ${baseline.kilobytes} when last landed`,
    'up to 800 kB',
  )
  const emptyApp = await serveEmptyApp()
  const own = []
  const empty = []
  // The two apps take turns, so that a machine that slows down meanwhile affects both.
  for (let run = 0; run < RUNS; run++) {
    own.push(await start(app.browser, app.address, '[data-testid=continueAsGuestBtn]'))
    empty.push(await start(app.browser, emptyApp, '[role=tablist]'))
  }
  const ratios = { script: 0, memory: 0 }
  for (const name of ['script', 'memory'] as const) {
    const [ours, theirs] = [own, empty].map((runs) => median(runs.map((run) => run[name])))
    const unit = name === 'script' ? 'ms of script' : 'MB of memory'
    // 620 ms against 500 ms gives 1.24.
    ratios[name] = Number((ours / theirs).toFixed(2))
    const times = `${ratios[name]} times those of an empty app, ${baseline[name]} when last landed`
    print('Start', `${ours.toFixed(0)} ${unit}, ${times}`, name === 'script' ? 'up to 1.5' : '')
  }
  // The old baseline was imported at the start, so the lines printed above still compare with it.
  if (process.argv.includes('--keep')) {
    const file = path.join(__dirname, '..', 'startBaseline.json')
    writeFileSync(file, JSON.stringify({ kilobytes, ...ratios }, null, 2) + '\n')
  }
  await app.close()
  // The server of the empty app still listens and would keep the process alive.
  process.exit(0)
}

void measure()
