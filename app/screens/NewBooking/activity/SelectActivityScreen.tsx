import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { Input } from 'app/components/fields/Input'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ActivitySelector } from 'app/components/selection/ActivitySelector'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { SearchIcon } from 'app/icons/namedIcons'
import { updatePlanning } from 'app/screens/NewBooking/bookingDetailsSlice'
import { selectPlanning } from 'app/screens/NewBooking/newBookingSelectors'
import {
  selectAllBookingActivitiesList,
  selectBookingFilteredActivities,
} from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const ids = testIDs.screens.bookingDetails

/** Names the activity of a booking. Whatever the field holds on leaving is kept. */
export function SelectActivityScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const planning = useAppSelector(selectPlanning)
  const [text, setText] = useState(planning)
  const all = useAppSelector(selectAllBookingActivitiesList)
  const suggested = useAppSelector((state) =>
    selectBookingFilteredActivities(state, text, planning),
  )
  const typed = text.toLowerCase()
  const isKnown = all.some(({ title }) => title.toLowerCase().startsWith(typed))

  const store = useEffectEvent(() => {
    const listed = all.find(({ title }) => title.toLowerCase() === typed)
    dispatch(updatePlanning(listed?.title ?? text))
  })
  useEffect(() => navigation.addListener('beforeRemove', () => store()), [navigation])

  const title = localized('screens.booking_details.label.what_are_you_planning')
  return (
    <ScreenContainer edges={['bottom']}>
      <View style={styles.field}>
        <Input
          value={text}
          onChange={setText}
          title={title}
          aria-label={title}
          placeholder={localized('screens.select_activity_v2.input.placeholder')}
          LeftIcon={SearchIcon}
          autoFocus
          autoCorrect={false}
          selectTextOnFocus
          hasError={!isKnown}
          errorMessage={localized('screens.booking_details.select_activity.input.error')}
          testID={resolveTestID(ids.whatAreYouPlanningInput)}
        />
      </View>
      <ActivitySelector
        activities={suggested.length ? suggested : all}
        selectedValue={text}
        onSelect={(activity) => setText(activity.title)}
        contentContainerStyle={styles.list}
      />
    </ScreenContainer>
  )
}

/** In the header; leaving stores the activity. */
export const SaveActivityButton = () => <SaveAddButton onPress={useNavigation().goBack} />

const styles = StyleSheet.create({
  field: { padding: 16 },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
})
