import { lazyScreen } from 'app/navigation/lazyScreen'
import { headerHidden } from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

export const customOfferRoutes = {
  CustomOfferStack: {
    getComponent: lazyScreen('CustomOfferStack'),
    options: [headerHidden],
  },
} satisfies ScreenRoutes
