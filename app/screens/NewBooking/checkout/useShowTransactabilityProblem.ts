import { useStore } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { showTransactProblem } from 'app/screens/Account/showTransactabilityProblemModal'
import { selectTransactProblem } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'

/** Returns a function that shows what the user's profile lacks at the time of the call. */
export function useShowTransactabilityProblem() {
  const store = useStore<RootState>()
  return () => {
    const missing = selectTransactProblem(store.getState())
    if (missing?.length) showTransactProblem(missing, { fromBooking: true })
    else reportFailure('checkout.showTransactProblem', new Error(JSON.stringify(missing)))
  }
}
