/*
 * Renders the stack of the Bookings tab, with the chat and invitation screens that can be reached
 * from a booking.
 */
import { bookingsRoutes } from 'app/screens/Bookings/bookingsRoutes'
import { chatMenuRoutes } from 'app/screens/Messages/chatMenuRoutes'
import { messagesRoutes } from 'app/screens/Messages/messagesRoutes'
import { TabRoutes } from './navigationService'
import { RouteStack } from './RouteStack'
import { darkTint, minimalBack } from './screenPresets'
import { pickRoutes } from './screenRoutes'
import { useTabPressListener } from './useTabPressListener'

/**
 * The screens are picked by name from the merged tables. If two tables share a name, the later
 * spread wins, so chatMenuRoutes overrides the picked ones.
 */
export const bookingsStackRoutes = {
  ...pickRoutes({ ...bookingsRoutes, ...messagesRoutes }, [
    'BookingsScreen',
    'BookDetailsScreen',
    'EventDetailsScreen',
    'MessageChatScreen',
    'InviteMenuBottomScreen',
    'CreateInviteScreen',
    'SendInviteScreen',
  ]),
  ...chatMenuRoutes,
}

export function BookingsStack() {
  useTabPressListener(TabRoutes.Bookings)
  return <RouteStack routes={bookingsStackRoutes} options={[minimalBack, darkTint]} />
}
