import type { ComponentType, ReactElement } from 'react'
import type { RouteName } from './routeParams'
import type { ScreenPreset } from './screenPresets'

export type ScreenRoute = {
  /** Asked when the screen is first opened: `lazyScreen('ListingScreen')` reads it only then. */
  getComponent: () => ComponentType
  options?: ScreenPreset[]
  initialParams?: object
  /** The param that names the record of the screen, to which `Navigate` opens one for each; of several the given one. */
  recordParam?: string | string[]
  /** Stands before that param where other screens name the same record otherwise, or another one alike. */
  recordPrefix?: string
  /** Lies around the screen. */
  layout?: (screen: { route: { params?: object }; children: ReactElement }) => ReactElement
}

/** Routes by their names. */
export type ScreenRoutes = Record<string, ScreenRoute>

/** The named routes, in the order of the names. The params of each are described in its feature's `xParams.ts`. */
export const pickRoutes = <Name extends RouteName>(
  routes: Record<Name, ScreenRoute>,
  names: Name[],
) => Object.fromEntries(names.map((name) => [name, routes[name]])) as Record<Name, ScreenRoute>
