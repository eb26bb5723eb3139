import type { StyleProp, ViewStyle } from 'react-native'

export type PaymentSettings = {
  /** Absent until the server's environment is known, and where payments are mocked. */
  publishableKey?: string
  merchantIdentifier: string
  /** The app's URL scheme, to which a bank's page redirects. */
  urlScheme: string
}

type PaymentError = { message: string; type?: string }

/** Amounts are in the currency's smallest unit unless they say otherwise. */
type SheetSetUp = {
  merchant: string
  customerId: string
  amount: number
  currency: string
  /** The payment method that the sheet offers, by the service's name for it. */
  method: string
  primaryColor: string
}

/** The selection in the payment sheet, with its image as Base64. */
export type SheetOption = { label: string; image: string }

type WalletPayment = {
  merchant: string
  amount: number
  /** In the currency's main unit. */
  majorAmount: number
  currency: string
  country: string
  isTest: boolean
}

type BillingDetails = {
  phone?: string
  email?: string
  address?: { country?: string; postalCode?: string }
}

type Method = { error?: PaymentError; methodId?: string }

/** The payment service as the app uses it. Errors are returned, not thrown. */
export type Payments = {
  /** Replaces the previous sheet and its selection. */
  setUpPaymentSheet(setUp: SheetSetUp): Promise<{ error?: PaymentError }>
  /** Returns an error if the sheet is closed without a selection. */
  presentPaymentSheet(): Promise<{ error?: PaymentError; option?: SheetOption }>
  /** Returns the method that was selected in the sheet; the server charges it. */
  confirmPaymentSheet(): Promise<Method>
  isWalletSupported(): Promise<boolean>
  /** Whether the payment sheet is available. */
  hasSheet: boolean
  createWalletMethod(payment: WalletPayment): Promise<Method>
  /** Creates a token for the card in the card field. */
  createCardToken(
    name: string,
    postalCode: string,
  ): Promise<{ error?: PaymentError; tokenId?: string; last4?: string }>
  /** Lets the bank authenticate the guest for a saved card (3-D Secure). */
  confirmCardSetup(
    secret: string,
    billingDetails: BillingDetails,
  ): Promise<{ error?: PaymentError }>
  /** Lets the bank authenticate the guest for a payment (3-D Secure). */
  confirmCardPayment(
    secret: string,
  ): Promise<{ error?: PaymentError; paymentIntent?: { id: string } }>
}

type CardEntry = { complete: boolean; postalCode: string }

export type CardFieldProps = {
  onChange: (entry: CardEntry) => void
  placeholders: Record<'number' | 'expiration' | 'cvc' | 'postalCode', string>
  style?: StyleProp<ViewStyle>
}

export type WalletButtonProps = { label: string; onPress: () => unknown; disabled?: boolean }
