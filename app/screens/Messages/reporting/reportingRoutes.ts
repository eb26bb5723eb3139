/*
 * Registers the three screens of the report flow, each loaded through `lazyScreen` and with the
 * presets in `options`; the first one adds `closeBack` after them. `useReport` navigates to the
 * other two by their keys, so a rename has to happen in both places.
 */
import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions,
  emptyTitle,
  flatHeader,
  header,
  modalSlide,
  overlay,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const options = [defaultScreenOptions, header, flatHeader, emptyTitle, modalSlide, overlay]

/** The questions about a reported message. They open above its conversation. */
export const reportingRoutes = {
  WhyReportingScreen: {
    getComponent: lazyScreen('WhyReportingScreen'),
    options: [...options, closeBack],
  },
  WhyReportingMoreDetailsScreen: {
    getComponent: lazyScreen('WhyReportingMoreDetailsScreen'),
    options,
  },
  WhyReportingMessageScreen: {
    getComponent: lazyScreen('WhyReportingMessageScreen'),
    options,
  },
} satisfies ScreenRoutes
