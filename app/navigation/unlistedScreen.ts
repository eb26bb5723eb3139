/*
 * Checks at compile time that each name in `RouteName` is a key of a navigator's route table or of
 * `TabRoutes`; nothing of it exists at run time.
 */
import type { boardsTabRoutes } from 'app/screens/Boards/boardsRoutes'
import type { customOfferStepRoutes } from 'app/screens/CustomOffer/customOfferStepRoutes'
import type { editListingStackRoutes } from 'app/screens/EditListing/editListingRoutes'
import type { guestUpdateStepRoutes } from 'app/screens/UpdateBooking/GuestUpdateStack'
import type { accountStackRoutes } from './AccountStack'
import type { bookingsStackRoutes } from './BookingsStack'
import type { calendarStackRoutes } from './CalendarStack'
import type { messagesStackRoutes } from './MessagesStack'
import type { TabRoutes } from './navigationService'
import type { rootRoutes } from './rootRoutes'
import type { RouteName } from './routeParams'
import type { searchStackRoutes } from './searchStackRoutes'

/**
 * An intersection, because its `keyof` has the keys of all the tables. A union would leave only
 * the keys that they share.
 */
type Listed = typeof rootRoutes &
  typeof searchStackRoutes &
  typeof calendarStackRoutes &
  typeof messagesStackRoutes &
  typeof bookingsStackRoutes &
  typeof boardsTabRoutes &
  typeof accountStackRoutes &
  typeof customOfferStepRoutes &
  typeof editListingStackRoutes &
  typeof guestUpdateStepRoutes

/**
 * Accepts nothing but `never`, so a name that `Exclude` leaves over breaks the constraint.
 */
type None<Name extends never> = Name

/** A screen that no navigator lists is a type error. */
export type UnlistedScreen = None<Exclude<RouteName, keyof Listed | keyof typeof TabRoutes>>
