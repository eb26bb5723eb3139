import { useStore } from 'react-redux'
import { useClock } from 'app/components/calendar/useClock'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectHasStartPassed } from './newBookingSelectors'

/** Whether a chosen day has begun. Re-renders when one begins while the screen is open. */
export function useHasStartPassed(listingId: string) {
  const { getState } = useStore<RootState>()
  const read = (state: RootState) => selectHasStartPassed(state, listingId)
  // The selector re-renders when the days change, and the clock as time passes.
  useAppSelector(read)
  return useClock(() => read(getState()))
}
