import type { ComponentType } from 'react'
import type { TextKey } from 'app/i18n/textKeys'
import { ApplePayMarkIcon, GooglePayMarkIcon, KlarnaIcon } from 'app/icons/namedIcons'
import { device } from 'app/platform/device/device'
import type { usePaymentMethodExperiments } from './useOfferedPaymentMethods'

/** The payment service's own names for payment methods besides cards. */
export type PaymentName = 'apple_pay' | 'google_pay' | 'klarna'

type Brand = { name: string; Mark: ComponentType }

type Offer = {
  setting: PaymentName
  experiment: keyof ReturnType<typeof usePaymentMethodExperiments> | null
  isIn: (currency: string, country: string) => boolean
}

/** All that is specific to one payment method. Its texts are text keys. */
type MethodConfig = {
  /** The row under "Choose how to pay", for what pays over time. The others stand under "Payment method". */
  choice: { label: TextKey; hint: TextKey } | null
  /** Shown on the pay button. Without a brand the button says what happens to the booking. */
  brand: Brand | null
  /** The hint about the payment if the host has to approve the booking. */
  requestHint: TextKey
  needsCard: boolean
  /** Why a saved card is required, though it isn't what is charged. */
  savedCardHint: TextKey | null
  /** Where it is offered, if not always. */
  offer: Offer | null
  /** Paid with the phone's wallet, not in the payment service's sheet. */
  isWallet: boolean
  /** The type that the sheet offers and the server charges, if it is no card. */
  paymentMethodType: PaymentName | null
  analyticsName: string
}

/** A method other than cards has a brand, and isn't offered everywhere. */
type OtherMethodConfig = MethodConfig & { brand: Brand; offer: Offer }

const currencies = 'eur dkk gbp nok sek usd czk ron aud nzd cad pln chf'.split(' ')
const countries =
  'at be de dk es fi gb ie it nl no se us fr cz ro ee gr lv lt sk si hr lu cy mt au nz ca pl pt ch'.split(
    ' ',
  )

/** @internal */
export const checkIsKlarnaSupported = (currency = '', country = '') =>
  currencies.includes(currency.toLowerCase()) && countries.includes(country.toLowerCase())

const isAndroid = device.osName === 'android'
export const walletName = isAndroid ? 'Google Pay' : 'Apple Pay'
const CARD_IS_HELD = 'screens.checkout.split_payment.hint.request_to_book'

const card: MethodConfig = {
  choice: null,
  brand: null,
  requestHint: CARD_IS_HELD,
  needsCard: true,
  savedCardHint: null,
  offer: null,
  isWallet: false,
  paymentMethodType: null,
  analyticsName: 'card',
}

const otherMethods = {
  wallet: {
    choice: null,
    brand: {
      name: walletName,
      Mark: () => (isAndroid ? <GooglePayMarkIcon /> : <ApplePayMarkIcon />),
    },
    requestHint: CARD_IS_HELD,
    needsCard: false,
    savedCardHint: null,
    offer: {
      setting: isAndroid ? 'google_pay' : 'apple_pay',
      experiment: null,
      isIn: () => true,
    },
    isWallet: true,
    paymentMethodType: null,
    analyticsName: 'card',
  },
  klarna: {
    choice: {
      label: 'screens.checkout.label.pay_with_klarna',
      hint: 'screens.checkout.label.pay_with_klarna.description',
    },
    brand: { name: 'Klarna', Mark: () => <KlarnaIcon /> },
    requestHint: 'screens.checkout.split_payment.hint.request_to_book_with_klarna',
    needsCard: true,
    savedCardHint: 'account_payments.add_card_form.labels.klarna_hint',
    offer: { setting: 'klarna', experiment: 'klarna', isIn: checkIsKlarnaSupported },
    isWallet: false,
    paymentMethodType: 'klarna',
    analyticsName: 'card',
  },
} satisfies Record<string, OtherMethodConfig>

export type PaymentMethod = 'card' | keyof typeof otherMethods

/** All differences between the payment methods. */
export const paymentMethods: Record<PaymentMethod, MethodConfig> = { card, ...otherMethods }
