import type { Page } from 'playwright-core'

/**
 * Throttles the page's CPU. The returned function returns the CPU time of its main thread since the last call, which
 * excludes the time that other processes take.
 */
export async function watchThread(page: Page, slowdown: number) {
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  await processor.send('Performance.enable', { timeDomain: 'threadTicks' })
  const before = { thread: 0, script: 0 }
  return async () => {
    const { metrics } = await processor.send('Performance.getMetrics')
    const read = (metric: string) =>
      1000 * (metrics.find(({ name }) => name === metric)?.value ?? 0)
    const [thread, script] = [read('ThreadTime'), read('ScriptDuration')]
    const taken = { thread: thread - before.thread, script: script - before.script }
    Object.assign(before, { thread, script })
    return taken
  }
}
