import type { Properties } from 'app/platform/reports/analyticsClient'
import { createAnalyticsClient } from 'app/platform/reports/analyticsService'
import { addBreadcrumb, setCrashTag } from 'app/platform/reports/crashReporter'
import { settings } from 'app/platform/settings/settings'
import { screenPath } from './screenPath'

const client = createAnalyticsClient(settings.SEGMENT_KEY)

/** Every screen of this run once, in the order of the first visits. */
const visitedScreens = new Set<string>()

const leaveBreadcrumb = (category: string, message: string, data?: Properties) =>
  addBreadcrumb({ message, type: 'info', level: 'info', category, ...(data && { data }) })

/** The one analytics client. Events and screen views also leave a breadcrumb for crash reports. */
export const segmentClient = {
  ...client,
  track(eventName: string, properties?: Properties) {
    leaveBreadcrumb('track', eventName, properties)
    client.track(eventName, properties)
  },
  screen(screenName: string, properties?: Properties) {
    visitedScreens.add(screenName)
    leaveBreadcrumb('screen', screenName, properties)
    setCrashTag('screen_path', screenPath([...visitedScreens]))
    client.screen(screenName, properties)
  },
}

/** The id that the analytics service holds for this installation. */
export const getAnonymousId = () => segmentClient.userInfo.get().anonymousId
