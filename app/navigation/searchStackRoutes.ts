/*
 * Builds the screen table of the search stack: it merges the route tables of several features into
 * one lookup and picks a fixed list of names from it. The message host routes come from a function
 * call and are spread last, so they win over a picked screen of the same name. `satisfies` checks
 * the result against `ScreenRoutes` but keeps its exact keys, which unlistedScreen.ts reads with
 * `keyof`.
 */
import { accountRoutes } from 'app/screens/Account/accountRoutes'
import { boardsRoutes } from 'app/screens/Boards/boardsRoutes'
import { bookingsRoutes } from 'app/screens/Bookings/bookingsRoutes'
import { ideasRoutes } from 'app/screens/IdeasPages/ideasRoutes'
import { landingRoutes } from 'app/screens/Landing/landingRoutes'
import { listingRoutes } from 'app/screens/Listing/listingRoutes'
import { messageHostRoutes } from 'app/screens/Messages/messagesRoutes'
import { searchActivityRoutes } from 'app/screens/NewBooking/newBookingRoutes'
import { searchRoutes } from 'app/screens/Search/searchRoutes'
import { pickRoutes, type ScreenRoutes } from './screenRoutes'

/**
 * Only a pool to pick from. If two tables share a name, the later spread wins.
 */
const routes = {
  ...accountRoutes,
  ...boardsRoutes,
  ...bookingsRoutes,
  ...ideasRoutes,
  ...landingRoutes,
  ...listingRoutes,
  ...searchActivityRoutes,
  ...searchRoutes,
}

/** The guest's main flow: from the home screen to the search results and a listing. */
export const searchStackRoutes = {
  ...pickRoutes(routes, [
    'LandingScreen',
    'SearchScreen',
    'ListingImageryScreen',
    'BoardScreen',
    'BoardsScreen',
    'CreateBoardScreen',
    'ShareBoardScreen',
    'ViewCollaboratorsScreen',
    'EditBoardScreen',
    'AddCollaboratorsScreen',
    'AddActivityScreen',
    'AddActivityDateScreen',
    'AddLocationScreen',
    'SelectActivityScreen',
    'IdeasUploadSheetScreen',
    'IdeasScreen',
    'IdeasActivityScreen',
    'IdeasPhotoDetailScreen',
    'IdeasFilterSheet',
    'CreateInviteScreen',
    'SendInviteScreen',
    'ViewProfileDetailsScreen',
    'ListingScreen',
    'TypeLocationScreen',
  ]),
  ...messageHostRoutes(),
} satisfies ScreenRoutes
