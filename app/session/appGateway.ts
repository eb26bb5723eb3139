import { createContext, useContext } from 'react'
import { Platform } from 'react-native'
import { createBehaviorSubject, createSubject } from 'app/basics/createSubject'

export type AppGateway = {
  /** The first screen is rendering; work that it does not need is deferred. */
  isStarting: boolean
  /** The latest incoming link, null before any, and "cleared" once one has been followed. */
  rawUrl: string | null
  /** Marks the link as followed. */
  clearDeepLink: () => void
  /** Whether the welcome screen still has to open for a signed-out user: once per start, and after a sign-out. */
  isWelcomeDue: () => boolean
  setWelcomeDue: (isDue: boolean) => void
}

/** The default without a provider, as in a test of one screen. @internal */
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
 * Signals the home screen that it may open the welcome screen, for a signed-out user. Only iOS renders the home
 * screen in time to receive the signal itself; elsewhere each new listener gets the latest one.
 */
export const LandingScreenSubject$ =
  Platform.OS === 'ios' ? createSubject<void>() : createBehaviorSubject<void>(undefined)
