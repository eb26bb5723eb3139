import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  modalSlide,
  overlay,
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const sheet = [headerHidden, overlay, transparent, modalSlide]
const listing = {
  getComponent: () => require('./ListingScreen').ListingScreen,
  options: [defaults],
}

export const listingRoutes = {
  EventFaqTooltip: {
    getComponent: () => require('./eventFaq/EventFaqTooltip').EventFaqTooltip,
    options: sheet,
  },
  PriceModal: { getComponent: () => require('./PriceModal').PriceModal, options: sheet },
  EventFaqModal: {
    getComponent: () => require('./eventFaq/EventFaqModal').EventFaqModal,
    options: [defaults, header, emptyTitle, overlay, flatHeader, closeBack, modalSlide],
  },

  ListingScreen: listing,
  /** The listing page in the inbox, under a name of its own, so that it opens there. */
  ListingScreenMessages: listing,
  ListingImageryScreen: {
    getComponent: () => require('./gallery/ListingsImageryGallery').ListingsImageryGallery,
    options: [defaults],
  },
} satisfies ScreenRoutes
