type Timer = { due: number; every?: number; run: () => void }

/** Of the phone's time. What moves does so in a few large steps. */
const FRAME = 50

/** The phone's time: it leaps from one timer to the next, and stands still while a server answers. */
export class Clock {
  now = Date.now()
  private timers = new Map<number, Timer>()
  private answers = new Set<Promise<unknown>>()
  private count = 0

  /** Gives the id by which the timer can be cleared. */
  start(run: () => void, ms = 0, every?: number) {
    this.timers.set(++this.count, { due: this.now + Math.max(ms, 0), every, run })
    return this.count
  }

  startFrame = (draw: (time: number) => void) => this.start(() => draw(this.now), FRAME)

  clear = (id: number) => void this.timers.delete(id)

  /** Time stands still until this has come. */
  await<T>(answer: Promise<T>) {
    const arrival = answer.finally(() => this.answers.delete(arrival)).catch(() => {})
    this.answers.add(arrival)
    return answer
  }

  async pass(ms: number) {
    const end = this.now + ms
    for (;;) {
      // What was promised comes first.
      await new Promise(setImmediate)
      if (this.answers.size > 0) {
        await Promise.race(this.answers)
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
