import type { ComponentType } from 'react'
import type * as deferredScreens from './deferredScreens'

type Name = keyof typeof deferredScreens

/** The component of a screen or a sheet, whose module is evaluated on the first call. */
export const loadScreen = (name: Name): ComponentType => require('./deferredScreens')[name]

/** A route's screen, whose module is evaluated when the screen first opens. */
export const lazyScreen = (name: Name) => () => loadScreen(name)
