import { useStore } from 'react-redux'
import { useClock } from 'app/components/calendar/useClock'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectHasStartPassed } from './newBookingSelectors'

/** Whether a chosen day has begun, which it may also do before the guest's eyes. */
export function useHasStartPassed(listingId: string) {
  const { getState } = useStore<RootState>()
  const read = (state: RootState) => selectHasStartPassed(state, listingId)
  // Other days are told by the store, and their time by the clock.
  useAppSelector(read)
  return useClock(() => read(getState()))
}
