import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useAppSelector } from 'app/session/useAppSelector'
import { keepBookingCard } from './bookingCardSlice'
import { selectBookingCard } from './bookingsSelectors'

/** The card that a guest sees to pay for something of a booking. */
export function useBookingCard(bookingId: string) {
  const dispatch = useDispatch()
  const card = useAppSelector((state) => selectBookingCard(state, bookingId))
  useEffect(() => {
    if (card) dispatch(keepBookingCard({ bookingId, card }))
  }, [dispatch, bookingId, card])
  return card
}
