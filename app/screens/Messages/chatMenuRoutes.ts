import { pickRoutes } from 'app/navigation/screenRoutes'
import { accountRoutes } from 'app/screens/Account/accountRoutes'
import { listingRoutes } from 'app/screens/Listing/listingRoutes'

/** What a conversation's menu leads to: it opens above the conversation, so that Back returns to it. */
export const chatMenuRoutes = pickRoutes({ ...accountRoutes, ...listingRoutes }, [
  'ViewProfileDetailsScreen',
  'ListingScreenMessages',
  'ListingImageryScreen',
])
