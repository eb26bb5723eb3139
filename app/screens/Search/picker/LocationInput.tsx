/*
 * Text field for the location, with its text and the chosen place kept in the Redux store. It asks
 * for a prefill when it mounts, and each change of the text requests places, which `SelectionList`
 * offers while this field has the focus.
 */
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { LocationIcon } from 'app/icons/namedIcons'
import { choiceKeys } from 'app/platform/views/choiceKeys'
import { selectLocationInput } from 'app/records/search/searchSelectors'
import {
  prefillLocationInput,
  setFocusedInput,
  setLocationInput,
  setLocationSelected,
} from 'app/records/search/searchSlice'
import { getPlaces } from 'app/screens/Search/placesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { FOCUSED_INPUTS } from './focusedInputs'

export function LocationInput() {
  const dispatch = useDispatch()
  const locationInput = useAppSelector(selectLocationInput)
  // One token for the lookups of one visit, as Google Places expects. `getPlacesWorker` doesn't send it.
  const [sessionToken] = useState(() => String(Date.now()))

  useEffect(() => {
    dispatch(prefillLocationInput())
  }, [dispatch])

  // Runs for any change of the stored text, so a prefill or a pressed suggestion starts a lookup
  // too, not just typing. It also runs once on mount.
  useEffect(() => {
    dispatch(getPlaces({ locationValue: locationInput, sessionToken }))
  }, [locationInput, sessionToken, dispatch])

  // An empty object stands for no choice: `SearchButton` and `SelectionList` test its title.
  // Without this, they would search the earlier place under a new text.
  const handleChange = (text: string) => {
    dispatch(setLocationInput(text))
    dispatch(setLocationSelected({}))
  }

  return (
    <Input
      value={locationInput}
      onChange={handleChange}
      placeholder={localized('type_location.field.enter_your_location')}
      autoCorrect={false}
      selectTextOnFocus
      {...choiceKeys}
      LeftIcon={LocationIcon}
      onFocus={() => dispatch(setFocusedInput(FOCUSED_INPUTS.LOCATION))}
      testID={resolveTestID(testIDs.screens.typeLocation.yourLocationInput)}
    />
  )
}
