import { isReload } from 'app/platform/links/incomingLinks'
import { TabRoutes } from './navigationService'
import type { Route } from './routeParams'

/** A host who follows the link is asked to confirm the coming dates, but not one who only reloads the page. */
export const hostCalendarRoute = (): Route => [
  TabRoutes.Calendar,
  { screen: 'HostCalendarScreen', params: { showAvailability: !isReload() } },
]
