import type { Page } from 'playwright-core'

/**
 * Slows the page down. The returned function tells for how long its own thread has been busy since the last
 * time: waiting for other programs is no part of that.
 */
export async function watchThread(page: Page, slower: number) {
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: slower })
  await processor.send('Performance.enable', { timeDomain: 'threadTicks' })
  const before = { thread: 0, script: 0 }
  return async () => {
    const { metrics } = await processor.send('Performance.getMetrics')
    const read = (wanted: string) =>
      1000 * (metrics.find(({ name }) => name === wanted)?.value ?? 0)
    const [thread, script] = [read('ThreadTime'), read('ScriptDuration')]
    const taken = { thread: thread - before.thread, script: script - before.script }
    Object.assign(before, { thread, script })
    return taken
  }
}
