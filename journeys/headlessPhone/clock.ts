type Timer = { due: number; every?: number; run: () => void }

/** In ms of the phone's time: long, so that animations take only a few steps. */
const FRAME = 50

/** Fake timers: the time jumps from one timer to the next, and stands still while a request is pending. */
export class Clock {
  now = Date.now()
  private timers = new Map<number, Timer>()
  private pending = new Set<Promise<unknown>>()
  private count = 0

  /** Returns the id that clears the timer. */
  start(run: () => void, ms = 0, every?: number) {
    this.timers.set(++this.count, { due: this.now + Math.max(ms, 0), every, run })
    return this.count
  }

  startFrame = (callback: (time: number) => void) => this.start(() => callback(this.now), FRAME)

  clear = (id: number) => void this.timers.delete(id)

  /** Time stands still until this promise settles. */
  await<T>(promise: Promise<T>) {
    const settled = promise.finally(() => this.pending.delete(settled)).catch(() => {})
    this.pending.add(settled)
    return promise
  }

  async advance(ms: number) {
    const end = this.now + ms
    for (;;) {
      // Resolved promises run first.
      await new Promise(setImmediate)
      if (this.pending.size > 0) {
        await Promise.race(this.pending)
        continue
      }
      const next = this.next()
      if (!next || next[1].due > end) break
      const [id, timer] = next
      this.now = Math.max(this.now, timer.due)
      if (timer.every === undefined) this.timers.delete(id)
      else timer.due = this.now + Math.max(timer.every, 1)
      timer.run()
    }
    this.now = end
  }

  private next() {
    let first: [number, Timer] | undefined
    for (const entry of this.timers) if (!first || entry[1].due < first[1].due) first = entry
    return first
  }
}
