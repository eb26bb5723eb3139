import { isReload } from 'app/platform/links/incomingLinks'
import { TabRoutes } from './navigationService'
import type { Route } from './routeParams'

/** Whoever follows the link is asked about the coming dates; whoever only loads the page again is not. */
export const hostCalendarRoute = (): Route => [
  TabRoutes.Calendar,
  { screen: 'HostCalendarScreen', params: { showAvailability: !isReload() } },
]
