/*
 * Lets the guest type an activity or pick one from a list, and keeps the result as the planning of
 * one listing's booking. The typed text is local state that starts from the stored planning; the
 * suggestions, the error and the selected row are derived from it on each render. Nothing is
 * dispatched while the guest types. The store is updated when navigation removes the screen, so
 * the header button needs no access to the text.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import { comparable, findSameName } from 'app/basics/findByName'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { ActivitySearch } from 'app/components/selection/ActivitySearch'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { updatePlanning } from 'app/records/bookingInProgress/bookingDetailsSlice'
import { selectPlanning } from 'app/records/bookingInProgress/newBookingSelectors'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import {
  selectAllBookingActivitiesList,
  selectBookingFilteredActivities,
} from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const ids = testIDs.screens.bookingDetails

/** Selects the activity of a booking. The text of the field is saved when the screen closes. */
export function SelectActivityScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { listingId } = useRoute<RouteProp<NewBookingParams, 'SelectActivityScreen'>>().params
  const planning = useAppSelector((state) => selectPlanning(state, listingId))
  const [text, setText] = useState(planning)
  const all = useAppSelector(selectAllBookingActivitiesList)
  // An empty result isn't shown as such: the list then falls back to all activities.
  const suggested = useAppSelector((state) =>
    selectBookingFilteredActivities(state, text, planning),
  )
  const typed = comparable(text)
  // A prefix is enough here, so the error stays away while a known title is still being typed:
  // "fet" is fine for "Fête", "concert" is not. The error doesn't stop the text from being saved.
  const isKnown = all.some(({ title }) => comparable(title).startsWith(typed))
  // A match on the whole name takes the spelling of the list, so "fete " becomes "Fête". Other
  // text is kept as typed, without the spaces around it.
  const activity = findSameName(all, text, ({ title }) => title)?.title ?? text.trim()

  // An effect event reads the activity of the latest render. A plain closure in the effect below
  // would save the text from when the listener was added.
  const save = useEffectEvent(() => dispatch(updatePlanning({ listingId, planning: activity })))
  // addListener returns its unsubscribe function, which the effect hands to React as its cleanup.
  useEffect(() => navigation.addListener('beforeRemove', () => save()), [navigation])

  const title = localized('screens.booking_details.label.what_are_you_planning')
  return (
    <ActivitySearch
      value={text}
      onChange={setText}
      title={title}
      aria-label={title}
      placeholder={localized('screens.select_activity_v2.input.placeholder')}
      autoFocus
      hasError={!isKnown}
      errorMessage={localized('screens.booking_details.select_activity.input.error')}
      testID={resolveTestID(ids.whatAreYouPlanningInput)}
      activities={suggested.length ? suggested : all}
      selectedValue={activity}
      onSelect={({ title: picked }) => setText(picked)}
    />
  )
}

/** The button in the header. It only goes back, which saves the activity. */
export const SaveActivityButton = () => <SaveAddButton onPress={useNavigation().goBack} />
