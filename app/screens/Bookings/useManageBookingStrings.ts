import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localizedCount } from 'app/i18n/localizedCount'
import { isReviewTransactProblem } from 'app/i18n/serverValues'
import { selectOutstandingBalance } from 'app/screens/ManageBooking/manageBookingSelectors'
import { getOutstandingBalance } from 'app/screens/ManageBooking/manageBookingSlice'
import { LOADING } from 'app/services/values/constants'
import { selectTransactProblem } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector } from 'app/session/userSelectors'
import {
  selectActiveBooking,
  selectGetActiveBookingStatus,
  selectHasBookingFailed,
} from 'app/records/bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { BookingIdentifiers, BookingStatus } from 'app/records/bookings/bookingStates'
import { bookingTexts, mustUseWeb } from './bookingTexts'

/** Hours, as the server writes the unit of the time that is left. */
export const HOUR_UNIT = 'h'

/** What the state of a booking means to the user. With an id it loads that booking, and tells of no other. */
export function useManageBookingStrings(bookingId?: string) {
  const dispatch = useDispatch()
  const activeBooking = useAppSelector(selectActiveBooking)
  const status = useAppSelector(selectGetActiveBookingStatus)
  const hasFailed = useAppSelector((state) => selectHasBookingFailed(state, bookingId ?? ''))
  const balance = useAppSelector(selectOutstandingBalance)
  const transactProblem = useAppSelector(selectTransactProblem)
  const locale = useAppSelector(preferredLangSelector)

  useEffect(() => {
    if (!bookingId) return
    dispatch(getActiveBookingRequest({ bookingId }))
    dispatch(getOutstandingBalance(bookingId))
  }, [dispatch, bookingId])

  const isOther = Boolean(bookingId) && activeBooking?.details?.booking_id !== bookingId
  const details = (isOther ? undefined : activeBooking?.details) ?? {}
  const {
    obj_state: state = '',
    is_instant_booking: isInstantBooking = false,
    expires_in,
  } = details
  const isGuest = details.view_as === BookingIdentifiers.GUEST
  const loading = status === LOADING || (isOther && !hasFailed)
  const texts = bookingTexts({
    state,
    isGuest,
    cancelledBy: details.cancelled_by,
    isInstantBooking,
    reviewPending: isReviewTransactProblem(transactProblem?.[0] ?? ''),
    balanceText: localizedCurrencyNative(balance, getCurrencyFromListing(details.listing), locale),
    otherName: (isGuest ? details.host : details.guest)?.name?.first ?? '',
  })

  const isUnknown = state !== '' && !texts
  useEffect(() => {
    if (isUnknown) reportFailure('useManageBookingStrings', new Error(`No texts for ${state}`))
  }, [isUnknown, state])

  const unit = expires_in?.unit === HOUR_UNIT ? 'hours' : 'minutes'
  return {
    bookingStrings: texts ?? { title: '', subtitle: '' },
    loading,
    isGuest,
    expiresIn: localizedCount(
      `manage_booking.host_status.expires_in_${unit}`,
      expires_in?.value ?? 0,
    ),
    useWebviewBooking: !loading && mustUseWeb(state),
    showLightningBolt: isInstantBooking && state === BookingStatus.Active,
    isInstantBooking,
  }
}
