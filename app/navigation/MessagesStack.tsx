/*
 * Assembles the route table of the Inbox tab's stack and renders it, with a listener for presses
 * on that tab.
 */
import { accountRoutes } from 'app/screens/Account/accountRoutes'
import { listingRoutes } from 'app/screens/Listing/listingRoutes'
import { messageHostRoutes, messagesRoutes } from 'app/screens/Messages/messagesRoutes'
import { TabRoutes } from './navigationService'
import { RouteStack } from './RouteStack'
import { darkTint, minimalBack } from './screenPresets'
import { pickRoutes } from './screenRoutes'
import { useTabPressListener } from './useTabPressListener'

/**
 * In each spread the later entry wins: a name found in two groups takes its definition from the
 * later one, and messageHostRoutes overrides a picked route.
 */
export const messagesStackRoutes = {
  ...pickRoutes({ ...accountRoutes, ...listingRoutes, ...messagesRoutes }, [
    'MessageThreadsScreen',
    'ViewProfileDetailsScreen',
    'ListingScreenMessages',
    'ListingImageryScreen',
    'MessageChatScreen',
  ]),
  ...messageHostRoutes(true),
}

export function MessagesStack() {
  useTabPressListener(TabRoutes.Inbox)
  return <RouteStack routes={messagesStackRoutes} options={[minimalBack, darkTint]} />
}
