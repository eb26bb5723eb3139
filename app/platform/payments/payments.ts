import type { StyleProp, ViewStyle } from 'react-native'

export type PaymentSettings = {
  /** Absent until the server's environment is known, and where payments are played. */
  publishableKey?: string
  merchantIdentifier: string
  /** The scheme of the app's own addresses, to which a bank's page leads back. */
  urlScheme: string
}

type Refusal = { message: string; type?: string }

/** Amounts are in the currency's smallest unit unless they say otherwise. */
type SheetSetUp = {
  merchant: string
  customerId: string
  amount: number
  currency: string
  /** What it offers, by the payment service's name. */
  method: string
  primaryColor: string
}

/** What was chosen in the payment sheet, with its picture as Base64 text. */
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

type Method = { error?: Refusal; methodId?: string }

/** What the app uses of the payment service. Failures are answers; nothing is thrown. */
export type Payments = {
  /** A later sheet replaces the former one, and what was chosen in it. */
  setUpPaymentSheet(setUp: SheetSetUp): Promise<{ error?: Refusal }>
  /** A sheet that is closed without a choice answers with an error. */
  presentPaymentSheet(): Promise<{ error?: Refusal; option?: SheetOption }>
  /** Gives the method that was chosen in the sheet; the server charges it. */
  confirmPaymentSheet(): Promise<Method>
  isWalletSupported(): Promise<boolean>
  /** Whether its sheet can take a payment. */
  hasSheet: boolean
  createWalletMethod(payment: WalletPayment): Promise<Method>
  /** A token of the card that stands in the card field. */
  createCardToken(
    name: string,
    postalCode: string,
  ): Promise<{ error?: Refusal; tokenId?: string; last4?: string }>
  /** Lets the bank ask the guest about a card that is saved. */
  confirmCardSetup(secret: string, billingDetails: BillingDetails): Promise<{ error?: Refusal }>
  /** Lets the bank ask the guest about a payment. */
  confirmCardPayment(secret: string): Promise<{ error?: Refusal; paymentIntent?: { id: string } }>
}

type CardEntry = { complete: boolean; postalCode: string }

export type CardFieldProps = {
  onChange: (entry: CardEntry) => void
  placeholders: Record<'number' | 'expiration' | 'cvc' | 'postalCode', string>
  style?: StyleProp<ViewStyle>
}

export type WalletButtonProps = { label: string; onPress: () => unknown; disabled?: boolean }
