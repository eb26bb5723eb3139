/*
 * Submits the invitation form of the route's board. The shared values come from `useInviteForm`,
 * and the validations decide whether the button can be pressed. A press first turns the text left
 * in the field into entries, then checks the whole list and dispatches it.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { localized } from 'app/i18n/localized'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import { submitInviteRequest } from 'app/screens/Boards/submitInviteRequest'
import { getEmailsError, useAddCollaboratorsValidations } from './useAddCollaboratorsValidations'
import { useInviteForm } from './useInviteForm'

/** Sends the invitations. */
export function AddCollaboratorsSaveButton() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<BoardsParams, 'AddCollaboratorsScreen'>>()
  const { values, enter } = useInviteForm(params.externalId)
  const { isInviteFormValid } = useAddCollaboratorsValidations(params.externalId)
  const submit = () => {
    // On phones, the field keeps the focus, and its text isn't entered yet.
    const entered = enter(values.typed)
    // The check is repeated because the button's state was computed before the typed text became
    // an entry. With 25 valid entries and another address typed, the button is enabled, but
    // `enter` returns 26 and nothing is sent.
    if (getEmailsError(entered)) return
    const emails = entered.map(({ value }) => value)
    dispatch(submitInviteRequest({ ...params, emails, message: values.message.trim() }))
  }
  return (
    <SaveAddButton
      isAddLabel
      addLabel={localized('screens.add_collaborators.submit_button.send')}
      disabled={!isInviteFormValid}
      onPress={submit}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(!isInviteFormValid)}
    />
  )
}
