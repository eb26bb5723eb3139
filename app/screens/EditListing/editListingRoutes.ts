/*
 * Maps screen names to a lazily loaded component and a list of option presets, on two levels: one
 * route opens the whole editor, and the second map holds the screens of the stack inside it. The
 * check with satisfies tests both maps against ScreenRoutes but keeps their exact keys in the
 * type.
 */
import { lazyButton, lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  modalSlide,
  overlay,
  rightButton,
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'
import { listingRoutes } from 'app/screens/Listing/listingRoutes'

/** The whole editor, which opens above the tabs. */
export const editListingRoutes = {
  EditListingScreen: {
    getComponent: lazyScreen('EditListingStack'),
    options: [defaults],
  },
} satisfies ScreenRoutes

/**
 * The two settings screens share their presets, except that the main one also has closeBack. The
 * help screen has a fixed title in place of emptyTitle. The last two entries are the very objects
 * from listingRoutes, so a change to their component or options there applies here too.
 */
export const editListingStackRoutes = {
  MySpacesScreen: {
    getComponent: lazyScreen('MySpacesScreen'),
    options: [defaults, header, flatHeader, emptyTitle, rightButton(lazyButton('AddSpaceButton'))],
  },
  ListingPropertiesScreen: {
    getComponent: lazyScreen('ListingPropertiesScreen'),
    options: [
      defaults,
      header,
      flatHeader,
      emptyTitle,
      rightButton(lazyButton('ListingMenuButton')),
    ],
  },
  // The editors put Save into their headers themselves.
  EditListingSettingsMainScreen: {
    getComponent: lazyScreen('EditListingSettingsMainScreen'),
    options: [defaults, header, flatHeader, emptyTitle, modalSlide, overlay, closeBack],
  },
  EditListingSettingsSecondaryScreen: {
    getComponent: lazyScreen('EditListingSettingsSecondaryScreen'),
    options: [defaults, header, flatHeader, emptyTitle, modalSlide, overlay],
  },
  EditListingSettingsHelp: {
    getComponent: lazyScreen('EditListingSettingsHelpScreen'),
    options: [
      defaults,
      header,
      flatHeader,
      modalSlide,
      overlay,
      title('navigation.screen_title.listing_settings_help'),
    ],
  },
  /** The page that guests see. */
  EditListingReviewScreen: listingRoutes.ListingScreen,
  ListingImageryScreen: listingRoutes.ListingImageryScreen,
} satisfies ScreenRoutes
