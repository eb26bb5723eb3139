import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { profileApi } from 'app/services/profile/profileApi'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The screen is closed by now, so a toast shows an error: the user must know that the account still exists. */
export function* deleteAccountWorker() {
  try {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    yield* call(profileApi.deleteAccountApi, { ssoId })
    yield* put(logoutRequest())
  } catch (error) {
    reportFailure('requestAccountDeletion', error)
    NotifyUser(localized('common.exceptions.something_went_wrong'), 'danger', 5000)
  }
}
