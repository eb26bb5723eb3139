import type { TextKey } from 'app/i18n/textKeys'

/** The card errors of the payment service that have a text of their own. */
export enum StripeCardErrorCodes {
  card_declined = 'card_declined',
  incorrect_number = 'incorrect_number',
  incorrect_cvc = 'incorrect_cvc',
  expired_card = 'expired_card',
  processing_error = 'processing_error',
}

/** A declined card is explained by its decline code instead. */
export const StripeErrorCodeToLocalizedKey: Partial<Record<string, TextKey>> = {
  [StripeCardErrorCodes.incorrect_number]: 'stripe_payment_error.incorrect_number',
  [StripeCardErrorCodes.incorrect_cvc]: 'stripe_payment_error.incorrect_cvc',
  [StripeCardErrorCodes.expired_card]: 'stripe_payment_error.expired_card',
  [StripeCardErrorCodes.processing_error]: 'stripe_payment_error.processing_error',
}

export const StripeDeclinedErrorCodeToLocalizedKey: Partial<Record<string, TextKey>> = {
  generic_decline: 'stripe_payment_error.card_declined',
  insufficient_funds: 'stripe_payment_error.card_declined_insufficient_funds',
  card_velocity_exceeded: 'stripe_payment_error.card_velocity_exceeded',
}

/** The publishable keys in the server's environment record. */
export const stripePublicKeyNames = {
  /** For countries without a key of their own. */
  StripePublicKey: 'stripe_public_key',
  StripeAuPublicKey: 'stripe_au_public_key',
  StripeCaPublicKey: 'stripe_ca_public_key',
  StripeEuPublicKey: 'stripe_eu_public_key',
  StripeUkPublicKey: 'stripe_uk_public_key',
  StripeUSPublicKey: 'stripe_us_public_key',
} as const

/** The id of what was chosen in the payment sheet, in place of a saved card. */
export const NEW_CARD_ID = 'card_id'

export const MERCHANT_DISPLAY_NAME = 'Corvantia Inc.'

/** Identifies the app to wallets if the build settings have no merchant id. */
export const DEFAULT_MERCHANT_ID = 'merchant.com.corvantia.app'
