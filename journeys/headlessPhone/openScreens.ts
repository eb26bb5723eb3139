import { screenSamples, screenSteps } from './screenSamples'
import type { Phone } from './startPhone'
import { allIn, idOf, isText, readText, type Fiber, type View } from './view'

type Route = { name: string; state?: State }
type State = { key: string; type: string; index: number; routeNames: string[]; routes: Route[] }

/** React Navigation's container of all navigators. */
export type Navigation = { getRootState(): State; dispatch(action: object): void }

/** The app whose screens are opened: on the headless phone, or in a browser. */
export type OpenApp = {
  getRootState(): State | Promise<State>
  dispatch(action: object): void | Promise<void>
  /** Taps the view with this test ID. */
  press(testID: string): Promise<void>
  /** Waits until the screen that was just opened has loaded. */
  settle(name: string): Promise<void>
}

/** In ms of the phone's time: by then a screen has its responses, and its animations have ended. */
const SETTLE_TIME = 3000

/** The values of a prop in the components around these views, the innermost first. */
function* propsAround<Value>(views: Iterable<View>, name: string) {
  const known = new Set<Fiber>()
  for (const { identity } of views) {
    let fiber: Fiber | null | undefined = identity.fiber
    for (; fiber && !known.has(fiber); fiber = fiber.return) {
      known.add(fiber)
      const value = fiber.memoizedProps?.[name]
      if (value) yield value as Value
    }
  }
}

/** Taps the view with this test ID or text; the one in front if there are several. */
export async function press({ screen, clock }: Phone, name: string) {
  const isMatch = (view: View) => idOf(view) === name || (isText(view) && readText(view) === name)
  const found = [...allIn(screen.getViews())].filter(isMatch).slice(-1)
  const [onClick] = propsAround<(event: object) => void>(found, 'onClick')
  if (!onClick) throw new Error(`There is no ${name} to press`)
  onClick({})
  await clock.advance(SETTLE_TIME)
}

const isNavigation = (value: unknown): value is Navigation =>
  typeof value === 'object' && value !== null && 'getRootState' in value

/** The app on the headless phone, for `openScreens`. */
export function onPhone(phone: Phone): OpenApp {
  const findNavigation = () => {
    const contexts = propsAround<unknown>(allIn(phone.screen.getViews()), 'value')
    return [...contexts].find(isNavigation)!
  }
  return {
    getRootState: () => findNavigation().getRootState(),
    dispatch: (action) => findNavigation().dispatch(phone.toApp(action)),
    press: (testID) => press(phone, testID),
    settle: () => phone.clock.advance(SETTLE_TIME),
  }
}

const samplesOf = (name: string): object[] => [screenSamples[name] ?? {}].flat()

/** The open navigators, the outermost first. */
const levelsOf = (state?: State): State[] =>
  state ? [state, ...levelsOf(state.routes[state.index]?.state)] : []

const openRoute = ({ routes, index }: State) => routes[index].name

/**
 * Opens all screens of the app's navigators one after the other. Yields the name of each, and of the screen
 * that is open then: a screen may redirect. A new screen needs an entry in screenSamples.ts only if it can't
 * open without parameters. Each opens with all its samples, and in every navigator that has it, unless `isQuick`: then
 * it opens once.
 */
export async function* openScreens(app: OpenApp, { isQuick = false } = {}) {
  const opened = new Set<string>()
  const readLevels = async () => levelsOf(await app.getRootState())

  /** Navigates level by level, from each navigator to the one nested in it. */
  async function open(path: string[], sample: object) {
    for (const [level, name] of path.entries()) {
      const state = (await readLevels())[level]
      const isLast = level === path.length - 1
      if (!state || (!isLast && openRoute(state) === name)) continue
      const target = state.key
      if (state.type === 'stack') await app.dispatch({ type: 'POP_TO_TOP', target })
      const [first = {}] = samplesOf(name)
      const steps = screenSteps[name]
      const payload = { name, params: isLast ? sample : first }
      if (!steps) await app.dispatch({ type: 'NAVIGATE', payload, target })
      await app.settle(name)
      for (const step of steps ?? []) await app.press(step)
    }
  }

  async function* openAll(names: string[], path: string[]): AsyncGenerator<[string, string]> {
    for (const name of names.filter((name) => !opened.has(name))) {
      // A navigator that was opened meanwhile may have it, too.
      if (isQuick && opened.has(name)) continue
      opened.add(name)
      const fullPath = [...path, name]
      for (const sample of samplesOf(name).slice(0, isQuick ? 1 : undefined)) {
        await open(fullPath, sample)
        const levels = await readLevels()
        const inner = levels[fullPath.length]
        if (inner) yield* openAll(inner.routeNames, fullPath)
        else yield [name, openRoute(levels[levels.length - 1])]
      }
    }
  }

  const [root] = await readLevels()
  yield* openAll(root.routeNames, [])
}
