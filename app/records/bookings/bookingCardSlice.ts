import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { addNewCreditCardSuccess } from 'app/records/cards/cardsSlice'
import type { PaymentCard } from 'app/services/profile/profile'
import { keptWhileMounted } from 'app/services/state/keptById'

type CardAction = PayloadAction<{ bookingId: string; card: PaymentCard }>

/**
 * The card that pays for a change of a booking, or for an offer. Until the guest chooses one, it is the one that they
 * used last.
 */
const bookingCardSlice = createSlice({
  name: 'bookingCard',
  initialState: null as PaymentCard | null,
  reducers: {
    chooseBookingCard: (_card, { payload }: CardAction) => payload.card,
    /** Keeps the card that the guest has seen here, even if they use another one elsewhere. */
    keepBookingCard: (card, { payload }: CardAction) => card ?? payload.card,
  },
  extraReducers: (builder) =>
    builder.addCase(addNewCreditCardSuccess, (card, { payload }) =>
      payload.bookingId ? payload.newCard : card,
    ),
})

export const { chooseBookingCard, keepBookingCard } = bookingCardSlice.actions

export const bookingCardsReducer = keptWhileMounted('bookingId', bookingCardSlice.reducer)
