/*
 * Renders the stack of the host calendar and opens the confirmation of availability whenever its
 * subject emits.
 */
import { useSubject } from 'app/basics/useSubject'
import { bookingsRoutes } from 'app/screens/Bookings/bookingsRoutes'
import { hostCalendarRoutes } from 'app/screens/HostCalendar/hostCalendarRoutes'
import { ShowConfirmAvailabilityScreenSubject } from 'app/screens/HostCalendar/hostCalendarSubjects'
import { chatMenuRoutes } from 'app/screens/Messages/chatMenuRoutes'
import { messagesRoutes } from 'app/screens/Messages/messagesRoutes'
import { Navigate } from './navigationService'
import { RouteStack } from './RouteStack'
import { darkTint, minimalBack } from './screenPresets'
import { pickRoutes } from './screenRoutes'

/**
 * BookDetailsScreen and MessageChatScreen are also in bookingsStackRoutes, so either tab can show
 * them within its own stack.
 */
export const calendarStackRoutes = {
  ...pickRoutes({ ...bookingsRoutes, ...hostCalendarRoutes, ...messagesRoutes }, [
    'HostCalendarScreen',
    'BlockTimeScreen',
    'EventListScreen',
    'BufferTimeScreen',
    'ConnectCalScreen',
    'SyncCalScreen',
    'ImportICalScreen',
    'SyncedCalScreen',
    'BookDetailsScreen',
    'MessageChatScreen',
  ]),
  ...chatMenuRoutes,
}

/** Mounted whichever tab is open, so it can ask the host on any screen to confirm the coming dates. */
export function CalendarStack() {
  // Uses the navigation service instead of this stack's own navigation, so the call does not
  // depend on which screen is in front. The subscription lives as long as this component is
  // mounted.
  useSubject(ShowConfirmAvailabilityScreenSubject, () => Navigate('ConfirmAvailabilityScreen'))
  return <RouteStack routes={calendarStackRoutes} options={[minimalBack, darkTint]} />
}
