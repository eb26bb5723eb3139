import { requireOptionalNativeModule } from 'expo'
import { Linking, Platform } from 'react-native'
import { localized, textsUnder } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import type { CalendarEvent } from './calendarFile'

type Entry = { title: string; location: string; notes: string; startDate: string; endDate: string }

/** The native module of expo-calendar: its JavaScript adds nothing that is needed here. */
type SystemCalendar = {
  requestCalendarPermissionsAsync(): Promise<{ granted: boolean }>
  createEventInCalendarAsync(
    entry: Entry & { startNewActivityTask: boolean },
  ): Promise<{ action: 'saved' | 'canceled' | 'deleted' | 'done' }>
}

const sdk = requireOptionalNativeModule<SystemCalendar>('ExpoCalendar')

/** Before iOS 17 the form opens only for apps that may read the whole calendar. */
const needsPermission = Platform.OS === 'ios' && parseInt(Platform.Version, 10) < 17

/** iOS prompts only once. Afterwards the user can grant the permission only in the system's settings. */
function offerSettings() {
  const text = textsUnder('common.errors.calendar_permissions')
  void showDialog(localized('common.errors.write_permissions.title'), text('subtitle'), [
    { text: localized('common.actions.alerts.cancel'), style: 'cancel' },
    { text: text('open_settings'), onPress: () => void Linking.openSettings() },
  ])
}

/** iOS resolves before the form has closed. */
const waitForFormToClose = () => new Promise((resolve) => setTimeout(resolve, 1000))

/**
 * Opens the system's form for a new event, once for each day. Cancelling is no error, and skips the other
 * days.
 */
export async function openCalendarEvent({ title, address, notes = '', times }: CalendarEvent) {
  if (!sdk) throw new Error('The calendar is missing in this build')
  if (needsPermission && !(await sdk.requestCalendarPermissionsAsync()).granted) {
    return offerSettings()
  }
  for (const [day, { start, end }] of times.entries()) {
    if (day > 0) await waitForFormToClose()
    const { action } = await sdk.createEventInCalendarAsync({
      title,
      location: address,
      notes,
      startDate: start.toISOString(),
      endDate: end.toISOString(),
      // So that Android resolves only when the user is back from the form.
      startNewActivityTask: false,
    })
    if (action === 'canceled') return
  }
}
