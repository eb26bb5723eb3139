import { object, string } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { parseClientError } from 'app/services/server/parseErrorBody'

const errorBody = object({ error: string() })

/** The server's error message for the host, if it has sent one. */
export const parseEditingError = (error: unknown) => parseClientError(errorBody, error)?.error

/** The editor stays open below, with everything that the host entered. */
export const showEditListingError = (message: string) =>
  void showDialog(localized('screens.edit_listing.error_alert.title'), message)
