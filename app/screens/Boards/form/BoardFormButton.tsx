import { useDispatch } from 'react-redux'
import { TrackCreateBoardAttempt } from 'app/analytics/boardEvents'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { localized } from 'app/i18n/localized'
import {
  selectIsCreateBoardFormValid,
  selectIsEditBoardFormValid,
} from 'app/screens/Boards/boardFormSelectors'
import { submitCreateBoardRequest, submitEditBoardRequest } from 'app/records/boards/boardFormSlice'
import { useBoardForm, useFormBoardId } from './useBoardForm'

/** Sends the form. */
export function BoardFormButton({ isCreate = true }: { isCreate?: boolean }) {
  const dispatch = useDispatch()
  const externalId = useFormBoardId()
  const isValid = useBoardForm(isCreate ? selectIsCreateBoardFormValid : selectIsEditBoardFormValid)
  const submit = () => {
    dispatch((isCreate ? submitCreateBoardRequest : submitEditBoardRequest)({ externalId }))
    TrackCreateBoardAttempt(isCreate)
  }
  return (
    <SaveAddButton
      isAddLabel={isCreate}
      addLabel={localized('screens.create_board.navigation_header.create_button')}
      disabled={!isValid}
      onPress={submit}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(!isValid)}
    />
  )
}
