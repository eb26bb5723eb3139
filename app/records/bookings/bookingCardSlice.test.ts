/*
 * Checks which card selectBookingCard returns for booking 'a' by running actions through the root
 * reducer. The cases share a start, with two cards loaded and two bookings opened, and then apply
 * their own actions in order. A card kept for the booking wins over one used elsewhere later, but
 * not over one chosen or added for it.
 */
import {
  addNewCreditCardSuccess,
  getCreditCardsSuccess,
  saveProfileSelectedCreditCard,
} from 'app/records/cards/cardsSlice'
import type { PaymentCard } from 'app/services/profile/profile'
import { recordOpened } from 'app/services/state/keptById'
import { rootReducer } from 'app/store/rootReducer'
import { chooseBookingCard, keepBookingCard } from './bookingCardSlice'
import { selectBookingCard } from './bookingsSelectors'

const [first, second] = [{ id: 'first' }, { id: 'second' }]
const seen = keepBookingCard({ bookingId: 'a', card: first })
const elsewhere = saveProfileSelectedCreditCard(second)
/**
 * Without a bookingId the new card belongs to no booking, so the reducer leaves the kept one
 * alone.
 */
const add = (bookingId?: string) =>
  addNewCreditCardSuccess({ cards: [first, second], newCard: second, bookingId })
const load = (...data: PaymentCard[]) => getCreditCardsSuccess({ data })

test.each([
  ['the one that was used last', [elsewhere], 'second'],
  ['the one that the guest has seen', [seen, elsewhere], 'first'],
  ['the chosen one', [seen, chooseBookingCard({ bookingId: 'a', card: second })], 'second'],
  ['a new one', [seen, add('a')], 'second'],
  ['the same one if a new one was added elsewhere', [seen, add('b'), add()], 'first'],
  ['no card if the one that the guest has seen was removed', [seen, load(second)], undefined],
  ['a remaining one if the last used one was removed', [load(second)], 'second'],
])('a change is paid with %s', (_name, actions, expected) => {
  // Opens 'b' too, so that add('b') concerns a second open booking.
  const open = ['a', 'b'].map((bookingId) => recordOpened({ bookingId }))
  const start = [load(first, second), ...open].reduce(
    (state, action) => rootReducer(state, action),
    rootReducer(undefined, { type: '' }),
  )
  const state = actions.reduce((state, action) => rootReducer(state, action), start)
  expect(selectBookingCard(state, 'a')?.id).toBe(expected)
})
