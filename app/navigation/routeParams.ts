import type { AccountParams } from 'app/screens/Account/accountParams'
import type { AuthParams } from 'app/screens/Auth/authParams'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import type { CustomOfferParams } from 'app/screens/CustomOffer/customOfferParams'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import type { HostCalendarParams } from 'app/screens/HostCalendar/hostCalendarParams'
import type { IdeasParams } from 'app/screens/IdeasPages/ideasParams'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import type { SearchParams } from 'app/screens/Search/searchParams'
import type { SurveysParams } from 'app/screens/Surveys/surveysParams'
import type { UpdateBookingParams } from 'app/screens/UpdateBooking/updateBookingParams'

/** The params of the screens, as each feature describes its own. */
export type RouteParams = AccountParams &
  AuthParams &
  BoardsParams &
  BookingsParams &
  CustomOfferParams &
  EditListingParams &
  HostCalendarParams &
  IdeasParams &
  ListingParams &
  ManageBookingParams &
  MessagesParams &
  NewBookingParams &
  SearchParams &
  SurveysParams &
  UpdateBookingParams

/** A route that no feature has described takes any params. */
export type ParamsOf<Name extends string> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object
