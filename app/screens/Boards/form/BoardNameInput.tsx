/*
 * Edits the board's name in the form and shows what is wrong with it. The text isn't held locally,
 * so the submit button and the search for a namesake work on the same value as this input.
 */
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { getBoardNameError } from './boardFormRules'
import { useBoardForm } from './useBoardForm'

const ids = testIDs.screens.boardForm
/**
 * The base of two keys: this one takes the first name as its argument, and the one with a suffix
 * is for users without a first name.
 */
const placeholder = 'screens.create_board.input.name.placeholder'

export function BoardNameInput() {
  const { externalId, values, updateValues, namesake } = useBoardForm()
  // For a new board, `DuplicatedNameError` offers the existing one instead.
  const isTaken = externalId && namesake
  // A taken name goes first; the general rules for names are checked only if that doesn't apply.
  const error = isTaken
    ? localized('screens.edit_board.input.name.error.duplicated_board_name')
    : getBoardNameError(values.name)
  // Undefined without a profile, which leads to the placeholder that needs no name.
  const firstName = useAppSelector(profilesMeSelector)?.first_name
  return (
    <Input
      value={values.name ?? ''}
      onChange={(name) => updateValues({ name })}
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
