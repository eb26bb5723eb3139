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

/** The questions about a reported message, above its conversation. */
export const reportingRoutes = {
  WhyReportingScreen: {
    getComponent: () => require('./WhyReportingScreen').WhyReportingScreen,
    options: [...options, closeBack],
  },
  WhyReportingMoreDetailsScreen: {
    getComponent: () => require('./WhyReportingMoreDetailsScreen').WhyReportingMoreDetailsScreen,
    options,
  },
  WhyReportingMessageScreen: {
    getComponent: () => require('./WhyReportingMessageScreen').WhyReportingMessageScreen,
    options,
  },
} satisfies ScreenRoutes
