/*
 * Maps each route of the listing page to a screen that is loaded lazily and to the presets for its
 * header and transition. `satisfies` checks the table while keeping its exact route names.
 */
import { lazyScreen } from 'app/navigation/lazyScreen'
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
/**
 * `recordParam` names the route parameter that holds the listing's id. It must match the route's
 * parameters: `_id` here, `listingId` for the modal and the gallery.
 */
const listing = {
  getComponent: lazyScreen('ListingScreen'),
  options: [defaults],
  recordParam: '_id',
}

export const listingRoutes = {
  EventFaqTooltip: {
    getComponent: lazyScreen('EventFaqTooltip'),
    options: sheet,
  },
  PriceModal: { getComponent: lazyScreen('PriceModal'), options: sheet },
  EventFaqModal: {
    recordParam: 'listingId',
    getComponent: lazyScreen('EventFaqModal'),
    options: [defaults, header, emptyTitle, overlay, flatHeader, closeBack, modalSlide],
  },

  ListingScreen: listing,
  /** The listing page in the inbox, under a name of its own, so that it opens there. */
  ListingScreenMessages: listing,
  ListingImageryScreen: {
    recordParam: 'listingId',
    getComponent: lazyScreen('ListingsImageryGallery'),
    options: [defaults],
  },
} satisfies ScreenRoutes
