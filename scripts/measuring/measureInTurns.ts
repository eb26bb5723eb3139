import path from 'node:path'
import type { Page } from 'playwright-core'
import { openApp } from '../../journeys/app'
import { root } from '../run.mjs'
import { calibrate } from './calibrate'
import { countWork, takeWork } from './countWork'
import { median } from './median'
import { watchThread } from './watchThread'

/** As a cheap phone beside the machines on which apps are written. */
export const SLOWER = 4

/** How long somebody waits, on a processor slowed that much. */
const waits = {
  wall: 'ms',
  slow: 'over 50 ms',
  longest: 'ms the longest',
  cleaned: "more by the engine's cleaning of its memory",
}
/** What it costs: this is steadier at full speed. */
const costs = {
  thread: "ms of the page's thread",
  script: 'ms of script',
  drawn: 'components drawn',
  commits: 'commits',
  modules: 'modules read',
}
const times = ['wall', 'longest', 'thread', 'script']

type Figure = keyof typeof waits | keyof typeof costs
type Figures = Partial<Record<Figure, number>>
type Noted = {
  moment: string
  build: string
  name: string
  value: number
  piece: number
  wanted?: number
}

type App = Awaited<ReturnType<typeof openApp>>

async function openLab(build: string, slower: number, noted: Noted[]) {
  const app = await openApp('users', { folder: build, hasCompiler: true })
  return {
    ...app,
    /** A phone on which `take` tells what the app has done since the last time. */
    async openMeasured(options?: Parameters<App['openPhone']>[0]) {
      let takeTimes = async () => ({ thread: 0, script: 0 })
      const page = await app.openPhone({
        ...options,
        async prepare(page: Page) {
          await countWork(page)
          takeTimes = await watchThread(page, slower)
        },
      })
      const take = async (property?: string) => ({
        ...(await takeTimes()),
        ...(await takeWork(page, property)),
      })
      return { page, take }
    },
    /** What is wanted of a time is a multiple of the piece of work that never changes. */
    async note(moment: string, figures: Figures, wanted: Figures = {}) {
      const piece = await calibrate(app.browser, slower)
      for (const name of Object.keys(slower > 1 ? waits : costs) as Figure[]) {
        const value = figures[name]
        if (value === undefined) continue
        noted.push({ moment, build, name, value, piece, wanted: wanted[name] })
      }
    },
  }
}

export type Lab = Awaited<ReturnType<typeof openLab>>

/**
 * Measures the build for users several times, and tells the middle of what was found. The folders of
 * other such builds, given as arguments, are measured in turns with it.
 */
export async function measureInTurns(measure: (lab: Lab) => Promise<void>, turns = 3) {
  const builds = [path.join(root, 'dist', 'users'), ...process.argv.slice(2)]
  const noted: Noted[] = []
  for (let turn = 0; turn < turns; turn++) {
    for (const slower of [1, SLOWER]) {
      for (const build of builds) {
        const lab = await openLab(build, slower, noted)
        await measure(lab)
        await lab.close()
      }
    }
  }

  const pieceTimes = (isSlowed: boolean) =>
    noted.filter(({ name }) => name in waits === isSlowed).map(({ piece }) => piece)
  for (const moment of new Set(noted.map(({ moment }) => moment))) {
    console.log(`\n${moment}`)
    for (const build of builds) {
      const figures = Object.entries({ ...waits, ...costs }).flatMap(([name, unit]) => {
        const found = noted.filter(
          (one) => one.moment === moment && one.build === build && one.name === name,
        )
        if (!found.length) return []
        const value = median(found.map(({ value }) => value))
        const isTime = times.includes(name)
        const pieces = (value / median(pieceTimes(name in waits))).toFixed(2)
        const [{ wanted }] = found
        const notes = [isTime && pieces, wanted !== undefined && `wanted: up to ${wanted}`]
        const note = notes.filter(Boolean).join('; ')
        return `${Math.round(value)} ${unit}${note && ` (${note})`}`
      })
      console.log(`${builds.length > 1 ? `${path.basename(build)}: ` : ''}${figures.join(', ')}`)
    }
  }
  process.exit(0)
}
