import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { IDLE, LOADING } from 'app/services/values/constants'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectBooking, selectBookingLoadStatus, selectHasBookingFailed } from './bookingsSelectors'
import { dropBooking, getActiveBookingRequest, holdBooking } from './bookingsSlice'

/** The booking that a screen was opened for. It is read when nobody has done so yet. */
export function useBooking(bookingId: string) {
  const dispatch = useDispatch()
  const booking = useAppSelector((state) => selectBooking(state, bookingId))
  const status = useAppSelector((state) => selectBookingLoadStatus(state, bookingId))
  const hasFailed = useAppSelector((state) => selectHasBookingFailed(state, bookingId))

  const load = () => {
    if (bookingId) dispatch(getActiveBookingRequest({ bookingId }))
  }
  useRetryOnReconnect(hasFailed, load)

  useEffect(() => {
    dispatch(holdBooking(bookingId))
    return () => void dispatch(dropBooking(bookingId))
  }, [dispatch, bookingId])

  const isUnread = !booking && status === IDLE
  const read = useEffectEvent(load)
  useEffect(() => {
    if (isUnread) read()
  }, [isUnread])

  return { booking, isLoading: status === LOADING, hasFailed, load }
}
