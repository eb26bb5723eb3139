import type { Locator, Page } from 'playwright-core'
import { byId, type openApp } from '../journeys/app'

export const SLOWER = 4

/** Says what was measured, and beside it what is wanted where that is settled. */
export const tell = (what: string, measured: string, wanted = '') =>
  console.log(`${what}: ${measured}${wanted && ` (wanted: ${wanted})`}`)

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
    traceConfig: { includedCategories: ['blink.user_timing', 'devtools.timeline', 'v8'] },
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
  const slow = own.filter((duration) => duration > 50)
  const cleaned = whole.filter((duration) => duration > 50).length - slow.length
  return [
    slow.length ? `${slow.length}, the longest ${Math.round(Math.max(...slow))} ms` : 'none',
    cleaned && `${cleaned} more by the engine's cleaning of its memory`,
  ]
    .filter(Boolean)
    .join('; ')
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

type Fiber = {
  flags: number
  memoizedProps: object | null
  alternate: Fiber | null
  child: Fiber | null
  sibling: Fiber | null
}

/** Loads the page anew in a way that lets `countDrawn` count. */
export async function watchDrawing(page: Page) {
  // The runner of this script wraps functions in a helper that a page lacks.
  await page.addInitScript('globalThis.__name = (run) => run')
  await page.addInitScript(() => {
    const drawn = { property: '', count: 0 }
    const look = (first: Fiber | null) => {
      for (let fiber = first; fiber; fiber = fiber.sibling) {
        // React marks what it has drawn with the lowest flag.
        if (fiber.flags & 1 && drawn.property in (fiber.memoizedProps ?? {})) drawn.count++
        if (fiber.child !== fiber.alternate?.child) look(fiber.child)
      }
    }
    // React tells its developer tools of every change.
    const tools = {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount() {},
      onCommitFiberRoot(_id: number, root: { current: Fiber }) {
        if (drawn.property) look(root.current.child)
      },
    }
    Object.assign(window, { drawn, __REACT_DEVTOOLS_GLOBAL_HOOK__: tools })
  })
  await page.reload()
}

/** How many components with a property of this name are drawn, for the first time or again. */
export async function countDrawn(page: Page, property: string, act: () => Promise<void>) {
  const drawn = await page.evaluateHandle<{ property: string; count: number }>('drawn')
  await drawn.evaluate(
    (counter, name) => Object.assign(counter, { property: name, count: 0 }),
    property,
  )
  await act()
  return drawn.evaluate((counter) => counter.count)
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
