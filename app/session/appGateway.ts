import { createContext, useContext } from 'react'
import { Platform } from 'react-native'
import { createBehaviorSubject, createSubject } from 'app/basics/createSubject'

export type AppGateway = {
  /** The first screen is being drawn; what it does not need waits. */
  isStarting: boolean
  /** The latest incoming link, null before any, and "cleared" once one has been followed. */
  rawUrl: string | null
  /** The held link has been followed. */
  clearDeepLink: () => void
  /** Whether a guest is still to be welcomed: once for each start, and after a sign-out. */
  isWelcomeDue: () => boolean
  setWelcomeDue: (isDue: boolean) => void
}

/** Stands in where no start is drawn, as in a test of one screen. @internal */
export const idleGateway: AppGateway = {
  isStarting: false,
  rawUrl: null,
  clearDeepLink() {},
  isWelcomeDue: () => true,
  setWelcomeDue() {},
}

export const AppGatewayContext = createContext(idleGateway)

export const useAppGateway = () => useContext(AppGatewayContext)

/**
 * Tells the home screen that it may start. Only iOS draws the screen in time to hear the signal
 * itself; elsewhere each new listener is handed the latest one.
 */
export const LandingScreenSubject$ =
  Platform.OS === 'ios' ? createSubject<void>() : createBehaviorSubject<void>(undefined)
