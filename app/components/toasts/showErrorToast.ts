import { localized } from 'app/i18n/localized'
import { NotifyUser } from './NotifyUser'

/** Shows an error, whatever screen the user is on by now: for work that outlives its screen. */
export const showErrorToast = (message = localized('common.exceptions.something_went_wrong')) =>
  NotifyUser(message, 'danger')
