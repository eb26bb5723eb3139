import { byId, openApp } from '../../journeys/app'
import { openHome, slowFrames, SLOWER, tell, timeMark, timeTap, type App } from '../measure'

const MANY = 5000

/** Lets the server find very many spaces at once. */
function findMany({ server: { control } }: App) {
  control.rewrite('/v1/search/listings', (body) => {
    const answer = body as { hits: { hits: object[] } }
    const found = answer.hits.hits
    const hits = Array.from({ length: MANY }, (_, index) => ({
      ...found[index % found.length],
      _id: `many-${index}`,
      id: `many-${index}`,
      location: { lat: 37.6 + (index % 71) / 250, lon: -122.5 + (index % 97) / 400 },
    }))
    return { ...answer, hits: { ...answer.hits, hits, total: MANY, page_total: MANY } }
  })
}

async function measureMany(app: App) {
  const page = await openHome(app)
  findMany(app)
  const time = await timeTap(page, 'photoShootBtn', 'listingLowTouchZone')
  console.log(`The same with ${MANY} results in one answer: ${Math.round(time)} ms`)
  const map = await slowFrames(page, () => page.waitForTimeout(4000))
  tell('Frames over 50 ms of own code while their map is drawn', map, 'none over 100 ms')
  await page.context().close()
}

async function measure() {
  const app = await openApp()
  const page = await openHome(app)

  const search = await timeTap(page, 'photoShootBtn', 'listingLowTouchZone')
  // A tenth more than the 341 ms that it once took.
  tell('From the tap on an activity to the first cards', `${Math.round(search)} ms`, 'up to 375 ms')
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
  const filter = await timeMark(box, 'aria-checked')
  console.log(`From the tap on a filter to its mark: ${Math.round(filter)} ms`)
  await page.context().close()
  await measureMany(app)
  await app.close()
  process.exit(0)
}

console.log(`The processor is slowed ${SLOWER} times.`)
void measure()
