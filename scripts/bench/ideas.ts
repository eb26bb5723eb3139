import { byId, openApp } from '../../journeys/app'
import { openHome, slowFrames, SLOWER, timeTap, type App } from '../measure'

const MANY = 300

type Gallery = { top_images?: object[]; images?: object[] }

/** Lets the server have very many photos, each with a picture of its own. */
function showMany({ server: { control } }: App) {
  let count = 0
  const fill = (photos: object[], size: number) =>
    Array.from({ length: size }, () => ({ ...photos[count % 30], external_id: `idea-${++count}` }))
  let held: object[] = []
  control.rewrite('/v1/reviews/structured/images/top-quality', (body) => {
    const photos = (body as Gallery).top_images ?? []
    held = photos.length === 30 ? photos : held
    return { top_images: fill(held, count < MANY ? 30 : 0) }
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
