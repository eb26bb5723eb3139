import { bookingsRoutes } from 'app/screens/Bookings/bookingsRoutes'
import { hostCalendarRoutes } from 'app/screens/HostCalendar/hostCalendarRoutes'
import { messagesRoutes } from 'app/screens/Messages/messagesRoutes'
import { RouteStack } from './RouteStack'
import { darkTint, minimalBack } from './screenPresets'
import { pickRoutes } from './screenRoutes'

const routes = pickRoutes({ ...bookingsRoutes, ...hostCalendarRoutes, ...messagesRoutes }, [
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
])

export const CalendarStack = () => <RouteStack routes={routes} options={[minimalBack, darkTint]} />
