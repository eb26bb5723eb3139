import type { ComponentType } from 'react'
import type * as laterScreens from './laterScreens'

/** A route's screen, which is read when it is first opened. */
export const lazyScreen =
  (name: keyof typeof laterScreens): (() => ComponentType) =>
  () =>
    require('./laterScreens')[name]
