import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useAppSelector } from 'app/session/useAppSelector'
import { keepBookingCard } from './bookingCardSlice'
import { selectBookingCard } from './bookingsSelectors'

/**
 * The card that pays for a change of a booking, or for an offer. Once it is shown, choosing another one elsewhere
 * doesn't change it.
 */
export function useBookingCard(bookingId: string) {
  const dispatch = useDispatch()
  const card = useAppSelector((state) => selectBookingCard(state, bookingId))
  useEffect(() => {
    if (card) dispatch(keepBookingCard({ bookingId, card }))
  }, [dispatch, bookingId, card])
  return card
}
