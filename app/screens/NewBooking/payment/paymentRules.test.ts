import {
  chooseCard,
  closeCheckout,
  forgetSheetCard,
  setUseStripePaymentSheet,
  setPlatformPayMethod,
} from 'app/screens/NewBooking/checkoutSlice'
import { saveProfileSelectedCreditCard } from 'app/session/profilesSlice'
import { rootReducer } from 'app/store/rootReducer'
import { convertToSmallestUnit } from './amountDue'
import { checkIsKlarnaSupported } from './checkIsKlarnaSupported'
import { getPaymentLabel } from './useStripeProvider'
import { selectWayToPay } from './wayToPay'

test.each([
  [19.99, 1999],
  [1.15, 115],
  [99.999, 9999],
  [0, 0],
])('%d dollars are %d cents', (amount, cents) => {
  expect(convertToSmallestUnit(amount)).toBe(cents)
})

test.each([
  ['gbp', 'GB', true],
  ['EUR', 'DE', true],
  ['gbp', 'JP', false],
  ['jpy', 'GB', false],
  [undefined, undefined, false],
])('Klarna for %s in %s: %s', (currency, country, isSupported) => {
  expect(checkIsKlarnaSupported(currency, country)).toBe(isSupported)
})

test.each([
  ['••••4242', '•••• 4242'],
  ['Klarna', 'Klarna'],
])('the sheet’s %s is shown as %s', (label, shown) => {
  expect(getPaymentLabel({ label, image: '' })).toBe(shown)
})

const saved = saveProfileSelectedCreditCard({ id: 'card-1' })
const fromSheet = saveProfileSelectedCreditCard({ id: 'card_id' })

test.each([
  ['none', []],
  ['savedCard', [saved]],
  ['savedCard', [saved, setUseStripePaymentSheet(true)]],
  ['sheet', [fromSheet, setUseStripePaymentSheet(true)]],
  // What another checkout's sheet held is no card that could be charged.
  ['none', [fromSheet]],
  ['wallet', [saved, setPlatformPayMethod(true)]],
  // Whoever comes back to the checkout pays as they have chosen there.
  ['sheet', [saved, chooseCard({ id: 'card_id' }), closeCheckout()]],
  ['wallet', [saved, setPlatformPayMethod(true), closeCheckout()]],
  // The card of a sheet that was opened anew is gone. No saved one is charged in its place.
  ['none', [saved, chooseCard({ id: 'card_id' }), forgetSheetCard()]],
])('%s pays after %j', (way, actions) => {
  const start = rootReducer(undefined, { type: 'start' })
  expect(selectWayToPay(actions.reduce(rootReducer, start))).toBe(way)
})
