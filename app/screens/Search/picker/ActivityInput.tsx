/*
 * Text field for the activity, with both its text and the chosen activity kept in the Redux store.
 * The filter's keyword fills both when the field mounts, and `SelectionList` fills both when a
 * suggestion is pressed.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { SearchIcon } from 'app/icons/namedIcons'
import { choiceKeys } from 'app/platform/views/choiceKeys'
import { selectActivityInput, selectFilterKeyword } from 'app/records/search/searchSelectors'
import {
  setActivityInput,
  setActivitySelected,
  setFocusedInput,
} from 'app/records/search/searchSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { FOCUSED_INPUTS } from './focusedInputs'

export function ActivityInput() {
  const dispatch = useDispatch()
  const keyword = useAppSelector(selectFilterKeyword)
  const activityInput = useAppSelector(selectActivityInput)

  // Depends on the keyword, not on the text, so typing doesn't trigger it. A new keyword in the
  // filter overwrites whatever was typed.
  useEffect(() => {
    dispatch(setActivityInput(keyword))
    dispatch(setActivitySelected(keyword))
  }, [keyword, dispatch])

  // Edited text no longer stands for the activity chosen before, so that choice is cleared.
  const handleChange = (text: string) => {
    dispatch(setActivityInput(text))
    dispatch(setActivitySelected(''))
  }

  return (
    <Input
      value={activityInput}
      onChange={handleChange}
      placeholder={localized('type_location.field.enter_your_activity')}
      autoCorrect={false}
      selectTextOnFocus
      {...choiceKeys}
      LeftIcon={SearchIcon}
      onFocus={() => dispatch(setFocusedInput(FOCUSED_INPUTS.ACTIVITY))}
      testID={resolveTestID(testIDs.screens.typeLocation.enterActivityInput)}
    />
  )
}
