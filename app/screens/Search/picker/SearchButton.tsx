/*
 * The button that starts a search from the two choices in the store. It checks the location first,
 * then the activity, and calls `navigateToSearchScreen` only if both are there. Otherwise the
 * guest stays on the screen and sees an alert.
 */
import { TrackUnknownActivityEntered } from 'app/analytics/searchEvents'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { selectLocationSelected } from 'app/records/search/searchSelectors'
import { selectActivitySelected } from 'app/screens/Search/derivedSearchSelectors'
import type { SavedLocation } from 'app/services/places/savedLocation'
import { useAppSelector } from 'app/session/useAppSelector'

type Props = { navigateToSearchScreen: (keyword: string, place: SavedLocation) => void }

/** Searches, or shows an alert that says which of the two choices is missing. */
export function SearchButton({ navigateToSearchScreen }: Props) {
  const activitySelected = useAppSelector(selectActivitySelected)
  const locationSelected = useAppSelector(selectLocationSelected)

  // The text depends on the activity alone. If both choices are missing, the guest is asked for
  // the activity first, and for the location on the next press.
  const showAlert = () =>
    void showDialog(
      localized('search_screen.alerts.before_we_can_search'),
      activitySelected
        ? localized('search_screen.alerts.select_list_location')
        : localized('search_screen.alerts.select_list_activity'),
    )

  const onSearchPress = () => {
    // The title is tested, not the object, because `LocationInput` clears the choice with `{}`,
    // which is truthy.
    if (!locationSelected.title) {
      showAlert()
    } else if (activitySelected) {
      navigateToSearchScreen(activitySelected, locationSelected)
    } else {
      TrackUnknownActivityEntered(activitySelected)
      showAlert()
    }
  }

  return (
    <PrimaryButton
      onPress={onSearchPress}
      testID={resolveTestID(testIDs.screens.typeLocation.searchButton)}
    >
      {localized('navigation.tab_bar.search')}
    </PrimaryButton>
  )
}
