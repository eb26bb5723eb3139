import { defaultScreenOptions as defaults } from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

export const editListingRoutes = {
  EditListingScreen: { options: [defaults] },
} satisfies ScreenRoutes
