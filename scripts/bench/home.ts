import { until } from '../../journeys/app'
import { runBenchmark, type Benchmark } from '../measuring/runBenchmark'
import { whenShown } from '../measuring/waits'

/** The last response that the start waits for. */
const LAST_PATH = '/v1/search/filters/list'

/** For a returning user the app starts with the home screen, which is pre-rendered below the loader. */
async function measureStart(benchmark: Benchmark) {
  const release = benchmark.server.control.holdRequests(LAST_PATH)
  const { page, take } = await benchmark.openMeasured({ user: 'guest-1', seesLoader: true })
  await until(() => benchmark.server.control.received(LAST_PATH).length > 0)
  await page.waitForTimeout(1500)
  await benchmark.note('Start until its last answer', await take())

  const shown = whenShown(page, 'inputCnt')
  const begin = await page.evaluate(() => performance.now())
  release()
  const wall = (await shown) - begin
  await benchmark.note('From there to the home screen', { wall, ...(await take()) }, { wall: 6.2 })
  await page.context().close()
}

void runBenchmark(measureStart)
