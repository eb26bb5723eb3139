import { headerHidden } from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

export const customOfferRoutes = {
  CustomOfferStack: {
    getComponent: () => require('./CustomOfferStack').CustomOfferStack,
    options: [headerHidden],
  },
} satisfies ScreenRoutes
