import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { okButton } from 'app/platform/views/dialogButton'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { openURL } from 'app/services/links/openURL'
import { INACTIVE_ACCOUNT_EXCEPTION } from './signIn/signInRequest'

/** An error without a dialog: the user has cancelled, or the screen shows the error itself. */
export const SOCIAL_EXCEPTION = 'SOCIAL_SIGN_IN_UP_EXCEPTION'

/** Shows the user why a sign-in or a sign-up has failed. */
export function showError(message?: string) {
  if (!message || message === SOCIAL_EXCEPTION) return
  const title = localized('sign_up.auth.exceptions.general_exception')
  if (message !== INACTIVE_ACCOUNT_EXCEPTION) {
    void showDialog(title, message)
    return
  }
  void showDialog(title, localized('sign_up.auth.exceptions.inactive_account'), [
    okButton(),
    {
      text: localized('common.actions.alerts.contact_support'),
      onPress: () => void openURL(ExternalLinks.SupportPortalLink),
    },
  ])
}
