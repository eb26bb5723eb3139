import { referrerSources } from 'app/analytics/referrerSources'
import { testIDs } from 'app/components/testIDs/testIDs'
import { TabRoutes } from './navigationService'

const ids = testIDs.navigator.tabStack

/** The bottom tabs in their order. Only the first one is lazy: the other stacks mount before their first visit. */
export const bottomTabRoutes = [
  {
    name: TabRoutes.Search,
    getComponent: () => require('./SearchStack').SearchStack,
    label: 'navigation.tab_bar.search' as const,
    testID: ids.searchTab,
    source: referrerSources.SearchNavButton,
    lazy: true,
  },
  {
    name: TabRoutes.Calendar,
    getComponent: () => require('./CalendarStack').CalendarStack,
    label: 'navigation.tab_bar.calendar' as const,
    testID: ids.calendarTab,
    source: referrerSources.CalendarNavButton,
  },
  {
    name: TabRoutes.Inbox,
    getComponent: () => require('./MessagesStack').MessagesStack,
    label: 'navigation.tab_bar.inbox' as const,
    testID: ids.inboxTab,
    source: referrerSources.MessagesNavButton,
  },
  {
    name: TabRoutes.Bookings,
    getComponent: () => require('./BookingsStack').BookingsStack,
    label: 'navigation.tab_bar.bookings' as const,
    testID: ids.bookingTab,
    source: referrerSources.BookingsNavButton,
  },
  {
    name: TabRoutes.Boards,
    getComponent: () => require('./BoardsStack').BoardsStack,
    label: 'navigation.tab_bar.boards' as const,
    testID: ids.boardsTab,
    source: referrerSources.BoardsNavButton,
  },
  {
    name: TabRoutes.Account,
    getComponent: () => require('./AccountStack').AccountStack,
    label: 'navigation.tab_bar.account' as const,
    testID: ids.accountTab,
    source: referrerSources.AccountNavButton,
  },
]
