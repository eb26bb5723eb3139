import { screenSamples, screenWays } from './screenSamples'
import type { Phone } from './startPhone'
import { allIn, idOf, isText, readText, type Fiber, type View } from './view'

type State = { key: string; type: string; index: number; routeNames: string[]; routes: Route[] }
type Route = { name: string }

/** What the navigators hand to each of their screens. */
type Navigation = {
  getState(): State
  getParent(): Navigation | undefined
  navigate(route: object): void
  dispatch(action: object): void
}

/** Of the phone's time: until a screen has its answers and stands still. */
const SETTLED = 3000

/** The values that the components around these views have under a name, the innermost first. */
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

/** Presses what has this identifier or text, the foremost of them. */
export async function press({ screen, clock }: Phone, name: string) {
  const isMeant = (view: View) => idOf(view) === name || (isText(view) && readText(view) === name)
  const found = [...allIn(screen.getViews())].filter(isMeant).slice(-1)
  const [onClick] = propsAround<(event: object) => void>(found, 'onClick')
  if (!onClick) throw new Error(`There is no ${name} to press`)
  onClick({})
  await clock.pass(SETTLED)
}

const samplesOf = (name: string): object[] => [screenSamples[name] ?? {}].flat()

const openRoute = (navigation?: Navigation) => {
  const { routes, index } = navigation?.getState() ?? { routes: [], index: 0 }
  return routes[index]?.name ?? 'nothing'
}

/**
 * Opens all screens that the app's navigators list, one after the other, and gives the name of each
 * and of the one that is open then. A new screen needs no line here, but for the parameters without
 * which it can't be opened.
 */
export async function* openScreens(phone: Phone) {
  const opened = new Set<string>()

  /** Goes from one navigator to the one inside. */
  async function open(path: string[], sample: object) {
    for (const [level, name] of path.entries()) {
      const navigation = openNavigators(phone)[level]
      const isLast = level === path.length - 1
      if (!navigation || (!isLast && openRoute(navigation) === name)) continue
      const { type, key } = navigation.getState()
      if (type === 'stack') navigation.dispatch(phone.toApp({ type: 'POP_TO_TOP', target: key }))
      const [first = {}] = samplesOf(name)
      const steps = screenWays[name]
      if (!steps) navigation.navigate(phone.toApp({ name, params: isLast ? sample : first }))
      await phone.clock.pass(SETTLED)
      for (const step of steps ?? []) await press(phone, step)
    }
  }

  async function* openAll(names: string[], path: string[]): AsyncGenerator<[string, string]> {
    for (const name of names.filter((name) => !opened.has(name))) {
      opened.add(name)
      const way = [...path, name]
      for (const sample of samplesOf(name)) {
        await open(way, sample)
        const navigators = openNavigators(phone)
        const inner = navigators[way.length]
        if (inner) yield* openAll(inner.getState().routeNames, way)
        else yield [name, openRoute(navigators.at(-1))]
      }
    }
  }

  yield* openAll(openNavigators(phone)[0].getState().routeNames, [])
}
