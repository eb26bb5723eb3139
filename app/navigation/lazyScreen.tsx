import type { ComponentType } from 'react'
import type * as deferredScreens from './deferredScreens'

type Screens = typeof deferredScreens

/** The component of a screen or a sheet, whose module is evaluated on the first call. */
export const loadScreen = (name: keyof Screens): ComponentType => require('./deferredScreens')[name]

/** A route's screen, whose module is evaluated when the screen first opens. */
export const lazyScreen = (name: keyof Screens) => () => loadScreen(name)

/** A button in the header of such a screen. */
export const lazyButton =
  <Name extends keyof Screens>(name: Name): (() => Screens[Name]) =>
  () =>
    require('./deferredScreens')[name]
