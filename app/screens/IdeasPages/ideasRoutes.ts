/*
 * Maps the screens of the guest photo galleries and of the photo submission to their components
 * and navigation options. Each route pairs a lazy component with a list of presets, which are
 * objects or functions of the route. The booking selection is laid out to slide over the upload
 * sheet, and the photo selection does so only when its params ask for it.
 */
import { lazyButton, lazyScreen } from 'app/navigation/lazyScreen'
import {
  defaultScreenOptions as defaults,
  header,
  headerHidden,
  modalSlide,
  noBackImage,
  overlay,
  rightButton,
  title,
  transparent,
  type ScreenPreset,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'
import type { IdeasParams } from './ideasParams'

/** Closes the whole submission. */
const closeButton = rightButton(lazyButton('IdeasCloseButton'))

/**
 * Spreading works here because these presets are objects, and on a shared key the later one wins.
 * A function preset such as modalOnRequest would add nothing to a spread, so it has to be listed
 * in a route's options itself.
 */
const overUploadSheet = { ...noBackImage, ...overlay, ...transparent, ...modalSlide }

/** The upload sheet opens the photo selection as a modal above itself. */
const modalOnRequest: ScreenPreset = ({ route }) =>
  (route.params as IdeasParams['IdeasPhotoSelectionScreen'] | undefined)?.isModal
    ? overUploadSheet
    : {}

/**
 * The three submission screens with a header carry the close button, while the upload sheet hides
 * its header and so has none.
 */
export const ideasRoutes = {
  IdeasBookingSelectionScreen: {
    getComponent: lazyScreen('IdeasBookingSelectionScreen'),
    options: [
      defaults,
      header,
      title('ideas_pages.booking_selection.title'),
      overUploadSheet,
      closeButton,
    ],
  },
  IdeasPhotoSelectionScreen: {
    getComponent: lazyScreen('IdeasPhotoSelectionScreen'),
    options: [
      defaults,
      header,
      title('ideas_pages.photo_selection.title'),
      modalOnRequest,
      closeButton,
    ],
  },
  IdeasPhotoSubmissionScreen: {
    getComponent: lazyScreen('IdeasPhotoSubmissionScreen'),
    options: [defaults, header, title('ideas_pages.submission.title'), closeButton],
  },

  IdeasUploadSheetScreen: {
    getComponent: lazyScreen('IdeasUploadSheetScreen'),
    options: [headerHidden, transparent, overlay, modalSlide],
  },
  IdeasScreen: {
    getComponent: lazyScreen('IdeasScreen'),
    options: [defaults],
    initialParams: { defaultToActivityTab: false },
  },
  IdeasActivityScreen: {
    getComponent: lazyScreen('IdeasActivityScreen'),
    options: [defaults],
  },
  IdeasPhotoDetailScreen: {
    getComponent: lazyScreen('IdeasPhotoDetailScreen'),
    options: [defaults],
  },
  IdeasFilterSheet: {
    getComponent: lazyScreen('IdeasFilterSheet'),
    options: [defaults, header, title('navigation.screen_title.filters'), modalSlide, overlay],
  },
} satisfies ScreenRoutes
