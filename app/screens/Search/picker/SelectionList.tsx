/*
 * Shows the list that fits the focused field and turns a pressed row into a choice. A press writes
 * both the field's text and the choice to the store and closes the keyboard. It then navigates if
 * the other choice was already made, so the guest can start with either field.
 */
import { Keyboard, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { CURRENT_METRO } from 'app/basics/constants'
import { ActivitySelector } from 'app/components/selection/ActivitySelector'
import { LocationSelector } from 'app/components/selection/LocationSelector'
import { selectFocusedInput, selectLocationSelected } from 'app/records/search/searchSelectors'
import {
  setActivityInput,
  setActivitySelected,
  setFocusedInput,
  setLocationInput,
  setLocationSelected,
} from 'app/records/search/searchSlice'
import { DefaultActivitySelector } from 'app/screens/Search/DefaultActivitySelector'
import {
  selectActivitySelected,
  selectTypedInputActivityResults,
} from 'app/screens/Search/derivedSearchSelectors'
import { selectPlacesPredictionsFormatted } from 'app/screens/Search/placesSelectors'
import type { SavedLocation } from 'app/services/places/savedLocation'
import { selectClosestLocationToCurrent } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { FOCUSED_INPUTS } from './focusedInputs'

type Props = { navigateToSearchScreen: (keyword: string, place: SavedLocation) => void }

/** Suggestions for the focused field. The second of the two choices starts the search. */
export function SelectionList({ navigateToSearchScreen }: Props) {
  const dispatch = useDispatch()
  const focusedInput = useAppSelector(selectFocusedInput)
  const places = useAppSelector(selectPlacesPredictionsFormatted)
  const activities = useAppSelector(selectTypedInputActivityResults)
  const nearestMetro = useAppSelector(selectClosestLocationToCurrent)
  const activitySelected = useAppSelector(selectActivitySelected)
  const locationSelected = useAppSelector(selectLocationSelected)

  // The two inputs set the focused field but don't clear it on blur, so it is reset here. The
  // empty value matches neither field.
  const blurInputs = () => {
    Keyboard.dismiss()
    dispatch(setFocusedInput(''))
  }

  const onActivityPress = (activity: string | { title: string }) => {
    const title = typeof activity === 'string' ? activity : activity.title
    dispatch(setActivityInput(title))
    dispatch(setActivitySelected(title))
    blurInputs()
    // `title` is passed on directly, because `activitySelected` still has the value from this
    // render, before the dispatch above.
    if (locationSelected.title) navigateToSearchScreen(title, locationSelected)
  }

  const onLocationPress = (row: SavedLocation) => {
    // The row for the current metro is replaced by the nearest known metro, so that its title and
    // place reach the field and the search. If none is known, the row is used as it is.
    const place = row.title === CURRENT_METRO && nearestMetro ? { ...nearestMetro } : row
    dispatch(setLocationInput(place.title ?? ''))
    dispatch(setLocationSelected(place))
    blurInputs()
    if (activitySelected) navigateToSearchScreen(activitySelected, place)
  }

  if (focusedInput === FOCUSED_INPUTS.LOCATION) {
    return (
      <LocationSelector
        locations={places}
        onSelect={({ title, placeId, city }) =>
          onLocationPress({ title, placeId, city: city ?? undefined })
        }
        contentContainerStyle={styles.list}
      />
    )
  }
  // Without a match for the typed text this is skipped, so the guest sees the default activities
  // instead of an empty list.
  if (focusedInput === FOCUSED_INPUTS.ACTIVITY && activities.length) {
    return (
      <ActivitySelector
        activities={activities}
        onSelect={onActivityPress}
        contentContainerStyle={styles.list}
      />
    )
  }
  // Also shown while no field is focused, so a guest who picked a location first can go on to an
  // activity.
  return <DefaultActivitySelector onSelect={onActivityPress} contentContainerStyle={styles.list} />
}

const styles = StyleSheet.create({ list: { paddingBottom: 24 } })
