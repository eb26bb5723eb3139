import type { ComponentType } from 'react'
import type * as deferredScreens from './deferredScreens'

/** A route's screen, whose module is evaluated when the screen first opens. */
export const lazyScreen =
  (name: keyof typeof deferredScreens): (() => ComponentType) =>
  () =>
    require('./deferredScreens')[name]
