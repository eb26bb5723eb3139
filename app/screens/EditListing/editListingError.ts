import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { readFailure } from 'app/services/server/readFailure'
import { readRefusal } from 'app/services/server/readRefusal'
import { record, text } from 'app/services/values/shape'

const refusal = record({ error: text(), message: text() })

/** The server's own words, or else those of the app's own checks. */
export function describeFailure(failure: unknown, field: 'error' | 'message' = 'error') {
  const said = readRefusal(refusal, failure)?.[field]
  if (said) return said
  const isOwn = failure instanceof Error && !readFailure(failure)
  return (isOwn && failure.message) || localized('common.exceptions.something_went_wrong')
}

/** The editor stays open below, with everything that the host entered. */
export const showEditListingError = (message: string) =>
  void showDialog(localized('screens.edit_listing.error_alert.title'), message)
