import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'
import type { CalendarEvent } from './calendarFile'

type Entry = { title: string; location: string; notes: string; startDate: string; endDate: string }

/** The native part of expo-calendar, to which its own functions add nothing here. */
type SystemCalendar = {
  requestCalendarPermissionsAsync(): Promise<{ granted: boolean }>
  createEventInCalendarAsync(
    entry: Entry & { startNewActivityTask: boolean },
  ): Promise<{ action: 'saved' | 'canceled' | 'deleted' | 'done' }>
}

const sdk = requireOptionalNativeModule<SystemCalendar>('ExpoCalendar')

/** Before iOS 17 the form opens only for apps that may read the whole calendar. */
const needsPermission = Platform.OS === 'ios' && parseInt(Platform.Version, 10) < 17

/** An iPhone tells what became of a form before the form has left the screen. */
const untilFormHasLeft = () => new Promise((resolve) => setTimeout(resolve, 1000))

/** Opens the calendar's own form, one day after the other. Leaving it without saving is fine. */
export async function openCalendarEvent({ title, address, notes = '', times }: CalendarEvent) {
  if (!sdk) throw new Error('The calendar is missing in this build')
  if (needsPermission && !(await sdk.requestCalendarPermissionsAsync()).granted) return
  for (const [day, { start, end }] of times.entries()) {
    if (day > 0) await untilFormHasLeft()
    const { action } = await sdk.createEventInCalendarAsync({
      title,
      location: address,
      notes,
      startDate: start.toISOString(),
      endDate: end.toISOString(),
      // Android answers only when the user is back from the form.
      startNewActivityTask: false,
    })
    if (action === 'canceled') return
  }
}
