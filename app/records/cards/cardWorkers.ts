/*
 * Loads the saved cards, saves a new one and loads the credits, passing each result to the store
 * through the actions of the cards slice. Saving a card takes the longest path: the token is sent
 * to the server, the bank may ask the user to authenticate, and then the store and the subject get
 * the outcome, in that order. Each of these workers turns its errors into a failure action.
 */
import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { TrackError } from 'app/analytics/TrackError'
import { localized, localizedValue } from 'app/i18n/localized'
import { payments } from 'app/platform/payments/paymentService'
import { cardError, type NewPaymentCard } from 'app/services/profile/profile'
import { profileApi } from 'app/services/profile/profileApi'
import { addOnce } from 'app/services/server/addOnce'
import { parseErrorBody } from 'app/services/server/parseErrorBody'
import { worker } from 'app/services/state/worker'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'
import { AddNewCreditCardSubject$ } from './AddNewCreditCardSubject'
import {
  selectProfileCreditCards,
  addNewCreditCardFailure,
  type addNewCreditCardRequest,
  addNewCreditCardSuccess,
  getCreditCardsFailure,
  getCreditCardsSuccess,
  getCreditsFailure,
  getCreditsSuccess,
  getProfileReferralsEarningsSuccess,
  type getProfileCredits,
} from './cardsSlice'
import { localizeCreditCardError } from './localizeCreditCardError'

const fetchCards = async () => (await profileApi.getProfileCreditCardsApi()).data.data

export function* getProfileCreditCardsWorker() {
  try {
    const cards = yield* call(fetchCards)
    const ssoId = yield* select(ssoIdSelector)
    yield* put(getCreditCardsSuccess({ data: cards, ssoId }))
  } catch (error) {
    yield* put(getCreditCardsFailure({ message: reportFailure('getProfileCreditCards', error) }))
  }
}

/** Lets the bank authenticate the user for a new card (3-D Secure), if required. Returns an error message or null. */
function* confirmNewCard(card: NewPaymentCard) {
  // Null stands for success here, so a card that needs no action counts as confirmed without a
  // call to the payment service.
  if (!card.client_action_required) return null
  const me = yield* select(profilesMeSelector)
  // Phone and email are left out when they are empty, not sent as blank values. The result's error
  // is turned into a text below, whereas an exception would end up in the catch block of the
  // worker that saves the card.
  const { error } = yield* call(
    payments().confirmCardSetup,
    card.client_action_client_secret ?? '',
    {
      ...(me?.phone && { phone: me.phone }),
      ...(me?.email && { email: me.email }),
      address: { country: card.address_country, postalCode: card.address_zip },
    },
  )
  if (!error) return null
  return (
    localizedValue('account_edit.payments.cards.exceptions', error.type ?? '') ||
    localized('stripe_payment_error.setup_intent_authentication_failure')
  )
}

/**
 * Saves a card (idempotent create). The app only has the payment service's token for it, and its last four digits.
 */
export const addNewCreditCardWorker = worker(
  'addAccountCreditCardRequest',
  function* ({ payload }: ReturnType<typeof addNewCreditCardRequest>) {
    const { cardToken, last4, bookingId } = payload
    // Null means that the card is saved and confirmed. The codes are set only in the catch block,
    // so a failed confirmation is tracked by its message.
    let message: string | null
    let codes: { errorCode?: string; declineCode?: string } | undefined
    let isUnconfirmed = false
    try {
      const send = async () => (await profileApi.postCreditCardApi(cardToken)).data
      const newCard: NewPaymentCard = yield* call(() =>
        addOnce('card', { last4 }, { send, fetchExisting: fetchCards }),
      )
      message = yield* call(confirmNewCard, newCard)
      if (message === null) {
        // The client secret is only needed for the confirmation, so it is taken out before the
        // card goes into the store.
        const { client_action_client_secret, ...card } = newCard
        // The list is read only now, after the request and the confirmation, so that cards loaded
        // in the meantime aren't overwritten by an older list.
        const cards = yield* select(selectProfileCreditCards)
        yield* put(addNewCreditCardSuccess({ cards: [...cards, card], newCard: card, bookingId }))
        // The store comes first: whoever reacts to the subject already finds the new card there,
        // chosen as the last selected one.
        AddNewCreditCardSubject$.next({ cardToken, success: true })
        return
      }
      // At this point the server has accepted the card and only the confirmation has returned an
      // error.
      isUnconfirmed = true
    } catch (error) {
      // If the error body has no codes, both stay undefined and the message is empty. With
      // "card_declined" and "stolen_card", the text is looked up under
      // "card_declined_stolen_card".
      const stripeError = parseErrorBody(cardError, error)?.error
      codes = { errorCode: stripeError?.code, declineCode: stripeError?.decline_code }
      message = localizeCreditCardError(codes.errorCode, codes.declineCode)
    }
    // A failed confirmation and a caught error both continue here; success has returned above.
    const ssoid = (yield* select(ssoIdSelector)) ?? ''
    // The message is translated, the codes aren't.
    TrackError({ ssoid, location: 'addAccountCreditCardRequest', detail: codes ?? message })
    yield* put(addNewCreditCardFailure({ message }))
    AddNewCreditCardSubject$.next({ cardToken, success: false, message, isUnconfirmed })
  },
)

/** The credit balance, or what the user's referrals have earned. */
export function* getProfileCreditsRequest(action?: ReturnType<typeof getProfileCredits>) {
  // Without an action or a payload, the balance is loaded.
  const fromReferrals = action?.payload?.fromReferrals ?? false
  try {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    // One endpoint serves both cases. For referrals only the count and the issued total are kept;
    // otherwise the whole response is stored as the balance.
    const { data } = yield* call(profileApi.getProfileCreditsApi, fromReferrals, ssoId)
    if (fromReferrals) {
      const earnings = { referralsCount: data.count, referralsCredit: data.total_amount_issued }
      yield* put(getProfileReferralsEarningsSuccess({ data: earnings }))
    } else {
      yield* put(getCreditsSuccess({ data }))
    }
  } catch (error) {
    const message = reportFailure('getProfileCredits', error)
    // The reducer needs the flag, as it marks only the referral earnings as failed and ignores a
    // failed balance.
    yield* put(getCreditsFailure({ message, fromReferrals }))
  }
}
