/*
 * Offers the deletion of the account behind two dialogs in a row. Confirming the first opens the
 * second, and only confirming that one dispatches the request and leaves the screen. The request
 * itself runs outside this component, so its outcome has to be shown elsewhere.
 */
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { GoBack } from 'app/navigation/navigationService'
import { showDialog } from 'app/platform/views/dialog'
import { requestAccountDeletion } from 'app/session/profilesSlice'
import { HelpSection } from './HelpSection'

/**
 * The cancel button has no handler, so cancelling either dialog ends the chain with nothing
 * dispatched.
 */
const confirm = (messageKey: TextKey, onConfirm: () => void) =>
  showDialog(localized('account.help_page.delete_alert.title'), localized(messageKey), [
    { text: localized('common.actions.alerts.cancel'), style: 'cancel' },
    {
      text: localized('account.help_page.delete_alert.button'),
      style: 'destructive',
      onPress: onConfirm,
    },
  ])

/** Requests the deletion of the account, after two confirmations. */
export function DeleteAccount() {
  const dispatch = useDispatch()
  const changeReferrerSource = useTapSource()

  function requestDeletion() {
    changeReferrerSource(referrerSources.AccountHelpDeletion)
    dispatch(requestAccountDeletion())
    // Leaves at once, without waiting for the server's answer.
    GoBack()
  }

  const askAgain = () =>
    void confirm('account.help_page.delete_alert.confirmation_2', requestDeletion)

  return (
    <HelpSection heading="account.help_page.delete.section_header">
      <LinkButton
        onPress={() => void confirm('account.help_page.delete_alert.confirmation_1', askAgain)}
      >
        {localized('account.help_page.delete.button')}
      </LinkButton>
    </HelpSection>
  )
}
