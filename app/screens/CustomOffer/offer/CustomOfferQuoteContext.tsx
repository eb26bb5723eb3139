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

/** So long after the last change a new price is asked for. */
const QUOTE_DELAY = 200

type Sending = { hostSEPRequired?: boolean; policyAccepted?: boolean }

/** What the steps of an offer share, and the price that follows what is written in them. */
function useOffer(booking: BookingBundle) {
  const dispatch = useDispatch()
  const { details = {}, contracts } = booking
  const { booking_id: bookingId = '' } = details
  // The offer itself changes the state, while its steps still leave the screen.
  const [isChange] = useState(hasBookingToChange(details.obj_state))
  const { listing, isLoaded, hasFailed, load } = useListing(details.listing?.listing_id ?? '')
  const { values, updateValues, isSubmitting } = useOfferForm(booking)
  const { customSubtotal, customCleaningTotal, customGratuityPercent, menuPrices } = values
  const prepaidMenuAddOns = useCustomOffer(bookingId).prepaidMenuAddOns.map((item) => ({
    ...item,
    customPrice: menuPrices[item.id ?? ''] ?? item.customPrice,
  }))
  const change = useBookingChange(bookingId)
  const days = change.reviewDates
  const money = useMoney(getCurrencyFromListing(listing))

  const isFSV = listing.full_service?.active ?? false
  const cleaningIsActive = listing.cleaning_fee?.obj_state === 'ACTIVATED' && !isFSV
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

  const shownAmounts = [
    customSubtotal,
    ...(cleaningIsActive ? [customCleaningTotal] : []),
    ...(isFSV
      ? [customGratuityPercent, ...prepaidMenuAddOns.map(({ customPrice }) => customPrice)]
      : []),
  ]
  const quoted = buildCustomOfferPayload(offer)
  // Without the listing's word on the add-ons they have no price.
  const canQuote = isLoaded && change.addOnsMerged && days.length > 0
  const getQuoteAgain = () => void dispatch(getCustomOfferQuote({ bookingId, offer: quoted }))
  const getQuote = useEffectEvent(getQuoteAgain)
  const content = JSON.stringify(quoted)
  useEffect(() => {
    if (!canQuote) return
    const waiting = setTimeout(() => getQuote(), QUOTE_DELAY)
    return () => clearTimeout(waiting)
  }, [canQuote, content])

  function writePrice({ isSubtotal, discount, price }: ReceiptLineItem) {
    if (isSubtotal) return money(details.list_price?.total)
    return money(discount ? 0 : price)
  }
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
    /** Otherwise it invites the guest to book. */
    isChange,
    listing,
    isListingHeld: isLoaded,
    /** Without the booked listing the offer has no price. */
    hasListingFailed: hasFailed && !isLoaded,
    getListingAgain: load,
    currency: getCurrencyFromListing(details.listing),
    cleaningIsActive,
    isFSV,
    /** What the space costs now. */
    spaceRentalLineItems: spaceRentalItems.map((item) => ({
      ...item,
      price: writePrice(item),
      onPress: item.discount ? () => openTooltipSheet(<DiscountsBottomSheet />) : item.onPress,
    })),
    values,
    updateValues,
    /** An emptied field would be sent as 0, which the host has not asked for. */
    lacksAmount: shownAmounts.includes(''),
    prepaidMenuAddOns,
    isSubmitting,
    getQuoteAgain,
    sendCustomOfferRequest(sending: Sending) {
      const { explanation } = values
      const written = buildCustomOfferPayload({ ...offer, ...sending, explanation })
      dispatch(sendCustomOffer({ bookingId, offer: written }))
    },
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

const CustomOfferQuoteContext = createContext<ReturnType<typeof useOffer> | null>(null)

type Props = PropsWithChildren<{ booking: BookingBundle }>

/** Tells all steps of an offer which booking it is for. */
export const CustomOfferQuoteContextProvider = ({ booking, children }: Props) => (
  <CustomOfferQuoteContext value={useOffer(booking)}>{children}</CustomOfferQuoteContext>
)

/** Only for screens inside the provider. */
export function useCustomOfferQuote() {
  const offer = useContext(CustomOfferQuoteContext)
  if (!offer) throw new Error('There is no offer around this screen')
  return offer
}
