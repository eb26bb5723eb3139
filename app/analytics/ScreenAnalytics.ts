import type { Properties } from 'app/platform/reports/analyticsClient'
import { segmentClient } from './segmentClient'

export const ScreenAnalytics = (screenName: string, properties?: Properties) =>
  segmentClient.screen(screenName, { ...properties })
