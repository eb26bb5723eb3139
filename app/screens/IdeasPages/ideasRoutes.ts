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

/** Ends the whole submission. */
const closeButton = rightButton(() => require('./submission/IdeasCloseButton').IdeasCloseButton)

const overUploadSheet = { ...noBackImage, ...overlay, ...transparent, ...modalSlide }

/** The upload sheet opens the photos above itself. */
const modalOnRequest: ScreenPreset = ({ route }) =>
  (route.params as IdeasParams['IdeasPhotoSelectionScreen'] | undefined)?.isModal
    ? overUploadSheet
    : {}

export const ideasRoutes = {
  IdeasBookingSelectionScreen: {
    getComponent: () =>
      require('./submission/IdeasBookingSelectionScreen').IdeasBookingSelectionScreen,
    options: [
      defaults,
      header,
      title('ideas_pages.booking_selection.title'),
      overUploadSheet,
      closeButton,
    ],
  },
  IdeasPhotoSelectionScreen: {
    getComponent: () => require('./submission/IdeasPhotoSelectionScreen').IdeasPhotoSelectionScreen,
    options: [
      defaults,
      header,
      title('ideas_pages.photo_selection.title'),
      modalOnRequest,
      closeButton,
    ],
  },
  IdeasPhotoSubmissionScreen: {
    getComponent: () =>
      require('./submission/IdeasPhotoSubmissionScreen').IdeasPhotoSubmissionScreen,
    options: [defaults, header, title('ideas_pages.submission.title'), closeButton],
  },

  IdeasUploadSheetScreen: {
    getComponent: () => require('./submission/IdeasUploadSheetScreen').IdeasUploadSheetScreen,
    options: [headerHidden, transparent, overlay, modalSlide],
  },
  IdeasScreen: {
    getComponent: () => require('./gallery/IdeasScreen').IdeasScreen,
    options: [defaults],
    initialParams: { defaultToActivityTab: false },
  },
  IdeasActivityScreen: {
    getComponent: () => require('./activity/IdeasActivityScreen').IdeasActivityScreen,
    options: [defaults],
  },
  IdeasPhotoDetailScreen: {
    getComponent: () => require('./photo/IdeasPhotoDetailScreen').IdeasPhotoDetailScreen,
    options: [defaults],
  },
  IdeasFilterSheet: {
    getComponent: () => require('./activity/IdeasFilterSheet').IdeasFilterSheet,
    options: [defaults, header, title('navigation.screen_title.filters'), modalSlide, overlay],
  },
} satisfies ScreenRoutes
