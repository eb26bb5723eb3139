import type { Locator, Page } from 'playwright-core'
import { byId } from '../../journeys/app'
import type { Lab } from './measureInTurns'

/** The page's clock at the frame that shows this element. */
export const whenShown = (page: Page, testID: string) =>
  page.evaluate(
    (selector) =>
      new Promise<number>((resolve) => {
        const look = () => {
          // A screen can be drawn ahead, and is hidden until it opens.
          const isShown = document.querySelector(selector)?.checkVisibility()
          // The frame that shows it is the one after the change.
          requestAnimationFrame(isShown ? () => resolve(performance.now()) : look)
        }
        look()
      }),
    `[data-testid="${testID}"]`,
  )

/** Milliseconds from a tap until the page shows what it should. */
export async function timeTap(page: Page, tapped: string, shown: string) {
  const button = byId(page, tapped).first()
  await button.scrollIntoViewIfNeeded()
  const begin = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const start = () => resolve(performance.now())
        document.addEventListener('pointerdown', start, { capture: true, once: true })
      }),
  )
  const end = whenShown(page, shown)
  // A click by the element would look for what covers it in the middle of the measurement.
  const { x, y, width, height } = (await button.boundingBox())!
  await page.mouse.click(x + width / 2, y + height / 2)
  return (await end) - (await begin)
}

/** Milliseconds from a press on an element until the frame in which this attribute marks it. */
export const timeMark = (element: Locator, attribute: string) =>
  element.evaluate(
    (pressed: HTMLElement, name) =>
      new Promise<number>((resolve) => {
        const begin = performance.now()
        const observer = new MutationObserver(() => {
          if (pressed.getAttribute(name) !== 'true') return
          observer.disconnect()
          requestAnimationFrame(() => resolve(performance.now() - begin))
        })
        observer.observe(pressed, { attributes: true })
        pressed.click()
      }),
    attribute,
  )

type Span = { startTime: number; duration: number }
type LongFrame = PerformanceEntry & { scripts: Span[] }
type TraceEvent = { name: string; pid: number; tid: number; ts: number; dur?: number }

const MARK = 'the measurement begins'

/** Watches when the engine cleans up its memory, which it does in the middle of any script. */
async function watchCleaning(page: Page) {
  const browser = await page.context().browser()!.newBrowserCDPSession()
  const events: TraceEvent[] = []
  browser.on('Tracing.dataCollected', ({ value }) => void events.push(...(value as never[])))
  await browser.send('Tracing.start', {
    traceConfig: { includedCategories: ['blink.user_timing', 'v8'] },
  })
  const begin = await page.evaluate((mark) => performance.mark(mark).startTime, MARK)

  return async () => {
    const end = new Promise((resolve) => browser.once('Tracing.tracingComplete', resolve))
    await browser.send('Tracing.end')
    await end
    const mark = events.find(({ name }) => name === MARK)!
    return events
      .filter(({ name }) => name === 'MinorGC' || name === 'MajorGC')
      .filter(({ pid, tid }) => pid === mark.pid && tid === mark.tid)
      .map(({ ts, dur = 0 }): Span => {
        return { startTime: begin + (ts - mark.ts) / 1000, duration: dur / 1000 }
      })
  }
}

const overlap = (a: Span, b: Span) =>
  Math.max(
    0,
    Math.min(a.startTime + a.duration, b.startTime + b.duration) -
      Math.max(a.startTime, b.startTime),
  )

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

const findSlow = (durations: number[]) => ({
  slow: durations.filter((duration) => duration > 50).length,
  longest: Math.max(0, ...durations),
})

/** Frames in which the app's own code takes longer than 50 ms while something moves. */
export async function slowFrames(page: Page, move: () => Promise<void>) {
  const watch = await page.evaluateHandle(() => {
    const frames: Span[][] = []
    const begin = performance.now()
    const observer = new PerformanceObserver((list) => {
      // The frame before is told of when it has ended.
      const own = (list.getEntries() as LongFrame[]).filter(({ startTime }) => startTime >= begin)
      for (const { scripts } of own) {
        frames.push(scripts.map(({ startTime, duration }) => ({ startTime, duration })))
      }
    })
    observer.observe({ type: 'long-animation-frame' })
    return { frames, observer }
  })
  const endCleaning = await watchCleaning(page)
  await move()
  await page.waitForTimeout(300)
  const cleanings = await endCleaning()
  const frames = await watch.evaluate(({ frames, observer }) => {
    observer.disconnect()
    return frames
  })

  const whole = frames.map((scripts) => sum(scripts.map(({ duration }) => duration)))
  const own = frames.map((scripts, index) => {
    const cleaning = scripts.flatMap((script) => cleanings.map((span) => overlap(script, span)))
    return whole[index] - sum(cleaning)
  })
  const slow = findSlow(own)
  return { ...slow, cleaned: findSlow(whole).slow - slow.slow }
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
  return findSlow(tasks)
}

/** A guest's home screen, ready for the first search. */
export async function openHome({ openMeasured }: Lab) {
  const { page, take } = await openMeasured()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').waitFor()
  // The results are drawn ahead.
  await byId(page, 'filtersBtn').waitFor({ state: 'attached' })
  await page.waitForTimeout(1500)
  return { page, take }
}
