import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { use } from 'react'
import { useStore } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { DEV_ENVIRONMENT } from 'app/basics/constants'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { getFraudDeviceId } from 'app/platform/device/fraudDevice'
import type { SheetOption } from 'app/platform/payments/payments'
import { settings } from 'app/platform/settings/settings'
import { showDialog } from 'app/platform/views/dialog'
import {
  chooseCard,
  createBooking,
  forgetSheetCard,
} from 'app/records/bookingInProgress/checkoutSlice'
import { selectChosenPaymentMethod } from 'app/records/bookingInProgress/newBookingSelectors'
import {
  convertToSmallestUnit,
  getAmountDue,
} from 'app/records/bookingInProgress/payment/amountDue'
import {
  MERCHANT_DISPLAY_NAME,
  NEW_CARD_ID,
} from 'app/records/bookingInProgress/payment/paymentConstants'
import { paymentMethods } from 'app/records/bookingInProgress/payment/paymentMethods'
import {
  selectBookingInformation,
  selectPaysPartNow,
  selectStripePublicKey,
} from 'app/records/bookingInProgress/quoteSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import type { PaymentCard } from 'app/services/profile/profile'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { startPaymentService } from './startPaymentService'

/** "•••• 4242", or the name of a method that is no card. @internal */
export const getPaymentLabel = ({ label }: SheetOption) => label.replace(/^(\D{4})(?=\d)/, '$1 ')

/** The service's errors are plain objects, not instances of `Error`. */
const report = (location: string, error?: { message: string }, fallback?: string) =>
  void reportFailure(location, error && new Error(error.message), fallback)

const errorFields = [
  'code',
  'type',
  'message',
  'localizedMessage',
  'declineCode',
  'stripeErrorCode',
]

/**
 * Serialises an error of the service for its report. Other fields are omitted, since they may contain secrets.
 * @internal
 */
export const serializeStripeError = (error: unknown) => JSON.stringify(error, errorFields)

function selectPayment(state: RootState, listingId: string) {
  const listing = selectListing(state, listingId)
  const quote = selectBookingInformation(state, listingId)
  const { now, total } = getAmountDue(quote, selectPaysPartNow(state, listingId))
  const majorAmount = now ?? total
  return {
    merchant: MERCHANT_DISPLAY_NAME,
    majorAmount,
    amount: convertToSmallestUnit(majorAmount),
    currency: getCurrencyFromListing(listing),
    country: listing.country ?? '',
  }
}

/** Pays through the payment service, with the phone's wallet or the service's sheet, which also takes new cards. */
export function useStripeProvider(listingId: string) {
  const { dispatch, getState } = useStore<RootState>()
  const stack = use(NavigationContext)
  const key = use(NavigationRouteContext)?.key
  const openPayments = () => {
    const { country } = selectListing(getState(), listingId)
    return startPaymentService(selectStripePublicKey(getState(), country))
  }

  /**
   * Opens the sheet, in which the guest selects a card, or confirms another method for this booking only. Undefined
   * without a selection.
   */
  async function initializePaymentSheet(method = 'card'): Promise<PaymentCard | undefined> {
    const state = getState()
    dispatch(forgetSheetCard())
    try {
      const payments = await openPayments()
      const setUp = await payments.setUpPaymentSheet({
        ...selectPayment(state, listingId),
        customerId: ssoIdSelector(state) ?? '',
        method,
        primaryColor: colorTokens.purple600,
      })
      if (setUp.error) return report('StripeInitialization', setUp.error)
      const { error, option } = await payments.presentPaymentSheet()
      if (error || !option) {
        return report('presentPaymentSheet', error, 'No payment option returned')
      }
      const card = { id: NEW_CARD_ID, base64: option.image, last4: getPaymentLabel(option) }
      if (method === 'card') dispatch(chooseCard({ listingId, card }))
      return card
    } catch (error) {
      reportFailure('initializePaymentSheet', error, 'An unknown error occurred')
    }
  }

  /**
   * Books with a payment method, unless the guest has gone back in the meantime. If a link has opened a screen above
   * the checkout, confirming in the wallet still pays.
   */
  async function requestToBook(paymentMethodId = '') {
    const fc_token = await getFraudDeviceId()
    if (!stack?.getState().routes.some((route) => route.key === key)) return
    dispatch(createBooking({ listingId, fc_token, paymentMethodId }))
  }

  async function payWithWallet() {
    try {
      const isTest = settings.ENVIRONMENT === DEV_ENVIRONMENT
      const payment = { ...selectPayment(getState(), listingId), isTest }
      const payments = await openPayments()
      const { error, methodId } = await payments.createWalletMethod(payment)
      if (methodId) return await requestToBook(methodId)
      const message = `Error creating Apple Pay payment method: ${serializeStripeError(error)}`
      reportFailure('processPlatformPay', new Error(message))
    } catch (error) {
      reportFailure('processPlatformPay', new Error(serializeStripeError(error)))
    }
  }

  /** Pays with the wallet, or with the selection in the sheet. */
  async function initiateStripeCheckout() {
    const { isWallet, paymentMethodType } =
      paymentMethods[selectChosenPaymentMethod(getState(), listingId)]
    if (isWallet) return payWithWallet()
    if (paymentMethodType && !(await initializePaymentSheet(paymentMethodType))) return
    const payments = await openPayments()
    const { error, methodId } = await payments.confirmPaymentSheet()
    if (methodId) return requestToBook(methodId)
    reportFailure('processNewCCPay (alert)', error && new Error(serializeStripeError(error)))
    void showDialog('', localized('account_edit.payments.checkout.error_message'))
  }

  return { initializePaymentSheet, requestToBook, initiateStripeCheckout }
}
