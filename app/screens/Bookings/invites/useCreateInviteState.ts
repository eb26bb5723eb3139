/*
 * Combines the booking, the form's values and the user's locale into what the invitation form
 * displays, along with the callbacks that change and submit it. Chosen and saved event times are
 * merged, and one event time is worked out for each booked period; the displayed text, the
 * picker's selection and the request all use that result. Edits go to the form's values, and only
 * `onUpdateInvite` dispatches the request.
 */
import { useDispatch } from 'react-redux'
import { formatTimeUseCountry } from 'app/i18n/dates'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { availablePickerValuesWithinRange, findTime } from 'app/i18n/pickerTimes'
import { TimeUtils } from 'app/i18n/timeUtils'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useErrorDialog } from 'app/navigation/useErrorDialog'
import { formatBookingState } from 'app/records/bookings/bookingTexts'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { useBooking } from 'app/records/bookings/useBooking'
import { getEventTimes, isWithinBooking } from 'app/screens/Bookings/publicBooking'
import { updateRsvpInviteRequest } from 'app/screens/Bookings/rsvpSlice'
import { useForm } from 'app/services/forms/useForm'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { getInviteSchedule, type InvitationValues } from './inviteTimes'

const texts = 'screens.create_invite.step_1'

/** The state of the invitation form: the user's input, else the saved values, else the default ones. */
export function useCreateInviteState(bookingId: string) {
  const dispatch = useDispatch()
  const locale = useUserLocale()
  const { booking, isLoading, hasFailed, load } = useBooking(bookingId, { refetchOnOpen: true })
  const firstName = useAppSelector(profilesMeSelector)?.first_name ?? ''
  const details = booking?.details
  const { guest_title, guest_notes, guest_schedule } = details?.public_fields ?? {}
  // A title that isn't a string counts as not saved, and an empty one gives way to the default
  // name below.
  const savedName = typeof guest_title === 'string' ? guest_title : ''
  const defaultName = localizedWithArgs(`${texts}.event_title_input.default_value`, firstName)
  // `picks` starts empty, because saved times are read from `guest_schedule` and not copied into
  // the form.
  const stored: InvitationValues = {
    eventName: savedName || defaultName,
    eventDescription: guest_notes || localized(`${texts}.personal_note.default_value`),
    picks: [],
  }
  const showErrorDialog = useErrorDialog()
  // The key contains the booking's id, which keeps the input for different bookings apart.
  const form = useForm(`invitation/${bookingId}`, stored, {
    onSubmitError: (reason) =>
      showErrorDialog('', reason, [
        { text: localized('common.actions.alerts.ok'), style: 'cancel' },
      ]),
  })
  const { eventName, eventDescription, picks } = form.values

  // The user's picks stand before the saved times, so a newer choice for a period is met first.
  const events = [...picks, ...(guest_schedule ?? [])]
  // `booked` sets the limits of the wheels, the event times the selection within them. For a
  // booking from 10 to 18 with an event from 12 to 14, the slots cover 10 to 18, with 12 and 14
  // selected.
  const days = (details?.schedule ?? []).map((period) => {
    const booked = TimeUtils.scheduleToReviewDates(period)
    const { startTime, endTime } = TimeUtils.scheduleToReviewDates(getEventTimes(events, period))
    const values = availablePickerValuesWithinRange(booked.startTime, booked.endTime, locale)
    // Built from the booked start rather than the event's, so the id stays the same when the event
    // is moved, and two periods on one day remain distinct.
    return {
      id: `${booked.date} ${booked.startTime}`,
      period,
      date: booked.date,
      startTime,
      endTime,
      pickerValues: {
        ...values,
        selectedStartIndex:
          findTime(values.startTimes, startTime)?.time_index ?? values.selectedStartIndex,
        selectedEndIndex: findTime(values.endTimes, endTime)?.time_index ?? values.selectedEndIndex,
      },
    }
  })

  // Without details `isLoading` is true even after a failure, so check `hasFailed` first.
  return {
    isLoading: !details || isLoading,
    /** The booking has failed to load, and no earlier response is there. */
    hasFailed: !details && hasFailed,
    load,
    /** Why there is nothing to invite to; empty if the event takes place. */
    calledOff: booking && getCalledOffText(details?.obj_state) ? formatBookingState(booking) : '',
    coverImageId: details?.listing?.cover_img_id,
    eventName,
    setEventName: (name: string) => form.updateValues({ eventName: name }),
    eventDescription,
    setEventDescription: (note: string) => form.updateValues({ eventDescription: note }),
    isSaving: form.isSubmitting,
    isSaved: form.isSaved,
    datesAndPickerValues: days.map(({ id, date, startTime, endTime, pickerValues }) => ({
      id,
      date: localizeCommonDateString(date, locale),
      time: [startTime, endTime].map((time) => formatTimeUseCountry(locale, time)).join(' - '),
      pickerValues,
    })),
    // Turns the picker's indexes back into times, using the slots of the day it was opened for.
    onSaveNewTimes(start: number, end: number, dayId: string) {
      const day = days.find(({ id }) => id === dayId)
      const startTime = day?.pickerValues.startTimes.find((slot) => slot.time_index === start)?.time
      const endTime = day?.pickerValues.endTimes.find((slot) => slot.time_index === end)?.time
      // An unknown day or index leaves the form unchanged.
      if (!startTime || !endTime) return
      // Drops an earlier pick for the same booked period, so repeated changes don't pile up, and
      // keeps those for other periods.
      const others = picks.filter((pick) => !isWithinBooking(pick, day.period))
      const newPicks = getInviteSchedule([{ date: day.date, startTime, endTime }])
      // The new pick goes to the front, as `InvitationValues` requires.
      form.updateValues({ picks: [...newPicks, ...others] })
    },
    onUpdateInvite() {
      // A name of nothing but spaces stops the update without a message.
      if (!eventName.trim()) return
      // The schedule covers every booked period, not just the changed ones: with three days and
      // one pick, three entries are sent, two of them with the times already displayed.
      const requestPayload = {
        guest_title: eventName,
        guest_notes: eventDescription,
        guest_schedule: getInviteSchedule(
          days.map(({ date, startTime, endTime }) => ({ date, startTime, endTime })),
        ),
      }
      dispatch(updateRsvpInviteRequest({ bookingId, requestPayload }))
    },
  }
}
