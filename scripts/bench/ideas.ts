import { byId, openApp } from '../../journeys/app'
import { openHome, slowFrames, SLOWER, timeTap, type App } from '../measure'

const MANY = 300

/** Lets the server have photos without end, each with a picture of its own. */
function showMany({ server: { control } }: App) {
  let first: object[] = []
  let count = 0
  control.rewrite('/v1/reviews/structured/images/top-quality', (body) => {
    const { top_images: photos } = body as { top_images: object[] }
    if (photos.length === 30) first = photos
    return { top_images: first.map((photo) => ({ ...photo, external_id: `idea-${++count}` })) }
  })
}

async function measure() {
  const app = await openApp()
  showMany(app)
  const page = await openHome(app)

  const opening = await timeTap(page, 'ugcBanner', 'featuredImg')
  console.log(`From the tap on the ideas to their first photos: ${Math.round(opening)} ms`)

  const scrolling = await slowFrames(page, async () => {
    await page.mouse.move(195, 500)
    while ((await byId(page, 'featuredImg').count()) < MANY) {
      await page.mouse.wheel(0, 400)
      await page.waitForTimeout(50)
    }
  })
  console.log(`Frames over 50 ms of own code while scrolling ${MANY} of them: ${scrolling}`)
  await app.close()
  process.exit(0)
}

console.log(`The processor is slowed ${SLOWER} times.`)
void measure()
