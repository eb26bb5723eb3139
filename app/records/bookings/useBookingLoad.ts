import { useDispatch } from 'react-redux'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectAskedBookingId, selectHasBookingFailed } from './bookingsSelectors'
import { getActiveBookingRequest } from './bookingsSlice'

/**
 * Keeps a screen with its booking, of which the store holds one: should a screen above open another, the
 * own one is asked for at the return.
 */
export function useBookingLoad(bookingId: string) {
  const dispatch = useDispatch()
  const askedId = useAppSelector(selectAskedBookingId)
  const hasFailed = useAppSelector((state) => selectHasBookingFailed(state, bookingId))

  const load = () => {
    if (bookingId) dispatch(getActiveBookingRequest({ bookingId }))
  }
  useRetryOnReconnect(hasFailed, load)
  useRunWhileFocused(() => {
    if (askedId !== bookingId) load()
  }, [askedId ?? ''])
  return { hasFailed, load }
}
