import type { Page } from 'playwright-core'
import { byId, type openApp } from '../journeys/app'

export const SLOWER = 4

/** Milliseconds from a tap until the page shows what it should. */
export async function timeTap(page: Page, tapped: string, shown: string) {
  const button = byId(page, tapped).first()
  await button.scrollIntoViewIfNeeded()
  await page.evaluate((wanted) => {
    // A screen can be drawn ahead, and is hidden until it opens.
    const find = () => document.querySelector(`[data-testid="${wanted}"]`)?.checkVisibility()
    const answer = new Promise((resolve) => {
      const start = () => {
        const begin = performance.now()
        const look = () => {
          // The frame that shows it is the one after the change.
          if (find()) requestAnimationFrame(() => resolve(performance.now() - begin))
          else requestAnimationFrame(look)
        }
        look()
      }
      document.addEventListener('pointerdown', start, { capture: true, once: true })
    })
    Object.assign(window, { answer })
  }, shown)
  // A click by the element would look for what covers it in the middle of the measurement.
  const { x, y, width, height } = (await button.boundingBox())!
  await page.mouse.click(x + width / 2, y + height / 2)
  return page.evaluate(() => (window as unknown as { answer: Promise<number> }).answer)
}

type LongFrame = PerformanceEntry & { scripts: { duration: number }[] }

/** Frames in which the app's own code takes longer than 50 ms while something moves. */
export async function slowFrames(page: Page, move: () => Promise<void>) {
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

/** Tasks of any kind that hold the page up for longer than 50 ms while something moves. */
export async function longTasks(page: Page, move: () => Promise<void>) {
  const watch = await page.evaluateHandle(() => {
    const durations: number[] = []
    const observer = new PerformanceObserver((list) => {
      durations.push(...list.getEntries().map(({ duration }) => duration))
    })
    observer.observe({ type: 'longtask' })
    return { durations, observer }
  })
  await move()
  await page.waitForTimeout(300)
  const tasks = await watch.evaluate(({ durations, observer }) => {
    observer.disconnect()
    return durations
  })
  return tasks.length ? `${tasks.length}, the longest ${Math.round(Math.max(...tasks))} ms` : 'none'
}

export type App = Awaited<ReturnType<typeof openApp>>

/** A guest's home screen, ready for the first search. */
export async function openHome(app: App) {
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
