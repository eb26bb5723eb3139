import { localized } from 'app/i18n/localized'
import { NotifyUser } from './NotifyUser'

/** Tells what went wrong wherever the person is by now, for work that outlives its screen. */
export const showErrorToast = (message = localized('common.exceptions.something_went_wrong')) =>
  NotifyUser(message, 'danger')
