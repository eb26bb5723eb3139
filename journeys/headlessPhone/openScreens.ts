import { screenSamples, screenSteps } from './screenSamples'
import type { Phone } from './startPhone'
import { allIn, idOf, isText, readText, type Fiber, type View } from './view'

type State = { key: string; type: string; index: number; routeNames: string[]; routes: Route[] }
type Route = { name: string }

/** React Navigation's `navigation` prop. */
type Navigation = {
  getState(): State
  getParent(): Navigation | undefined
  navigate(route: object): void
  dispatch(action: object): void
}

/** In ms of the phone's time: by then a screen has its responses, and its animations have ended. */
const SETTLE_TIME = 3000

/** The values of a prop in the components around these views, the innermost first. */
export function* propsAround<Value>(views: Iterable<View>, name: string) {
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

/** The open navigators, the outermost first. */
function openNavigators({ screen }: Phone) {
  const levels = (navigation?: Navigation): Navigation[] =>
    navigation?.getParent ? [...levels(navigation.getParent()), navigation] : []
  const all = [...propsAround<Navigation>(allIn(screen.getViews()), 'navigation')].map(levels)
  return all.reduce((deepest, levels) => (levels.length >= deepest.length ? levels : deepest), [])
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

const samplesOf = (name: string): object[] => [screenSamples[name] ?? {}].flat()

const openRoute = (navigation?: Navigation) => {
  const { routes, index } = navigation?.getState() ?? { routes: [], index: 0 }
  return routes[index]?.name ?? 'nothing'
}

/**
 * Opens all screens of the app's navigators one after the other. Yields the name of each, and of the screen
 * that is open then: a screen may redirect. A new screen needs an entry in screenSamples.ts only if it can't
 * open without parameters.
 */
export async function* openScreens(phone: Phone) {
  const opened = new Set<string>()

  /** Navigates level by level, from each navigator to the one nested in it. */
  async function open(path: string[], sample: object) {
    for (const [level, name] of path.entries()) {
      const navigation = openNavigators(phone)[level]
      const isLast = level === path.length - 1
      if (!navigation || (!isLast && openRoute(navigation) === name)) continue
      const { type, key } = navigation.getState()
      if (type === 'stack') navigation.dispatch(phone.toApp({ type: 'POP_TO_TOP', target: key }))
      const [first = {}] = samplesOf(name)
      const steps = screenSteps[name]
      if (!steps) navigation.navigate(phone.toApp({ name, params: isLast ? sample : first }))
      await phone.clock.advance(SETTLE_TIME)
      for (const step of steps ?? []) await press(phone, step)
    }
  }

  async function* openAll(names: string[], path: string[]): AsyncGenerator<[string, string]> {
    for (const name of names.filter((name) => !opened.has(name))) {
      opened.add(name)
      const fullPath = [...path, name]
      for (const sample of samplesOf(name)) {
        await open(fullPath, sample)
        const navigators = openNavigators(phone)
        const inner = navigators[fullPath.length]
        if (inner) yield* openAll(inner.getState().routeNames, fullPath)
        else yield [name, openRoute(navigators.at(-1))]
      }
    }
  }

  yield* openAll(openNavigators(phone)[0].getState().routeNames, [])
}
