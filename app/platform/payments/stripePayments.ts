import type * as Stripe from '@stripe/stripe-react-native'
import { DEV_ENVIRONMENT } from 'app/basics/constants'
import { optional } from 'app/platform/device/optional'
import { onLink } from 'app/platform/links/incomingLinks'
import { settings } from 'app/platform/settings/settings'
import type { Payments, PaymentSettings } from './payments'

/** Nothing in a build that lacks the native part. */
export const stripe = optional(() => require('@stripe/stripe-react-native') as typeof Stripe)

const sdk = () => {
  if (!stripe) throw new Error('Payments are missing in this build')
  return stripe
}

let hasKey = false

/** Without a key payments are played, though never in a build for users. */
export const hasStripe = () => hasKey || settings.ENVIRONMENT !== DEV_ENVIRONMENT

/** Takes the key of the account that is paid. Another country's account has another one. */
export async function startStripe({ publishableKey, ...settings }: PaymentSettings) {
  hasKey = Boolean(publishableKey && stripe)
  if (publishableKey) await stripe?.initStripe({ publishableKey, ...settings })
}

/** The link by which a bank's page leads back to the app. Android's package takes it by itself. */
onLink((link) => {
  if (hasKey) void stripe?.handleURLCallback(link)
})

/** The sheet's own payment ends here: the marketplace server charges the method that it hands over. */
const chargedElsewhere = { code: 'Failed' as const, message: '', localizedMessage: '' }

let handOver: ((methodId: string) => void) | undefined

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
          handOver?.(id)
          finish({ error: chargedElsewhere })
        },
      },
    }),
  async presentPaymentSheet() {
    const { error, paymentOption, didCancel } = await sdk().presentPaymentSheet()
    // A sheet that is closed may still tell what was chosen in it before.
    if (didCancel) return { error: { message: 'Closed without a choice' } }
    return { error, option: paymentOption }
  },
  confirmPaymentSheet: () =>
    new Promise((resolve) => {
      handOver = (methodId) => resolve({ methodId })
      // The error after a method was handed over reaches nobody any more.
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
