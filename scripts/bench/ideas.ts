/*
 * Measures the list of photo ideas: first the tap that opens it, then scrolling until it holds 300
 * photos. The server's answers are rewritten before the app opens, so that the list doesn't run
 * out on the way.
 */
import { byId } from '../../journeys/app'
import { runBenchmark, type Benchmark } from '../measuring/runBenchmark'
import { openHome, slowFrames, timeTap } from '../measuring/waits'

const MANY = 300

/** Lets the server return an endless list of photos, each with its own id. */
function showMany({ server: { control } }: Benchmark) {
  let first: object[] = []
  let count = 0
  control.rewrite('/v1/reviews/structured/images/top-quality', (body) => {
    const { top_images: photos } = body as { top_images: object[] }
    // Only a full page of 30 becomes the template. A shorter or empty one is answered with copies
    // of the last full page, or with none if there was no such page yet.
    if (photos.length === 30) first = photos
    // The count goes on across answers: the first full page gets idea-1 to idea-30, the next
    // idea-31 to idea-60.
    return { top_images: first.map((photo) => ({ ...photo, external_id: `idea-${++count}` })) }
  })
}

async function measureIdeas(benchmark: Benchmark) {
  showMany(benchmark)
  const { page, take } = await openHome(benchmark)

  await take()
  const wall = await timeTap(page, 'ugcBanner', 'featuredImg')
  await benchmark.note('From the tap on the ideas to their first photos', {
    wall,
    ...(await take()),
  })

  const scrolling = await slowFrames(page, async () => {
    await page.mouse.move(195, 500)
    while ((await byId(page, 'featuredImg').count()) < MANY) {
      await page.mouse.wheel(0, 400)
      await page.waitForTimeout(50)
    }
  })
  await benchmark.note(`Scrolling ${MANY} of them`, { ...scrolling, ...(await take()) })
}

void runBenchmark(measureIdeas, 1)
