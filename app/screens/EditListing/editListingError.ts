import { record, text } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { parseClientError } from 'app/services/server/parseErrorBody'

const refusal = record({ error: text() })

/** What the server says to the host. */
export const parseEditingError = (error: unknown) => parseClientError(refusal, error)?.error

/** The editor stays open below, with everything that the host entered. */
export const showEditListingError = (message: string) =>
  void showDialog(localized('screens.edit_listing.error_alert.title'), message)
