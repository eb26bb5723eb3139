import {
  defaultScreenOptions as defaults,
  header,
  headerHidden,
  modalSlide,
  noBackImage,
  overlay,
  title,
  transparent,
  type ScreenPreset,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'
import type { IdeasParams } from './ideasParams'

const overUploadSheet = { ...noBackImage, ...overlay, ...transparent, ...modalSlide }

/** The upload sheet opens the photos above itself. */
const modalOnRequest: ScreenPreset = ({ route }) =>
  (route.params as IdeasParams['IdeasPhotoSelectionScreen'] | undefined)?.isModal
    ? overUploadSheet
    : {}

export const ideasRoutes = {
  IdeasBookingSelectionScreen: {
    options: [defaults, header, title('ideas_pages.booking_selection.title'), overUploadSheet],
  },
  IdeasPhotoSelectionScreen: {
    options: [defaults, header, title('ideas_pages.photo_selection.title'), modalOnRequest],
  },
  IdeasPhotoSubmissionScreen: {
    options: [defaults, header, title('ideas_pages.submission.title')],
  },

  IdeasUploadSheetScreen: { options: [headerHidden, transparent, overlay, modalSlide] },
  IdeasScreen: { options: [defaults], initialParams: { defaultToActivityTab: false } },
  IdeasActivityScreen: { options: [defaults] },
  IdeasPhotoDetailScreen: { options: [defaults] },
  IdeasFilterSheet: {
    options: [defaults, header, title('navigation.screen_title.filters'), modalSlide, overlay],
  },
} satisfies ScreenRoutes
