import { pickRoutes } from 'app/navigation/screenRoutes'
import { accountRoutes } from 'app/screens/Account/accountRoutes'
import { listingRoutes } from 'app/screens/Listing/listingRoutes'
import { messageHostRoutes } from './messagesRoutes'

/**
 * What a conversation's menu leads to, and from a listing on to its host: it opens above the
 * conversation, so that Back returns to it.
 */
export const chatMenuRoutes = {
  ...pickRoutes({ ...accountRoutes, ...listingRoutes }, [
    'ViewProfileDetailsScreen',
    'ListingScreenMessages',
    'ListingImageryScreen',
  ]),
  ...messageHostRoutes(),
}
