import { pickRoutes } from 'app/navigation/screenRoutes'
import { accountRoutes } from 'app/screens/Account/accountRoutes'
import { listingRoutes } from 'app/screens/Listing/listingRoutes'
import { messageHostRoutes } from './messagesRoutes'

/**
 * The screens that a conversation's menu opens, and those that message the host from the listing's
 * page. They open above the conversation, so that Back returns to it.
 */
export const chatMenuRoutes = {
  ...pickRoutes({ ...accountRoutes, ...listingRoutes }, [
    'ViewProfileDetailsScreen',
    'ListingScreenMessages',
    'ListingImageryScreen',
  ]),
  ...messageHostRoutes(),
}
