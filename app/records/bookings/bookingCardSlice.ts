import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { addNewCreditCardSuccess } from 'app/records/cards/cardsSlice'
import type { PaymentCard } from 'app/services/profile/profile'
import { keptWhileMounted } from 'app/services/state/keptById'

type OfBooking = PayloadAction<{ bookingId: string; card: PaymentCard }>

/**
 * The card that pays for a change of a booking, or for an offer. Until the guest chooses, it is the one that
 * they used last before.
 */
const bookingCardSlice = createSlice({
  name: 'bookingCard',
  initialState: null as PaymentCard | null,
  reducers: {
    chooseBookingCard: (_card, { payload }: OfBooking) => payload.card,
    /** What the guest has seen here stays, whatever they pay with elsewhere. */
    keepBookingCard: (card, { payload }: OfBooking) => card ?? payload.card,
  },
  extraReducers: (builder) =>
    builder.addCase(addNewCreditCardSuccess, (card, { payload }) =>
      payload.bookingId ? payload.newCard : card,
    ),
})

export const { chooseBookingCard, keepBookingCard } = bookingCardSlice.actions

export const bookingCardsReducer = keptWhileMounted('bookingId', bookingCardSlice.reducer)
