import { useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { localized } from 'app/i18n/localized'
import { TimeUtils } from 'app/i18n/timeUtils'
import { showDialog } from 'app/platform/views/dialog'
import { useRetryWithBackoff } from 'app/services/server/useRetryWithBackoff'
import { useDispatchOnUnmount } from 'app/services/state/useDispatchOnUnmount'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectCalendar } from './bookingsSelectors'
import { clearBookingDatesForTheMonth, getBookingsListForYearRequest } from './bookingsSlice'

/**
 * Loads the booked times of a space, for the calendar in which the user chooses a day. Months that fail to load are
 * retried automatically.
 */
export function useBookedDays(spaceId: string, listingId: string, selectedDay?: string | null) {
  const dispatch = useDispatch()
  const { months, isLoading, failedLoads, disabledMonthDays, bookedTimes } = useAppSelector(
    (state) => selectCalendar(state, spaceId),
  )
  const [year, month] = (selectedDay ?? '').split('-').map(Number)

  const loadYear = () => {
    const year = TimeUtils.getCurrentYear()
    dispatch(getBookingsListForYearRequest({ spaceId, listingId, year }))
  }
  const loadFirst = useEffectEvent(loadYear)
  useEffect(() => loadFirst(), [spaceId])
  useDispatchOnUnmount(clearBookingDatesForTheMonth({ spaceId }))
  useRetryWithBackoff(failedLoads > 0 && !isLoading, loadYear)

  return {
    /** The first load is pending. */
    isLoading: isLoading && failedLoads === 0,
    disabledMonthDays,
    bookedTimes,
    hasMonths: Object.keys(months).length > 0,
    /** Whether it is known which hours of the selected day are booked. */
    isDayLoaded: `${month}-${year}` in months,
    /** The props of a `LoadFailure`, if the first retry has failed, too. */
    failure: failedLoads > 1 ? { onRetry: loadYear, isRetrying: isLoading } : undefined,
  }
}

/**
 * Closes the sheet of the times and shows an error if those of the tapped day fail to load. Of two mounted calendars
 * only the focused one does so, and none shows an error from before it was mounted.
 */
export function useTimesFailure(hasFailed: boolean) {
  const { closeBottomSheet } = useBottomSheet()
  const isStillFocused = useIsStillFocused()
  const hadFailed = useRef(hasFailed)
  const showError = useEffectEvent(() => {
    if (!hasFailed || !isStillFocused()) return
    closeBottomSheet(BottomSheetNames.SelectBookingTime)
    void showDialog('', localized('common.exceptions.something_went_wrong'), [
      { text: localized('common.actions.alerts.ok'), style: 'cancel' },
    ])
  })
  useEffect(() => {
    if (hasFailed !== hadFailed.current) showError()
    hadFailed.current = hasFailed
  }, [hasFailed])
}
