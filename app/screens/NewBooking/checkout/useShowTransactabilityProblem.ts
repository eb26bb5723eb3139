import { useStore } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { isReviewTransactProblem } from 'app/i18n/serverValues'
import { Navigate } from 'app/navigation/navigationService'
import {
  showTransactabilityProblemModal,
  transactabilityProblemModalTypes,
} from 'app/screens/Account/showTransactabilityProblemModal'
import { selectTransactProblem } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'

/** Shows what the signed-in user lacks at the time of the call. */
export function useShowTransactabilityProblem() {
  const store = useStore<RootState>()
  return () => {
    const missing = selectTransactProblem(store.getState())
    if (!missing?.length) {
      reportFailure('checkout.showTransactProblem', new Error(JSON.stringify(missing)))
      return
    }
    const { REVIEW_PENDING, PROFILE_INCOMPLETE } = transactabilityProblemModalTypes
    showTransactabilityProblemModal(
      isReviewTransactProblem(missing[0]) ? REVIEW_PENDING : PROFILE_INCOMPLETE,
      () => Navigate('CreateReviewScreen', { transactabilityBlocker: true }),
      () => Navigate('AccountEditScreen', { fromBooking: true }),
      missing,
    )
  }
}
