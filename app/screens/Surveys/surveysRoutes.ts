import {
  defaultScreenOptions as defaults,
  headerHidden,
  modalSlide,
  overlay,
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

export const surveysRoutes = {
  SurveyBottomSheetScreen: {
    getComponent: () => require('./SurveyBottomSheetScreen').SurveyBottomSheetScreen,
    options: [headerHidden, overlay, transparent, modalSlide],
  },
  TypeFormModal: {
    getComponent: () => require('./TypeFormModal').TypeFormModal,
    options: [defaults, headerHidden, modalSlide, overlay],
  },
} satisfies ScreenRoutes
