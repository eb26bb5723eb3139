import type { Locator, Page } from 'playwright-core'
import { byId } from '../../journeys/app'
import type { Benchmark } from './runBenchmark'

/** Resolves with the page's time at the frame that shows this element. */
export const whenShown = (page: Page, testID: string) =>
  page.evaluate(
    (selector) =>
      new Promise<number>((resolve) => {
        const check = () => {
          // A pre-rendered screen is hidden until it opens.
          const isShown = document.querySelector(selector)?.checkVisibility()
          // The change shows in the next frame.
          requestAnimationFrame(isShown ? () => resolve(performance.now()) : check)
        }
        check()
      }),
    `[data-testid="${testID}"]`,
  )

/** Resolves once a guest can use the first screen: the loader no longer covers its button. */
export const waitForFirstScreen = (page: Page) =>
  page.waitForFunction(
    () => {
      const button = document.querySelector('[data-testid=continueAsGuestBtn]')
      if (!button) return false
      const { left, top, width, height } = button.getBoundingClientRect()
      return button.contains(document.elementFromPoint(left + width / 2, top + height / 2))
    },
    null,
    { polling: 50, timeout: 120_000 },
  )

/** Milliseconds from a click on `tapped` until `shown` is visible. */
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
  // By coordinates: Playwright's own click checks for covering elements first, which would be measured, too.
  const { x, y, width, height } = (await button.boundingBox())!
  await page.mouse.click(x + width / 2, y + height / 2)
  return (await end) - (await begin)
}

/** Milliseconds from a click on an element until the frame in which this attribute is true. */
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

/** Records the garbage collections, which can interrupt any script. */
async function watchGarbageCollection(page: Page) {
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
      // The previous frame is reported late, and doesn't count.
      const own = (list.getEntries() as LongFrame[]).filter(({ startTime }) => startTime >= begin)
      for (const { scripts } of own) {
        frames.push(scripts.map(({ startTime, duration }) => ({ startTime, duration })))
      }
    })
    observer.observe({ type: 'long-animation-frame' })
    return { frames, observer }
  })
  const endWatch = await watchGarbageCollection(page)
  await move()
  await page.waitForTimeout(300)
  const collections = await endWatch()
  const frames = await watch.evaluate(({ frames, observer }) => {
    observer.disconnect()
    return frames
  })

  const whole = frames.map((scripts) => sum(scripts.map(({ duration }) => duration)))
  const own = frames.map((scripts, index) => {
    const collecting = scripts.flatMap((script) => collections.map((span) => overlap(script, span)))
    return whole[index] - sum(collecting)
  })
  const slow = findSlow(own)
  return { ...slow, slowFromGc: findSlow(whole).slow - slow.slow }
}

/** Tasks of any kind that block the main thread for longer than 50 ms while something moves. */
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
export async function openHome({ openMeasured }: Benchmark) {
  const { page, take } = await openMeasured()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').waitFor()
  // The search results are pre-rendered.
  await byId(page, 'filtersBtn').waitFor({ state: 'attached' })
  await page.waitForTimeout(1500)
  return { page, take }
}
