import { byId, until } from '../../journeys/app'
import { measureInTurns, type Lab } from '../measuring/measureInTurns'
import { openHome, slowFrames, timeMark, timeTap, whenShown } from '../measuring/waits'

const MANY = 5000
const PRESSES = 6
const ANSWER = '/v1/search/listings'

async function measureSearch(lab: Lab) {
  const { page, take } = await openHome(lab)
  const answer = lab.server.control.holdResponses(ANSWER)
  await take()
  const shown = whenShown(page, 'listingLowTouchZone')
  await byId(page, 'photoShootBtn').click()
  await page.waitForTimeout(2000)
  await lab.note('A tap on an activity, until its answer', await take())
  const begin = await page.evaluate(() => performance.now())
  answer()
  const wall = (await shown) - begin
  await lab.note('From there to the first cards', { wall, ...(await take()) }, { wall: 1.2 })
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
  await lab.note('Scrolling past 54 results', all, { script: 12, commits: 90 })

  await page.waitForTimeout(1000)
  await take()
  const dragging = await slowFrames(page, async () => {
    await byId(page, 'mapBtn').first().click()
    await page.waitForTimeout(1000)
    await page.mouse.move(195, 790)
    await page.mouse.down()
    for (let y = 790; y > 250; y -= 15) await page.mouse.move(195, y)
    await page.mouse.up()
  })
  await lab.note('Dragging the sheet over the map', { ...dragging, ...(await take()) })
  await page.context().close()
}

/** With what follows until the server is asked for the results. */
async function measureFilters(lab: Lab) {
  const { page, take } = await openHome(lab)
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  await page.waitForTimeout(2000)
  await byId(page, 'filtersBtn').first().click()
  const boxes = page.getByRole('checkbox')
  await boxes.first().waitFor()
  await page.waitForTimeout(2000)
  for (let index = 0; index < PRESSES; index++) {
    const { control } = lab.server
    const answer = control.holdResponses(ANSWER)
    const asked = control.received(ANSWER).length
    await take()
    const wall = await timeMark(boxes.nth(index), 'aria-checked')
    await until(() => control.received(ANSWER).length > asked)
    const which = index === 0 ? 'the first' : 'a later'
    await lab.note(`A press on ${which} filter`, { wall, ...(await take()) }, { drawn: 60 })
    answer()
    await page.waitForTimeout(1000)
  }
  await page.context().close()
}

/** Lets the server find very many spaces at once. */
function findMany({ server: { control } }: Lab) {
  control.rewrite(ANSWER, (body) => {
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

async function measureMany(lab: Lab) {
  const { page, take } = await openHome(lab)
  findMany(lab)
  await take()
  const wall = await timeTap(page, 'photoShootBtn', 'listingLowTouchZone')
  await lab.note(`From a tap on an activity to the first cards of ${MANY}`, {
    wall,
    ...(await take()),
  })
  const drawing = await slowFrames(page, () => page.waitForTimeout(4000))
  await lab.note('Drawing their map', { ...drawing, ...(await take()) })
  await page.context().close()
}

void measureInTurns(async (lab) => {
  await measureSearch(lab)
  await measureFilters(lab)
  await measureMany(lab)
})
