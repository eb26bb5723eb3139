import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { selectBoardName } from 'app/screens/Boards/boardFormSelectors'
import { changeBoardName } from 'app/records/boards/boardFormSlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { useBoardForm, useFormBoardId } from './useBoardForm'

const ids = testIDs.screens.boardForm
const placeholder = 'screens.create_board.input.name.placeholder'

export function BoardNameInput() {
  const dispatch = useDispatch()
  const externalId = useFormBoardId()
  const { value, error } = useBoardForm(selectBoardName)
  const firstName = useAppSelector(profilesMeSelector)?.first_name
  return (
    <Input
      value={value}
      onChange={(name) => dispatch(changeBoardName({ externalId, value: name }))}
      title={localized('screens.create_board.input.name.title')}
      placeholder={
        firstName
          ? localizedWithArgs(placeholder, firstName)
          : localized(`${placeholder}.empty_first_name`)
      }
      hasError={Boolean(error)}
      errorMessage={error}
      errorMessageTestID={resolveTestID(ids.nameInputError)}
      testID={resolveTestID(ids.nameInput)}
    />
  )
}
