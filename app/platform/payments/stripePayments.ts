import type * as Stripe from '@stripe/stripe-react-native'
import { useSyncExternalStore } from 'react'
import { DEV_ENVIRONMENT } from 'app/basics/constants'
import { createSubject } from 'app/basics/createSubject'
import { optional } from 'app/platform/device/optional'
import { onLink } from 'app/platform/links/incomingLinks'
import { settings } from 'app/platform/settings/settings'
import type { Payments, PaymentSettings } from './payments'

/** Undefined in a build without the native module. */
export const stripe = optional(() => require('@stripe/stripe-react-native') as typeof Stripe)

/** The key comes with the server's settings. On Android, the card field and most calls crash the app without one. */
let hasKey = false
const keyArrived = createSubject<void>()

export const hasStripe = () => hasKey

export const useHasStripe = () => useSyncExternalStore(keyArrived.subscribe, hasStripe)

const sdk = () => {
  if (!stripe || !hasKey) throw new Error('Payments are missing in this build, or have no key yet')
  return stripe
}

/** Sets the key of the Stripe account that is paid, which differs between countries. A missing one changes nothing. */
export async function startStripe({ publishableKey, ...settings }: PaymentSettings) {
  if (!publishableKey || !stripe) return
  await stripe.initStripe({ publishableKey, ...settings })
  hasKey = true
  keyArrived.next()
}

/** The redirect from a bank's page to the app. On Android the package handles it automatically. */
onLink((link) => {
  if (hasKey) void stripe?.handleURLCallback(link)
})

/** Ends the sheet's own payment by an error: the marketplace server charges the method instead. */
const chargedElsewhere = { code: 'Failed' as const, message: '', localizedMessage: '' }

let resolveMethod: ((methodId: string) => void) | undefined

export const stripePayments: Payments = {
  setUpPaymentSheet: ({ merchant, customerId, amount, currency, method, primaryColor }) =>
    sdk().initPaymentSheet({
      merchantDisplayName: merchant,
      customerId,
      customFlow: true,
      allowsDelayedPaymentMethods: true,
      appearance: { colors: { primary: primaryColor } },
      billingDetailsCollectionConfiguration: {
        name: sdk().PaymentSheet.CollectionMode.ALWAYS,
      },
      returnURL: `${settings.STRIPE_URL_SCHEME}://stripe-redirect`,
      intentConfiguration: {
        mode: { amount, currencyCode: currency },
        paymentMethodTypes: [method],
        confirmHandler({ id }, _shouldSave, finish) {
          resolveMethod?.(id)
          finish({ error: chargedElsewhere })
        },
      },
    }),
  async presentPaymentSheet() {
    const { error, paymentOption, didCancel } = await sdk().presentPaymentSheet()
    // A cancelled sheet may still return the previous selection.
    if (didCancel) return { error: { message: 'Closed without a choice' } }
    return { error, option: paymentOption }
  },
  confirmPaymentSheet: () =>
    new Promise((resolve) => {
      resolveMethod = (methodId) => resolve({ methodId })
      // After `confirmHandler` has resolved the promise, this has no effect.
      void sdk()
        .confirmPaymentSheetPayment()
        .then(({ error }) => resolve({ error }))
    }),
  isWalletSupported: () =>
    sdk().isPlatformPaySupported({
      googlePay: { testEnv: settings.ENVIRONMENT === DEV_ENVIRONMENT },
    }),
  hasSheet: true,
  async createWalletMethod({ merchant, amount, majorAmount, currency, country, isTest }) {
    const place = { merchantCountryCode: country, currencyCode: currency }
    const { error, paymentMethod } = await sdk().createPlatformPayPaymentMethod({
      applePay: {
        ...place,
        cartItems: [
          {
            label: merchant,
            amount: String(majorAmount),
            paymentType: sdk().PlatformPay.PaymentType.Immediate,
          },
        ],
      },
      googlePay: { ...place, testEnv: isTest, amount, label: merchant },
    })
    return { error, methodId: paymentMethod?.id }
  },
  async createCardToken(name, postalCode) {
    const { error, token } = await sdk().createToken({
      type: 'Card',
      name,
      address: { postalCode },
    })
    return { error, tokenId: token?.id, last4: token?.card?.last4 ?? undefined }
  },
  confirmCardSetup: (secret, billingDetails) =>
    sdk().confirmSetupIntent(secret, {
      paymentMethodType: 'Card',
      paymentMethodData: { billingDetails },
    }),
  confirmCardPayment: (secret) => sdk().confirmPayment(secret),
}
