import { defaultScreenOptions as defaults } from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

export const landingRoutes = {
  LandingScreen: {
    getComponent: () => require('./LandingScreen').LandingScreen,
    options: [defaults],
  },
} satisfies ScreenRoutes
