/*
 * Lets the user pick the board's activity from a list that narrows while they type. The typed text
 * is only a filter in local state: the form changes when an entry of the list is tapped, which
 * also closes the screen. Leaving without a tap therefore keeps the earlier activity.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Input } from 'app/components/fields/Input'
import { useIsScrolled } from 'app/components/layout/useIsScrolled'
import { ActivitySelector } from 'app/components/selection/ActivitySelector'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { SearchIcon } from 'app/icons/namedIcons'
import { selectSearchFilteredActivities } from 'app/screens/Search/derivedSearchSelectors'
import { selectActivityTranslator, selectAllSearchActivitiesList } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { BoardPickerScreen } from './BoardPickerScreen'
import { useBoardForm } from './useBoardForm'

export function AddActivityScreen() {
  const navigation = useNavigation()
  const { values, updateValues } = useBoardForm()
  // The form holds the activity's title as the list hands it over; this is the translated name,
  // for display and comparison.
  const activity = useAppSelector(selectActivityTranslator)(values.activity)
  const [text, setText] = useState(activity)
  const all = useAppSelector(selectAllSearchActivitiesList)
  // If nothing matches, the full list is shown again instead of an empty one. The input reports an
  // error then, unless the text is empty or still equals the current activity's name. Typing "xyz"
  // without a match gives the error and all activities; clearing the field gives no error.
  const found = useAppSelector((state) => selectSearchFilteredActivities(state, text, activity))
  const { isScrolled, scrollProps } = useIsScrolled(16)

  const choose = ({ title }: { title: string }) => {
    updateValues({ activity: title })
    navigation.goBack()
  }
  return (
    <BoardPickerScreen
      title={localized('screens.add_activity.title')}
      isScrolled={isScrolled}
      field={
        <Input
          value={text}
          onChange={setText}
          placeholder={localized('type_location.field.enter_your_activity')}
          hasError={Boolean(text) && text !== activity && !found.length}
          errorMessage={localized('screens.booking_details.select_activity.input.error')}
          LeftIcon={SearchIcon}
          autoCorrect={false}
          autoFocus
          selectTextOnFocus
          testID={resolveTestID(testIDs.screens.addActivity.enterActivityInput)}
        />
      }
    >
      <ActivitySelector
        activities={found.length ? found : all}
        onSelect={choose}
        onScroll={scrollProps.onScroll}
        contentContainerStyle={styles.list}
      />
    </BoardPickerScreen>
  )
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16 } })
