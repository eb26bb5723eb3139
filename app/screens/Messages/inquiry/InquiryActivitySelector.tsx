/*
 * Offers a searchable list of activities and stores the chosen title in the listing's inquiry. The
 * typed text lives in local state and filters the list through a selector; the store changes only
 * when an item is pressed, after which the message screen is opened.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { ActivitySearch } from 'app/components/selection/ActivitySearch'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { updateActivity, selectInquiry } from 'app/records/bookingInProgress/inquirySlice'
import { useNewBooking } from 'app/records/bookingInProgress/useNewBooking'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import {
  selectAllBookingActivitiesList,
  selectBookingFilteredActivities,
} from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** Lets the guest choose an activity. Only an item of the list is saved, not the typed text. */
export function InquiryActivitySelector() {
  const dispatch = useDispatch()
  const { listingId } = useRoute<RouteProp<MessagesParams, 'InquiryActivitySelector'>>().params
  useNewBooking(listingId)
  const { activity } = useAppSelector((state) => selectInquiry(state, listingId))
  // The saved activity is just the starting value: later changes in the store do not overwrite
  // what the guest is typing.
  const [text, setText] = useState(activity)
  const all = useAppSelector(selectAllBookingActivitiesList)
  const found = useAppSelector((state) => selectBookingFilteredActivities(state, text, activity))

  // Saves before navigating, so the message screen finds the new title in the store.
  function choose({ title }: { title: string }) {
    dispatch(updateActivity({ listingId, activity: title }))
    // Not `GoBack`: the guest may have come here from the calendar.
    Navigate('MessageHostScreen', { listingId })
  }
  const placeholder = localized('type_location.field.enter_your_activity')
  // Without a match the full list is offered instead of an empty one. If "Meeting" is saved and
  // "xyz" finds nothing, the error appears above that list; an empty field, or text equal to the
  // saved activity, shows no error.
  return (
    <ActivitySearch
      value={text}
      onChange={setText}
      placeholder={placeholder}
      aria-label={placeholder}
      hasError={Boolean(text) && text !== activity && !found.length}
      errorMessage={localized('screens.booking_details.select_activity.input.error')}
      testID={resolveTestID(testIDs.screens.typeLocation.enterActivityInput)}
      activities={found.length ? found : all}
      onSelect={choose}
    />
  )
}
