/*
 * Measures the search in three parts, each on a page of its own: opening, scrolling and dragging
 * the results, pressing filters, and showing 5000 spaces at once. The first two hold back the
 * server's answer, which separates the app's work before it from the work after it. Calls of
 * `take` whose result is dropped keep the preparations out of the next note.
 */
import { byId, until } from '../../journeys/app'
import { runBenchmark, type Benchmark } from '../measuring/runBenchmark'
import { openHome, slowFrames, timeMark, timeTap, whenShown } from '../measuring/waits'

const MANY = 5000
const PRESSES = 6
const RESULTS_PATH = '/v1/search/listings'

async function measureSearch(benchmark: Benchmark) {
  const { page, take } = await openHome(benchmark)
  // Has to come before the tap, or the answer could arrive during the first measurement.
  const release = benchmark.server.control.holdRequests(RESULTS_PATH)
  await take()
  // Begins to watch before the tap and is awaited only after the release, so the cards can't
  // appear unnoticed. `begin` is read in the page because both times must come from the same
  // clock.
  const shown = whenShown(page, 'listingLowTouchZone')
  await byId(page, 'photoShootBtn').click()
  await page.waitForTimeout(2000)
  await benchmark.note('A tap on an activity, until its answer', await take())
  const begin = await page.evaluate(() => performance.now())
  release()
  const wall = (await shown) - begin
  await benchmark.note('From there to the first cards', { wall, ...(await take()) }, { wall: 1.2 })
  await page.waitForTimeout(2000)

  await take()
  const scrolling = await slowFrames(page, async () => {
    await page.mouse.move(195, 500)
    for (let step = 0; step < 120; step++) {
      await page.mouse.wheel(0, 200)
      await page.waitForTimeout(50)
    }
  })
  const all = { ...scrolling, ...(await take()) }
  await benchmark.note('Scrolling past 54 results', all, { script: 12, commits: 90 })

  await page.waitForTimeout(1000)
  await take()
  const dragging = await slowFrames(page, async () => {
    await byId(page, 'mapBtn').first().click()
    await page.waitForTimeout(1000)
    await page.mouse.move(195, 790)
    await page.mouse.down()
    // Moves in 36 steps of 15 pixels at most, from 790 up to 265, as a single jump would not be a
    // drag with frames to measure.
    for (let y = 790; y > 250; y -= 15) await page.mouse.move(195, y)
    await page.mouse.up()
  })
  await benchmark.note('Dragging the sheet over the map', { ...dragging, ...(await take()) })
  await page.context().close()
}

/** Includes the work between the click and the request for the new results. */
async function measureFilters(benchmark: Benchmark) {
  const { page, take } = await openHome(benchmark)
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  await page.waitForTimeout(2000)
  await byId(page, 'filtersBtn').first().click()
  const boxes = page.getByRole('checkbox')
  await boxes.first().waitFor()
  await page.waitForTimeout(2000)
  for (let index = 0; index < PRESSES; index++) {
    const { control } = benchmark.server
    const release = control.holdRequests(RESULTS_PATH)
    // Counted before the press, so that the wait below ends with the request of this press and not
    // with an earlier one.
    const asked = control.received(RESULTS_PATH).length
    await take()
    const wall = await timeMark(boxes.nth(index), 'aria-checked')
    await until(() => control.received(RESULTS_PATH).length > asked)
    // The first press gets a name of its own, and the five later ones share another.
    const which = index === 0 ? 'the first' : 'a later'
    await benchmark.note(
      `A press on ${which} filter`,
      { wall, ...(await take()) },
      { rendered: 60 },
    )
    // The answer is let through only after the note, so its rendering isn't counted. The second
    // that follows keeps it out of the next press, too.
    release()
    await page.waitForTimeout(1000)
  }
  await page.context().close()
}

/** Lets the server return very many spaces at once. */
function findMany({ server: { control } }: Benchmark) {
  control.rewrite(RESULTS_PATH, (body) => {
    const response = body as { hits: { hits: object[] } }
    const found = response.hits.hits
    // Repeats the real results in turn: of 54, number 54 is the first again. New ids keep the
    // copies apart. As 71 and 97 have no common divisor, the places repeat only after 6887 spaces,
    // so all 5000 differ, within latitudes 37.6 to 37.88 and longitudes -122.5 to -122.26.
    const hits = Array.from({ length: MANY }, (_, index) => ({
      ...found[index % found.length],
      _id: `many-${index}`,
      id: `many-${index}`,
      location: { lat: 37.6 + (index % 71) / 250, lon: -122.5 + (index % 97) / 400 },
    }))
    // The totals have to match the longer list, as the app would otherwise be told of fewer spaces
    // than it gets.
    return { ...response, hits: { ...response.hits, hits, total: MANY, page_total: MANY } }
  })
}

async function measureMany(benchmark: Benchmark) {
  const { page, take } = await openHome(benchmark)
  findMany(benchmark)
  await take()
  const wall = await timeTap(page, 'photoShootBtn', 'listingLowTouchZone')
  await benchmark.note(`From a tap on an activity to the first cards of ${MANY}`, {
    wall,
    ...(await take()),
  })
  const rendering = await slowFrames(page, () => page.waitForTimeout(4000))
  await benchmark.note('Drawing their map', { ...rendering, ...(await take()) })
  await page.context().close()
}

// `measureMany` comes last because it leaves its rewriting of the results in place, while the
// other two parts count on the server's own.
void runBenchmark(async (benchmark) => {
  await measureSearch(benchmark)
  await measureFilters(benchmark)
  await measureMany(benchmark)
})
