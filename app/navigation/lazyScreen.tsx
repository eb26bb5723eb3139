import type { ComponentType } from 'react'
import type * as laterScreens from './deferredScreens'

/** A route's screen, which is read when it is first opened. */
export const lazyScreen =
  (name: keyof typeof laterScreens): (() => ComponentType) =>
  () =>
    require('./deferredScreens')[name]
