import { recordOpened } from 'app/services/state/keptById'
import { addNewCreditCardSuccess, saveProfileSelectedCreditCard } from 'app/session/profilesSlice'
import { rootReducer } from 'app/store/rootReducer'
import { chooseBookingCard, keepBookingCard } from './bookingCardSlice'
import { selectBookingCard } from './bookingsSelectors'

const [first, second] = [{ id: 'first' }, { id: 'second' }]
const seen = keepBookingCard({ bookingId: 'a', card: first })
const elsewhere = saveProfileSelectedCreditCard(second)
const add = (bookingId?: string) =>
  addNewCreditCardSuccess({ cards: [second], newCard: second, bookingId })

test.each([
  ['the one that was used last', [elsewhere], 'second'],
  ['the one that the guest has seen', [seen, elsewhere], 'first'],
  ['the chosen one', [seen, chooseBookingCard({ bookingId: 'a', card: second })], 'second'],
  ['a new one', [seen, add('a')], 'second'],
  ['no new one of another booking', [seen, add('b'), add()], 'first'],
])('a change is paid with %s', (_name, actions, expected) => {
  const open = ['a', 'b'].map((bookingId) => recordOpened({ bookingId }))
  const start = [saveProfileSelectedCreditCard(first), ...open].reduce(
    (state, action) => rootReducer(state, action),
    rootReducer(undefined, { type: '' }),
  )
  const state = actions.reduce((state, action) => rootReducer(state, action), start)
  expect(selectBookingCard(state, 'a')?.id).toBe(expected)
})
