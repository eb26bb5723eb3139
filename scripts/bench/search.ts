import { byId } from '../../journeys/app'
import { measureInTurns, type Lab } from '../measuring/measureInTurns'
import { openHome, slowFrames, timeMark, timeTap } from '../measuring/waits'

const MANY = 5000
const ANSWER = '/v1/search/listings'

/** From the answer on: until then the screen shows that it searches. */
async function measureFirstCards(lab: Lab) {
  const { page, take } = await openHome(lab)
  const answer = lab.server.control.hold(ANSWER)
  const shown = timeTap(page, 'photoShootBtn', 'listingLowTouchZone')
  await page.waitForTimeout(3000)
  await take()
  answer()
  await shown
  await lab.note('From the answer of a search to the first cards', await take())
  await page.context().close()
}

async function measureSearch(lab: Lab) {
  const { page, take } = await openHome(lab)
  await take()
  const wall = await timeTap(page, 'photoShootBtn', 'listingLowTouchZone')
  await lab.note('From the tap on an activity to the first cards', { wall, ...(await take()) })
  await page.waitForTimeout(2000)

  await take()
  const scrolling = await slowFrames(page, async () => {
    await page.mouse.move(195, 500)
    for (let step = 0; step < 120; step++) {
      await page.mouse.wheel(0, 400)
      await page.waitForTimeout(50)
    }
  })
  await lab.note('Scrolling the results', { ...scrolling, ...(await take()) })

  const dragging = await slowFrames(page, async () => {
    await byId(page, 'mapBtn').first().click()
    await page.waitForTimeout(1000)
    await page.mouse.move(195, 790)
    await page.mouse.down()
    for (let y = 790; y > 250; y -= 15) await page.mouse.move(195, y)
    await page.mouse.up()
  })
  await lab.note('Dragging the sheet over the map', { ...dragging, ...(await take()) })

  await page.waitForTimeout(1000)
  await byId(page, 'filtersBtn').first().click()
  const boxes = page.getByRole('checkbox')
  await boxes.first().waitFor()
  await page.waitForTimeout(1500)
  for (const [index, which] of ['first', 'second'].entries()) {
    await take()
    const wall = await timeMark(boxes.nth(index), 'aria-checked')
    const marked = await take()
    await lab.note(`From the tap on the ${which} filter to its mark`, { wall, ...marked })
    await page.waitForTimeout(3000)
    await lab.note(`What follows on it`, await take())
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
  await lab.note(`The same with ${MANY} results in one answer`, { wall, ...(await take()) })
  const drawing = await slowFrames(page, () => page.waitForTimeout(4000))
  await lab.note('Drawing their map', { ...drawing, ...(await take()) })
  await page.context().close()
}

void measureInTurns(async (lab) => {
  await measureFirstCards(lab)
  await measureSearch(lab)
  await measureMany(lab)
})
