/*
 * Maps the landing route to its component and default options; `satisfies` checks the shape
 * without widening it.
 */
import { defaultScreenOptions as defaults } from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'
import { LandingScreen } from './LandingScreen'

export const landingRoutes = {
  LandingScreen: {
    getComponent: () => LandingScreen,
    options: [defaults],
  },
} satisfies ScreenRoutes
