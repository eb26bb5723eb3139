import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { IDLE, LOADING } from 'app/services/values/constants'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectBooking, selectBookingLoadStatus, selectHasBookingFailed } from './bookingsSelectors'
import { dropBooking, getActiveBookingRequest, holdBooking } from './bookingsSlice'

type Options = {
  /** The screen is an entrance to the booking: it shows what the server says now. */
  isReadAnew?: boolean
}

/** The booking that a screen was opened for. It is read when nobody has done so yet. */
export function useBooking(bookingId: string, { isReadAnew = false }: Options = {}) {
  const dispatch = useDispatch()
  const booking = useAppSelector((state) => selectBooking(state, bookingId))
  const status = useAppSelector((state) => selectBookingLoadStatus(state, bookingId))
  const hasFailed = useAppSelector((state) => selectHasBookingFailed(state, bookingId))

  const load = () => {
    if (bookingId) dispatch(getActiveBookingRequest({ bookingId }))
  }
  useRetryOnReconnect(hasFailed, load)

  const isUnread = !booking && status === IDLE
  const open = useEffectEvent(() => {
    if (isReadAnew || isUnread) load()
  })
  useEffect(() => {
    dispatch(holdBooking(bookingId))
    open()
    return () => void dispatch(dropBooking(bookingId))
  }, [dispatch, bookingId])

  return { booking, isLoading: status === LOADING, hasFailed, load }
}
