import path from 'node:path'
import type { Page } from 'playwright-core'
import { openApp } from '../../journeys/app'
import { root } from '../run.mjs'
import { calibrate } from './calibrate'
import { countWork, takeWork } from './countWork'
import { median } from './median'
import { watchThread } from './watchThread'

/** CPU throttling: a cheap phone is about this much slower than a developer's machine. */
export const CPU_SLOWDOWN = 4

/** What the user notices, measured with CPU throttling. */
const waits = {
  wall: 'ms',
  slow: 'over 50 ms',
  longest: 'ms the longest',
  slowFromGc: "more by the engine's cleaning of its memory",
}
/** The work behind it, measured at full speed, which gives steadier results. */
const costs = {
  thread: "ms of the page's thread",
  script: 'ms of script',
  rendered: 'components rendered',
  commits: 'commits',
  modules: 'modules read',
}
const times = ['wall', 'longest', 'thread', 'script']

type Figure = keyof typeof waits | keyof typeof costs
type Figures = Partial<Record<Figure, number>>
type Measurement = {
  moment: string
  build: string
  name: string
  value: number
  reference: number
  target?: number
}

type App = Awaited<ReturnType<typeof openApp>>

async function openBenchmark(build: string, slowdown: number, measurements: Measurement[]) {
  const app = await openApp('users', { folder: build, hasJit: true })
  return {
    ...app,
    /** Opens a page. `take` returns the measurements since its last call. */
    async openMeasured(options?: Parameters<App['openPhone']>[0]) {
      let takeTimes = async () => ({ thread: 0, script: 0 })
      const page = await app.openPhone({
        ...options,
        async prepare(page: Page) {
          await countWork(page)
          takeTimes = await watchThread(page, slowdown)
        },
      })
      const take = async (property?: string) => ({
        ...(await takeTimes()),
        ...(await takeWork(page, property)),
      })
      return { page, take }
    },
    /** Targets for times are multiples of the reference work's time. */
    async note(moment: string, figures: Figures, target: Figures = {}) {
      const reference = await calibrate(app.browser, slowdown)
      for (const name of Object.keys(slowdown > 1 ? waits : costs) as Figure[]) {
        const value = figures[name]
        if (value === undefined) continue
        measurements.push({ moment, build, name, value, reference, target: target[name] })
      }
    },
  }
}

export type Benchmark = Awaited<ReturnType<typeof openBenchmark>>

/**
 * Runs a benchmark several times on the build for users, and prints the medians. Other builds, whose folders are
 * the command's arguments, are measured alternately with it.
 */
export async function runBenchmark(measure: (benchmark: Benchmark) => Promise<void>, rounds = 3) {
  const builds = [path.join(root, 'dist', 'users'), ...process.argv.slice(2)]
  const measurements: Measurement[] = []
  for (let round = 0; round < rounds; round++) {
    for (const slowdown of [1, CPU_SLOWDOWN]) {
      for (const build of builds) {
        const benchmark = await openBenchmark(build, slowdown, measurements)
        await measure(benchmark)
        await benchmark.close()
      }
    }
  }

  const referenceTimes = (isSlowed: boolean) =>
    measurements.filter(({ name }) => name in waits === isSlowed).map(({ reference }) => reference)
  for (const moment of new Set(measurements.map(({ moment }) => moment))) {
    console.log(`\n${moment}`)
    for (const build of builds) {
      const figures = Object.entries({ ...waits, ...costs }).flatMap(([name, unit]) => {
        const found = measurements.filter(
          (one) => one.moment === moment && one.build === build && one.name === name,
        )
        if (!found.length) return []
        const value = median(found.map(({ value }) => value))
        const isTime = times.includes(name)
        const multiple = (value / median(referenceTimes(name in waits))).toFixed(2)
        const [{ target }] = found
        const notes = [isTime && multiple, target !== undefined && `wanted: up to ${target}`]
        const note = notes.filter(Boolean).join('; ')
        return `${Math.round(value)} ${unit}${note && ` (${note})`}`
      })
      console.log(`${builds.length > 1 ? `${path.basename(build)}: ` : ''}${figures.join(', ')}`)
    }
  }
  process.exit(0)
}
