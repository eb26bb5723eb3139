/*
 * Lets the user pick the board's location from suggestions that follow the typed text. Typing
 * updates local state at once and, after a pause, dispatches a lookup whose predictions come back
 * through the store into the list. The form itself changes only when an entry is tapped, so typed
 * text alone is never saved as the location.
 */
import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { CURRENT_METRO } from 'app/basics/constants'
import { Input } from 'app/components/fields/Input'
import { useIsScrolled } from 'app/components/layout/useIsScrolled'
import { LocationSelector } from 'app/components/selection/LocationSelector'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { LocationIcon } from 'app/icons/namedIcons'
import { selectPlacesPredictionsFormatted } from 'app/screens/Search/placesSelectors'
import { getPlaces } from 'app/screens/Search/placesSlice'
import { selectSortedDefaultLocations } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { BoardPickerScreen } from './BoardPickerScreen'
import { useBoardForm } from './useBoardForm'

/** Debounces the search for places, in milliseconds. */
const DEBOUNCE_TIME = 500

export function AddLocationScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const form = useBoardForm()
  const [text, setText] = useState(form.values.location ?? '')
  // One token for the lookups of one visit, as the map service expects. `getPlacesWorker` doesn't send it.
  const [sessionToken] = useState(() => String(Date.now()))
  // The pending timer lives in a ref, because it must survive renders and needs none when it
  // changes.
  const lookup = useRef<ReturnType<typeof setTimeout>>(undefined)
  const locations = useAppSelector(selectPlacesPredictionsFormatted)
  // The first of the sorted default locations, or undefined if there are none.
  const [nearest] = useAppSelector(selectSortedDefaultLocations)
  const { isScrolled, scrollProps } = useIsScrolled(16)

  const changeText = (locationValue: string) => {
    setText(locationValue)
    // Each change cancels the lookup that still waits. With changes at 0, 200 and 400 ms, only the
    // last text is looked up, at about 900 ms.
    clearTimeout(lookup.current)
    lookup.current = setTimeout(
      () => dispatch(getPlaces({ locationValue, sessionToken })),
      DEBOUNCE_TIME,
    )
  }
  const choose = ({ title }: { title: string }) => {
    // The entry for the current metro is not a place name itself, so the title of the first
    // default location is stored in its stead.
    const location = title === CURRENT_METRO ? nearest?.title : title
    // If there is no default location to stand in, the form keeps its earlier location, and the
    // screen closes all the same.
    if (location) form.updateValues({ location })
    navigation.goBack()
  }
  return (
    <BoardPickerScreen
      title={localized('screens.add_location.title')}
      isScrolled={isScrolled}
      field={
        <Input
          value={text}
          onChange={changeText}
          placeholder={localized('type_location.field.enter_your_location')}
          LeftIcon={LocationIcon}
          autoCorrect={false}
          autoFocus
          selectTextOnFocus
          testID={resolveTestID(testIDs.screens.addLocation.enterLocationInput)}
        />
      }
    >
      <LocationSelector
        locations={locations}
        onSelect={choose}
        onScroll={scrollProps.onScroll}
        contentContainerStyle={styles.list}
      />
    </BoardPickerScreen>
  )
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16 } })
