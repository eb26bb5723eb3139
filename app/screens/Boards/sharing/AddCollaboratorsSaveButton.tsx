import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { localized } from 'app/i18n/localized'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import { submitInviteRequest } from 'app/screens/Boards/inviteSlice'
import { useAddCollaboratorsValidations } from './useAddCollaboratorsValidations'

/** Sends the invitations. */
export function AddCollaboratorsSaveButton() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<BoardsParams, 'AddCollaboratorsScreen'>>()
  const { isInviteFormValid } = useAddCollaboratorsValidations(params.externalId)
  return (
    <SaveAddButton
      isAddLabel
      addLabel={localized('screens.add_collaborators.submit_button.send')}
      disabled={!isInviteFormValid}
      onPress={() => dispatch(submitInviteRequest(params))}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(!isInviteFormValid)}
    />
  )
}
