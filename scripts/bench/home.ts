import { until } from '../../journeys/app'
import { measureInTurns, type Lab } from '../measuring/measureInTurns'
import { whenShown } from '../measuring/waits'

/** A start waits for the answer of this path last. */
const LAST = '/v1/search/filters/list'

/** Whoever has been here before comes to the home screen, which is drawn below the loader. */
async function measureStart(lab: Lab) {
  const answer = lab.server.control.holdResponses(LAST)
  const { page, take } = await lab.openMeasured({ user: 'guest-1', seesLoader: true })
  await until(() => lab.server.control.received(LAST).length > 0)
  await page.waitForTimeout(1500)
  await lab.note('Start until its last answer', await take())

  const shown = whenShown(page, 'inputCnt')
  const begin = await page.evaluate(() => performance.now())
  answer()
  const wall = (await shown) - begin
  await lab.note('From there to the home screen', { wall, ...(await take()) }, { wall: 6.2 })
  await page.context().close()
}

void measureInTurns(measureStart)
