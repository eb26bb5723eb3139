import type { AccountParams } from 'app/screens/Account/accountParams'
import type { AuthParams } from 'app/screens/Auth/authParams'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import type { BookingReceiptParams } from 'app/screens/BookingReceipt/bookingReceiptParams'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import type { CustomOfferParams } from 'app/screens/CustomOffer/customOfferParams'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import type { HostCalendarParams } from 'app/screens/HostCalendar/hostCalendarParams'
import type { IdeasParams } from 'app/screens/IdeasPages/ideasParams'
import type { LandingParams } from 'app/screens/Landing/landingParams'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import type { SearchParams } from 'app/screens/Search/searchParams'
import type { SurveysParams } from 'app/screens/Surveys/surveysParams'
import type { UpdateBookingParams } from 'app/screens/UpdateBooking/updateBookingParams'
import type { TabRoutes } from './navigationService'

type ScreenParams = AccountParams &
  AuthParams &
  BoardsParams &
  BookingReceiptParams &
  BookingsParams &
  CustomOfferParams &
  EditListingParams &
  HostCalendarParams &
  IdeasParams &
  LandingParams &
  ListingParams &
  ManageBookingParams &
  MessagesParams &
  NewBookingParams &
  SearchParams &
  SurveysParams &
  UpdateBookingParams

/** A screen inside a navigator. With `initial: false` the navigator's first screen lies below it. */
type Inner = {
  [Name in keyof ScreenParams]: { screen: Name; params?: ScreenParams[Name]; initial?: boolean }
}[keyof ScreenParams]

type Tab = keyof typeof TabRoutes

/** The params of every route, as each feature describes its own. */
export type RouteParams = ScreenParams &
  Record<Tab | 'EditListingScreen', Inner | undefined> & {
    TabStack: { screen: Tab; params?: Inner } | undefined
  }

export type RouteName = keyof RouteParams

/** The arguments after the name of a route: its params, optional if none of them is required. */
export type GivenParams<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : Partial<RouteParams[Name]> extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]

/** A route and its params, to be opened later. */
export type Route = { [Name in RouteName]: [name: Name, ...GivenParams<Name>] }[RouteName]
