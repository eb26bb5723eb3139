/*
 * Lays out the two inputs, the list of suggestions and the search button, and owns the one
 * function that turns a finished choice into a search. The list and the button both receive it, so
 * a search starts the same way from either. The function records the place, dispatches the two
 * filter requests and then opens the results.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { CHOICES } from 'app/platform/views/choiceKeys'
import {
  choosePlace,
  getAllFiltersRequest,
  postFiltersRequest,
  setFocusedInput,
} from 'app/records/search/searchSlice'
import { useSearch } from 'app/screens/Search/useSearch'
import type { SavedLocation } from 'app/services/places/savedLocation'
import { ActivityInput } from './ActivityInput'
import { LocationInput } from './LocationInput'
import { SearchButton } from './SearchButton'
import { SelectionList } from './SelectionList'

/** Asks what the guest is planning and where. */
export function TypeLocationContainer() {
  const dispatch = useDispatch()
  const search = useSearch()
  // Reset on unmount: the next visit begins with the default activities, whichever field had the focus.
  useEffect(() => () => void dispatch(setFocusedInput('')), [dispatch])

  // Expects a complete choice: it checks neither the keyword nor the place.
  const navigateToSearchScreen = (keyword: string, place: SavedLocation) => {
    // Keeps the whole place, including its `placeId`; the filter below gets only the title.
    dispatch(choosePlace(place))
    dispatch(getAllFiltersRequest())
    // `mapViewport` is null so that the map area of an earlier search doesn't restrict the new
    // place.
    dispatch(postFiltersRequest({ keyword, location: place.title, mapViewport: null }))
    search.navigateToSearchScreen({ from: ScreenKeys.TypeLocation })
  }

  return (
    <ScreenContainer edges={[]}>
      <KeyboardAvoidingContainer>
        <View style={styles.column}>
          <ActivityInput />
          <LocationInput />
          <View id={CHOICES} style={styles.choices}>
            <SelectionList navigateToSearchScreen={navigateToSearchScreen} />
          </View>
        </View>
        <ScreenFooter>
          <SearchButton navigateToSearchScreen={navigateToSearchScreen} />
        </ScreenFooter>
      </KeyboardAvoidingContainer>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 12, paddingHorizontal: 16, paddingTop: 16 },
  choices: { flex: 1 },
})
