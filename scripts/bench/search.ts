import type { Page } from 'playwright-core'
import { byId, openApp } from '../../journeys/app'

const SLOWER = 4

/** Milliseconds from a tap until the page shows what it should. */
async function timeTap(page: Page, tapped: string, shown: string) {
  await page.evaluate(
    ([tap, wanted]) => {
      const find = (id: string) => document.querySelector(`[data-testid="${id}"]`)
      const state = window as unknown as { answered?: number }
      state.answered = undefined
      const start = () => {
        const begin = performance.now()
        const look = () => {
          // The frame that shows it is the one after the change.
          if (find(wanted))
            requestAnimationFrame(() => (state.answered = performance.now() - begin))
          else requestAnimationFrame(look)
        }
        look()
      }
      find(tap)?.addEventListener('pointerdown', start, { once: true })
    },
    [tapped, shown],
  )
  await byId(page, tapped).first().click()
  const answer = await page.waitForFunction(
    () => (window as unknown as { answered?: number }).answered,
  )
  return (await answer.jsonValue()) as number
}

type LongFrame = PerformanceEntry & { scripts: { duration: number }[] }

/** Frames in which the app's own code takes longer than 50 ms while something moves. */
async function slowFrames(page: Page, move: () => Promise<void>) {
  await page.evaluate(() => {
    const frames: number[] = []
    Object.assign(window, { frames })
    new PerformanceObserver((list) => {
      for (const { scripts } of list.getEntries() as LongFrame[]) {
        frames.push(scripts.reduce((sum, { duration }) => sum + duration, 0))
      }
    }).observe({ type: 'long-animation-frame' })
  })
  await move()
  await page.waitForTimeout(300)
  const frames = await page.evaluate(() => (window as unknown as { frames: number[] }).frames)
  const slow = frames.filter((duration) => duration > 50)
  return slow.length ? `${slow.length}, the longest ${Math.round(Math.max(...slow))} ms` : 'none'
}

type App = Awaited<ReturnType<typeof openApp>>

/** A guest's home screen, ready for the first search. */
async function openHome(app: App) {
  const page = await app.openPhone()
  // The runner of this script wraps functions in a helper that a page lacks.
  await page.evaluate('globalThis.__name = (run) => run')
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').waitFor()
  await page.waitForTimeout(1500)
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })
  return page
}

const MANY = 5000

/** Lets the server find very many spaces at once. */
async function findMany(page: Page, { server }: App) {
  await page.route('**/v1/search/listings?**', async (route) => {
    const { pathname, search } = new URL(route.request().url())
    const response = await route.fetch({ url: new URL(pathname + search, server.url).href })
    const answer = await response.json()
    const found = answer.hits.hits
    const hits = Array.from({ length: MANY }, (_, index) => ({
      ...found[index % found.length],
      _id: `many-${index}`,
      id: `many-${index}`,
      location: { lat: 37.6 + (index % 71) / 250, lon: -122.5 + (index % 97) / 400 },
    }))
    await route.fulfill({
      response,
      json: { ...answer, hits: { ...answer.hits, hits, total: MANY, page_total: MANY } },
    })
  })
}

async function measureMany(app: App) {
  const page = await openHome(app)
  await findMany(page, app)
  const time = await timeTap(page, 'photoShootBtn', 'listingLowTouchZone')
  console.log(`The same with ${MANY} results in one answer: ${Math.round(time)} ms`)
  const map = await slowFrames(page, () => page.waitForTimeout(4000))
  console.log(`Frames over 50 ms of own code while their map is drawn: ${map}`)
  await page.context().close()
}

async function measure() {
  const app = await openApp()
  const page = await openHome(app)

  const search = await timeTap(page, 'photoShootBtn', 'listingLowTouchZone')
  console.log(`From the tap on an activity to the first cards: ${Math.round(search)} ms`)
  await page.waitForTimeout(2000)

  const scrolling = await slowFrames(page, async () => {
    await page.mouse.move(195, 500)
    for (let step = 0; step < 120; step++) {
      await page.mouse.wheel(0, 400)
      await page.waitForTimeout(50)
    }
  })
  console.log(`Frames over 50 ms of own code while scrolling the results: ${scrolling}`)

  const dragging = await slowFrames(page, async () => {
    await byId(page, 'mapBtn').first().click()
    await page.waitForTimeout(1000)
    await page.mouse.move(195, 790)
    await page.mouse.down()
    for (let y = 790; y > 250; y -= 15) await page.mouse.move(195, y)
    await page.mouse.up()
  })
  console.log(`The same while dragging the sheet over the map: ${dragging}`)

  await page.waitForTimeout(1000)
  await byId(page, 'filtersBtn').first().click()
  const box = page.getByRole('checkbox').first()
  await box.waitFor()
  await page.waitForTimeout(1500)
  const filter = await box.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const begin = performance.now()
        const observer = new MutationObserver(() => {
          if (element.getAttribute('aria-checked') !== 'true') return
          observer.disconnect()
          requestAnimationFrame(() => resolve(performance.now() - begin))
        })
        observer.observe(element, { attributes: true })
        ;(element as HTMLElement).click()
      }),
  )
  console.log(`From the tap on a filter to its mark: ${Math.round(filter)} ms`)
  await page.context().close()
  await measureMany(app)
  await app.close()
  process.exit(0)
}

console.log(`The processor is slowed ${SLOWER} times.`)
void measure()
