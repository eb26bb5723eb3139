/*
 * Holds the state that the steps of an offer share and requests prices for it. The host's amounts
 * come from the offer form, and the days, guests and add-ons from the pending booking change;
 * together they form one payload. When the content of that payload changes, a quote is dispatched
 * after a short delay, and the screens read the result from the store through useCustomOffer. The
 * same values are used again for sending, with the message and the policy flags added. The steps
 * run from the booking details to the add-ons and then to the checkout.
 */
import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react'
import { useDispatch } from 'react-redux'
import { TrackCustomOfferAttempt, TrackCustomOfferStepCompleted } from 'app/analytics/offerEvents'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { useMoney } from 'app/i18n/useMoney'
import { Navigate } from 'app/navigation/navigationService'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { useListing } from 'app/records/listings/useListing'
import {
  extractContractInformation,
  type ReceiptLineItem,
} from 'app/records/prices/receipt/extractContractInformation'
import { buildCustomOfferPayload } from 'app/screens/CustomOffer/customOfferPayload'
import { getCustomOfferQuote, sendCustomOffer } from 'app/screens/CustomOffer/customOfferSlice'
import { hasBookingToChange } from 'app/screens/CustomOffer/isInvitationState'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { useBookingChange } from 'app/screens/UpdateBooking/useBookingChange'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { DiscountsBottomSheet } from './DiscountsBottomSheet'
import { useOfferForm } from './useOfferForm'

/** Debounce: a new quote is requested this long after the last change. */
const QUOTE_DELAY = 200

/**
 * Added only when the offer is sent. Quotes are requested without these flags.
 */
type PolicyValues = { hostSEPRequired?: boolean; policyAccepted?: boolean }

/** The state that the steps of an offer share. Each change requests a new quote. */
function useOffer(booking: BookingBundle) {
  const dispatch = useDispatch()
  const { details = {}, contracts } = booking
  const { booking_id: bookingId = '' } = details
  // Sending the offer changes the booking's state while the steps are still closing.
  const [isChange] = useState(hasBookingToChange(details.obj_state))
  const { listing, isLoaded, hasFailed, load } = useListing(details.listing?.listing_id ?? '')
  const { values, updateValues, isSubmitting } = useOfferForm(booking)
  const { customSubtotal, customCleaningTotal, customGratuityPercent, menuPrices } = values
  // The host's entry wins over the price from the store. Because of the ??, a cleared field stays
  // empty and an entered 0 stays 0; only an item without an entry falls back to its stored price.
  const prepaidMenuAddOns = useCustomOffer(bookingId).prepaidMenuAddOns.map((item) => ({
    ...item,
    customPrice: menuPrices[item.id ?? ''] ?? item.customPrice,
  }))
  const change = useBookingChange(bookingId)
  const days = change.reviewDates
  const money = useMoney(getCurrencyFromListing(listing))

  const isFSV = listing.full_service?.active ?? false
  // A listing with isFSV never has an active cleaning fee here, even if the fee is activated on
  // the listing.
  const cleaningIsActive = listing.cleaning_fee?.obj_state === 'ACTIVATED' && !isFSV
  // The common base of both payloads, so a sent offer has the same amounts, days, guests and
  // add-ons as its quote request.
  const offer = {
    customSubtotal,
    customCleaningTotal,
    customGratuityPercent,
    prepaidMenuAddOns,
    controlId: bookingId,
    hostSsoId: useAppSelector(ssoIdSelector) ?? '',
    guestSsoId: details.guest?.sso_id ?? '',
    numOfGuests: change.numOfGuests,
    schedule: convertReviewDatesToSchedule(days),
    selectedAddons: change.selectedAddons,
    initialQuoteAddOnsIds: change.initialQuoteAddOnsIds,
    cleaningIsActive,
  }

  // Mirrors the fields that SpaceRentalCosts shows, and must change along with them. If a hidden
  // field were included, an empty value in it would block Continue with nothing for the host to
  // fill in.
  const shownAmounts = [
    customSubtotal,
    ...(cleaningIsActive ? [customCleaningTotal] : []),
    ...(isFSV
      ? [customGratuityPercent, ...prepaidMenuAddOns.map(({ customPrice }) => customPrice)]
      : []),
  ]
  const quotePayload = buildCustomOfferPayload(offer)
  // The add-ons have no price until those of the listing are merged in.
  const canQuote = isLoaded && change.addOnsMerged && days.length > 0
  // Dispatches at once, without the delay or the check of canQuote. The retry on the checkout uses
  // it directly.
  const refetchQuote = () => void dispatch(getCustomOfferQuote({ bookingId, offer: quotePayload }))
  const getQuote = useEffectEvent(refetchQuote)
  // Compared as text, so an equal payload in a new object neither restarts the timer nor requests
  // another quote.
  const content = JSON.stringify(quotePayload)
  // The cleanup cancels the pending request. If 1, 12 and 120 are typed less than 200 ms apart,
  // only 120 is quoted. The effect event then uses the payload of the latest render.
  useEffect(() => {
    if (!canQuote) return
    const timer = setTimeout(() => getQuote(), QUOTE_DELAY)
    return () => clearTimeout(timer)
  }, [canQuote, content])

  // The subtotal is checked first and shows the total of the booking's list price. A discount line
  // shows zero, and any other line its own price.
  function formatPrice({ isSubtotal, discount, price }: ReceiptLineItem) {
    if (isSubtotal) return money(details.list_price?.total)
    return money(discount ? 0 : price)
  }
  // Taken from the contracts of the booking and not from the quote, so these lines don't follow
  // the host's input.
  const { spaceRentalItems } = extractContractInformation(contracts, offer.hostSsoId, false)

  const trackStep = (step: string) =>
    TrackCustomOfferStepCompleted({
      step,
      schedule: offer.schedule,
      controlId: bookingId,
      numOfGuests: offer.numOfGuests,
      customSubtotal: offer.customSubtotal,
      guestSsoId: offer.guestSsoId,
      hostSsoId: offer.hostSsoId,
    })

  return {
    bookingId,
    booking,
    /** The offer changes a booking. Otherwise it invites the guest to book. */
    isChange,
    listing,
    isListingLoaded: isLoaded,
    /** The booked listing hasn't loaded, so the offer has no price. */
    hasListingFailed: hasFailed && !isLoaded,
    refetchListing: load,
    currency: getCurrencyFromListing(details.listing),
    cleaningIsActive,
    isFSV,
    /** What the space costs now. */
    spaceRentalLineItems: spaceRentalItems.map((item) => ({
      ...item,
      price: formatPrice(item),
      onPress: item.discount ? () => openTooltipSheet(<DiscountsBottomSheet />) : item.onPress,
    })),
    values,
    updateValues,
    /** An empty field would be sent as 0, which the host hasn't entered. */
    hasEmptyAmount: shownAmounts.includes(''),
    prepaidMenuAddOns,
    isSubmitting,
    refetchQuote,
    // The policy and the message are spread over the base for this payload alone, so typing a
    // message doesn't change the quote's content or request a new price.
    sendCustomOfferRequest(policy: PolicyValues) {
      const { explanation } = values
      const payload = buildCustomOfferPayload({ ...offer, ...policy, explanation })
      dispatch(sendCustomOffer({ bookingId, offer: payload }))
    },
    // Checks nothing itself: the Continue button is disabled while the input is incomplete. Any
    // other caller would have to check first.
    submitBookingDetailsStep() {
      trackStep('booking_details')
      TrackCustomOfferAttempt()
      Navigate('CustomOfferAddons')
    },
    submitAddOnsStep() {
      trackStep('add_ons')
      Navigate('CustomOfferCheckout')
    },
  }
}

/**
 * Null marks the absence of a provider, which useCustomOfferQuote turns into an error.
 */
const CustomOfferQuoteContext = createContext<ReturnType<typeof useOffer> | null>(null)

type Props = PropsWithChildren<{ booking: BookingBundle }>

/** Provides the steps of an offer with their shared state. */
export const CustomOfferQuoteContextProvider = ({ booking, children }: Props) => (
  <CustomOfferQuoteContext value={useOffer(booking)}>{children}</CustomOfferQuoteContext>
)

/** Only for screens inside the provider. */
export function useCustomOfferQuote() {
  const offer = useContext(CustomOfferQuoteContext)
  // Fails early with a clear message, and lets callers destructure the result without a null
  // check.
  if (!offer) throw new Error('There is no offer around this screen')
  return offer
}
