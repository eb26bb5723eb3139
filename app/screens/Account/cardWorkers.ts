/*
 * Sagas that load the saved payment cards and the credit figures from the profile API into the
 * store. Each one catches its own errors and turns them into a failure action, so a failed request
 * doesn't end the saga that called it.
 */
import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { profileApi } from 'app/services/profile/profileApi'
import type { Credits, PaymentCard } from 'app/services/profile/profile'
import { selectLastSelectedCard } from 'app/session/profileSelectors'
import {
  getCreditCardsFailure,
  getCreditCardsSuccess,
  getCreditsFailure,
  getCreditsSuccess,
  getProfileReferralsEarningsSuccess,
  saveProfileSelectedCreditCard,
  type getProfileCredits,
} from 'app/session/profilesSlice'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The first saved card is chosen until the user chooses one. */
export function* getProfileCreditCardsWorker() {
  try {
    const answer = yield* call(profileApi.getProfileCreditCardsApi)
    const cards: PaymentCard[] = answer.data?.data ?? []
    const chosen = yield* select(selectLastSelectedCard)
    // Comes before the success action, so a choice is already in the store when the list arrives.
    // With no cards nothing is chosen, and an earlier choice is kept as it is.
    if (!chosen && cards.length) yield* put(saveProfileSelectedCreditCard({ ...cards[0] }))
    const ssoId = yield* select(ssoIdSelector)
    yield* put(getCreditCardsSuccess({ data: cards, ssoId }))
  } catch (error) {
    yield* put(getCreditCardsFailure({ message: reportFailure('getProfileCreditCards', error) }))
  }
}

/** The credit balance, or what the user's referrals have earned. */
export function* getProfileCreditsRequest(action?: ReturnType<typeof getProfileCredits>) {
  const fromReferrals = action?.payload?.fromReferrals ?? false
  try {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data } = yield* call(profileApi.getProfileCreditsApi, fromReferrals, ssoId)
    // One endpoint answers both questions, but the results go to different actions: a referral
    // answer must not overwrite the credit balance. Without an action the balance is loaded.
    if (fromReferrals) {
      const earnings = { referralsCount: data.count, referralsCredit: data.total_amount_issued }
      yield* put(getProfileReferralsEarningsSuccess({ data: earnings }))
    } else {
      yield* put(getCreditsSuccess({ data: data as Credits }))
    }
  } catch (error) {
    yield* put(getCreditsFailure({ message: reportFailure('getProfileCredits', error) }))
  }
}
