import type { ComponentType, ReactElement } from 'react'
import type { RouteName } from './routeParams'
import type { ScreenPreset } from './screenPresets'

export type ScreenRoute = {
  /** Called when the screen first opens: `lazyScreen('ListingScreen')` loads its module only then. */
  getComponent: () => ComponentType
  options?: ScreenPreset[]
  initialParams?: object
  /**
   * The param with the id of the record that the screen shows: `Navigate` opens a separate screen for each record. Of
   * several params, the first one that is given counts.
   */
  recordParam?: string | string[]
  /**
   * Prefixed to that id, if other screens receive the record's id with this prefix, or if the screen must count as
   * one of another record, like a chat beside the forms of its booking.
   */
  recordPrefix?: string
  /** Wraps the screen. */
  layout?: (screen: { route: { params?: object }; children: ReactElement }) => ReactElement
}

/** Routes by their names. */
export type ScreenRoutes = Record<string, ScreenRoute>

/** The named routes, in the order of the names. The params of each are described in its feature's `xParams.ts`. */
export const pickRoutes = <Name extends RouteName>(
  routes: Record<Name, ScreenRoute>,
  names: Name[],
) => Object.fromEntries(names.map((name) => [name, routes[name]])) as Record<Name, ScreenRoute>
