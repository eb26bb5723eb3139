/*
 * Measures how long a visitor waits for something to see, for the first screen and for an opened
 * space. Each build is served by its own app, and on each network a new browser context makes two
 * visits, the second with the cache that the first has filled. The visits of all runs are gathered
 * in one list, from which the medians are printed next to the targets. Further builds can be given
 * as arguments; the one in dist/users is always measured.
 */
import path from 'node:path'
import type { BrowserContext } from 'playwright-core'
import sharp from 'sharp'
import { byId, openApp } from '../../journeys/app'
import { median } from '../measuring/median'
import { CPU_SLOWDOWN } from '../measuring/runBenchmark'
import { waitForFirstScreen } from '../measuring/waits'
import { root } from '../run.mjs'

const RUNS = 3

/** Latency in milliseconds, throughput in bytes a second. */
const networks = {
  'slow 4G': { latency: 150, downloadThroughput: 200_000, uploadThroughput: 100_000 },
  'fast 4G': { latency: 60, downloadThroughput: 1_125_000, uploadThroughput: 560_000 },
}
type Network = keyof typeof networks

/** Targets in seconds. `space`: until a space is open whose card was pressed at once. */
const moments = [
  { network: 'slow 4G', visit: 'first', something: 1, screen: 8, space: 13.5 },
  { network: 'slow 4G', visit: 'second', something: 0.7, screen: 3.6 },
  { network: 'fast 4G', visit: 'first', something: 0.7, screen: 4.2, space: 5.2 },
  { network: 'fast 4G', visit: 'second', something: 0.7, screen: 3.6 },
]

/**
 * `timestamp` has to be in milliseconds since the epoch, as `measureVisit` subtracts a
 * `Date.now()` from it.
 */
type Frame = { data: Buffer; timestamp: number }

/** The time of the first frame that has more than one colour. */
async function findSomething(frames: Frame[]) {
  for (const { data, timestamp } of frames) {
    const { channels } = await sharp(data).stats()
    // Small differences still count as a single colour: a channel that runs from 235 to 255
    // differs by 20 and is not enough, one from 234 is.
    if (channels.some(({ min, max }) => max - min > 20)) return timestamp
  }
  throw new Error('No frame shows anything.')
}

/** Seconds from the request for the page until there is something to see, the first screen, and a space. */
async function measureVisit(context: BrowserContext, address: string, network: Network) {
  const page = await context.newPage()
  const phone = await context.newCDPSession(page)
  await phone.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN })
  await phone.send('Network.enable')
  await phone.send('Network.emulateNetworkConditions', { offline: false, ...networks[network] })
  const frames: Frame[] = []
  await page.screencast.start({
    onFrame: (frame) => void frames.push(frame),
    size: { width: 195, height: 422 },
  })
  const begin = Date.now()
  // Returns as soon as the page's response begins, so the waits below decide when a moment is
  // reached, and not the load event.
  await page.goto(address, { waitUntil: 'commit' })
  await waitForFirstScreen(page)
  const end = Date.now()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'listingCardBg').first().click()
  await byId(page, 'listingTitleLbl').waitFor()
  const open = Date.now()
  // What loads after the first screen is in the cache at the next visit, too.
  await page.waitForTimeout(3000)
  await page.close()
  // All three times count from the same `begin`, so `space` includes the wait for the first
  // screen. The frames are decoded only now, after the page has closed, so this work can't slow
  // the visit.
  return {
    something: ((await findSomething(frames)) - begin) / 1000,
    screen: (end - begin) / 1000,
    space: (open - begin) / 1000,
  }
}

async function measureBuild(build: string) {
  const app = await openApp('users', { folder: build, hasJit: true, isCompressed: true })
  const visits = []
  for (const network of Object.keys(networks) as Network[]) {
    // Both visits share this context and with it the HTTP cache. A context for each visit would
    // turn the second into another first one, and a shared one for both networks would let the
    // second network start with a full cache.
    const context = await app.browser.newContext({
      viewport: { width: 390, height: 844 },
      geolocation: { latitude: 37.7793, longitude: -122.4193 },
      permissions: ['geolocation'],
    })
    for (const visit of ['first', 'second']) {
      visits.push({ build, network, visit, ...(await measureVisit(context, app.address, network)) })
    }
    await context.close()
  }
  await app.close()
  return visits
}

async function measure() {
  const builds = [path.join(root, 'dist', 'users'), ...process.argv.slice(2)]
  const visits = []
  for (let run = 0; run < RUNS; run++) {
    // The builds take turns within a run, so a computer that gets slower over time affects them
    // alike.
    for (const build of builds) visits.push(...(await measureBuild(build)))
  }
  for (const { network, visit, space, ...targets } of moments) {
    console.log(`\nThe ${visit} visit over ${network}, on a phone's processor`)
    for (const build of builds) {
      // Finds one visit for each run, so three. Times of 3.9, 4.1 and 6.0 seconds give a median of
      // 4.1, and the outlier has no effect.
      const found = visits.filter(
        (one) => one.build === build && one.network === network && one.visit === visit,
      )
      const tell = (name: 'something' | 'screen') =>
        `${median(found.map((one) => one[name])).toFixed(1)} s (wanted: up to ${targets[name]})`
      const name = builds.length > 1 ? `${path.basename(build)}: ` : ''
      console.log(
        `${name}something to see after ${tell('something')}, the first screen after ${tell('screen')}`,
      )
      // Second visits open a space too, but have no target for it, so their time is not printed.
      if (space) {
        const opened = median(found.map((one) => one.space)).toFixed(1)
        console.log(
          `${name}a space pressed at once opens after ${opened} s (wanted: up to ${space})`,
        )
      }
    }
  }
  process.exit(0)
}

void measure()
