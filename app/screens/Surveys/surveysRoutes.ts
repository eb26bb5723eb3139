/*
 * Maps the names of the survey routes to their lazily loaded screens and presentation options.
 * `satisfies` checks the shape but keeps the exact keys, so other code can derive route names from
 * them.
 */
import { lazyScreen } from 'app/navigation/lazyScreen'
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
    getComponent: lazyScreen('SurveyBottomSheetScreen'),
    options: [headerHidden, overlay, transparent, modalSlide],
  },
  TypeFormModal: {
    getComponent: lazyScreen('TypeFormModal'),
    options: [defaults, headerHidden, modalSlide, overlay],
  },
} satisfies ScreenRoutes
