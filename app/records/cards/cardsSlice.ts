import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CreditBalance, PaymentCard } from 'app/services/profile/profile'
import { startWorker } from 'app/services/state/requestReducers'
import type { RootState } from 'app/session/rootState'

const initialState = {
  profileCreditCards: [] as PaymentCard[],
  /** The last load of the cards has failed. */
  haveCardsFailed: false,
  lastSelectedCard: null as PaymentCard | null,
  /** 0 until the first load. */
  profileCredits: 0 as CreditBalance | 0,
  /** The credits that the user's referrals have brought. */
  profileEarnings: {} as { referralsCount?: number; referralsCredit?: number },
  /** The last load of these earnings has failed. */
  haveEarningsFailed: false,
}

type Failure = PayloadAction<{ message: string }>

/** With a booking, the new card is chosen to pay for it. */
type NewCard = { bookingId?: string }

/** What the signed-in user can pay with: their saved cards, and their credits. */
const cardsSlice = createSlice({
  name: 'cards',
  initialState,
  reducers: {
    getCreditCardsRequest: startWorker<void>(),
    getCreditCardsSuccess(
      state,
      { payload }: PayloadAction<{ data: PaymentCard[]; ssoId?: string }>,
    ) {
      const cards = payload.data
      const last = state.lastSelectedCard
      state.profileCreditCards = cards
      state.haveCardsFailed = false
      // The first card is the default if the user hasn't chosen one, or if the chosen one was removed.
      state.lastSelectedCard = (last && cards.find(({ id }) => id === last.id)) ?? cards[0] ?? null
    },
    getCreditCardsFailure(state, _action: Failure) {
      state.haveCardsFailed = true
    },

    addNewCreditCardRequest: startWorker<NewCard & { cardToken: string; last4?: string }>(),
    addNewCreditCardSuccess(
      state,
      { payload }: PayloadAction<NewCard & { cards: PaymentCard[]; newCard: PaymentCard }>,
    ) {
      state.profileCreditCards = payload.cards
      state.lastSelectedCard = payload.newCard
    },
    addNewCreditCardFailure(_state, _action: Failure) {},

    saveProfileSelectedCreditCard(state, { payload }: PayloadAction<PaymentCard>) {
      state.lastSelectedCard = payload
    },

    getProfileCredits(state, { payload }: PayloadAction<{ fromReferrals?: boolean } | undefined>) {
      if (payload?.fromReferrals) state.haveEarningsFailed = false
    },
    getCreditsSuccess(state, { payload }: PayloadAction<{ data: CreditBalance }>) {
      state.profileCredits = payload.data
    },
    getProfileReferralsEarningsSuccess(
      state,
      { payload }: PayloadAction<{ data: (typeof initialState)['profileEarnings'] }>,
    ) {
      state.profileEarnings = payload.data
    },
    getCreditsFailure(
      state,
      { payload }: PayloadAction<{ message: string; fromReferrals?: boolean }>,
    ) {
      if (payload.fromReferrals) state.haveEarningsFailed = true
    },
  },
})

export const {
  getCreditCardsRequest,
  getCreditCardsSuccess,
  getCreditCardsFailure,
  addNewCreditCardRequest,
  addNewCreditCardSuccess,
  addNewCreditCardFailure,
  saveProfileSelectedCreditCard,
  getProfileCredits,
  getCreditsSuccess,
  getProfileReferralsEarningsSuccess,
  getCreditsFailure,
} = cardsSlice.actions

export const cardsReducer = cardsSlice.reducer

export const selectProfileCreditCards = (state: RootState) => state.cards.profileCreditCards
/** False if there are cards: a failed refetch keeps those that were loaded before. */
export const selectHaveCardsFailed = (state: RootState) =>
  state.cards.haveCardsFailed && selectProfileCreditCards(state).length === 0
export const selectLastSelectedCard = (state: RootState) => state.cards.lastSelectedCard
/** The chosen card; null if it has been removed since. No other card replaces it automatically. */
export const selectSavedCard = (state: RootState, { id }: PaymentCard) =>
  selectProfileCreditCards(state).find((card) => card.id === id) ?? null

/** Undefined before the first load of the credits. */
export const selectTotalCredits = (state: RootState) =>
  state.cards.profileCredits ? state.cards.profileCredits.balance : undefined
export const selectReferralEarnings = (state: RootState) => state.cards.profileEarnings
export const selectHaveEarningsFailed = (state: RootState) => state.cards.haveEarningsFailed
