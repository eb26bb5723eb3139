/*
 * Turns the result of a connection step into a translated text and shows it in a toast, as a
 * success or as a danger for every other result.
 */
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { ToastMessage } from 'app/components/toasts/ToastMessage'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { calSyncResult, type CalSyncResult } from 'app/screens/HostCalendar/syncedCalendar'

const TOAST_TIME = 3000

/**
 * The keys are the values of `calSyncResult`, such as `NO_CALS`, and not its property names. The
 * `Record` type makes a new result without a text a type error.
 */
const texts: Record<CalSyncResult, TextKey> = {
  SUCCESS: 'host_calendar.toast.sync_success',
  FAILURE: 'host_calendar.toast.sync_failure',
  NO_CALS: 'host_calendar.toast.sync_no_cals_failure',
  DISCONNECT_FAILURE: 'host_calendar.toast.sync_disconnect_failure',
  MALFORMED_ICS_URL: 'host_calendar.sync.import_i_cal.input_err_cal_url',
}

/**
 * Exported so that the same text can be used without a toast.
 */
export const getSyncText = (result: CalSyncResult) => localized(texts[result])

const ConnectCalendarMessage = ({ result }: { result: CalSyncResult }) => (
  <ToastMessage title={getSyncText(result)} numberOfLines={0} showCloseButton />
)

/** Shows the result of a step of the connection in a toast. */
export const showSyncResult = (result: CalSyncResult) =>
  NotifyUser(
    <ConnectCalendarMessage result={result} />,
    result === calSyncResult.success ? 'success' : 'danger',
    TOAST_TIME,
  )
