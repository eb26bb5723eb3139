/*
 * Decides whether the board's form can be submitted and dispatches the request that fits.
 * `isCreate` selects both the condition and the action, so the two modes share only the checks of
 * the name.
 */
import { useDispatch } from 'react-redux'
import { TrackCreateBoardAttempt } from 'app/analytics/boardEvents'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { localized } from 'app/i18n/localized'
import {
  submitCreateBoardRequest,
  submitEditBoardRequest,
} from 'app/records/boards/boardFormActions'
import { getBoardNameError } from './boardFormRules'
import { useBoardForm } from './useBoardForm'

/** Submits the form. */
export function BoardFormButton({ isCreate = true }: { isCreate?: boolean }) {
  const dispatch = useDispatch()
  const { externalId, listingId, key, values, changes, namesake } = useBoardForm()
  // A new board needs an activity and a location that aren't blank: "Hiking" with a location of "
  // " keeps the button disabled. An existing board needs at least one change.
  const isComplete = isCreate
    ? Boolean(values.activity?.trim() && values.location?.trim())
    : Object.keys(changes).length > 0
  const isValid =
    isComplete && Boolean(values.name?.trim()) && !getBoardNameError(values.name) && !namesake

  // Creating sends all values along with the listing; editing sends just the changes.
  const submit = () => {
    dispatch(
      isCreate
        ? submitCreateBoardRequest({ key, listingId, values })
        : submitEditBoardRequest({ externalId, changes }),
    )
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
