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
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { selectActiveBooking } from 'app/records/bookings/bookingsSelectors'
import { buildCustomOfferPayload } from 'app/screens/CustomOffer/customOfferPayload'
import {
  selectCustomOfferAmounts,
  selectPrepaidMenuAddons,
} from 'app/screens/CustomOffer/customOfferSelectors'
import { getCustomOfferQuote, sendCustomOffer } from 'app/screens/CustomOffer/customOfferSlice'
import { selectActiveListing, selectListingError } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import {
  extractContractInformation,
  type ReceiptLineItem,
} from 'app/records/prices/receipt/extractContractInformation'
import {
  selectAddOnsAreMerged,
  selectGuestUpdateReviewDates,
  selectInitialQuoteAddOnsIds,
  selectNumOfUpdateGuests,
  selectUpdatedAddons,
} from 'app/screens/UpdateBooking/updateBookingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { DiscountsBottomSheet } from './DiscountsBottomSheet'
import { useOfferOutcome } from './useOfferOutcome'

/** So long after the last change a new price is asked for. */
const QUOTE_DELAY = 200

type Sending = { hostSEPRequired?: boolean; policyAccepted?: boolean }

/** What the steps of an offer share, and the price that follows what is written in them. */
function useOffer(bookingId: string) {
  const dispatch = useDispatch()
  const { details = {}, contracts } = useAppSelector(selectActiveBooking) ?? {}
  const listing = useAppSelector(selectActiveListing)
  const amounts = useAppSelector(selectCustomOfferAmounts)
  const days = useAppSelector(selectGuestUpdateReviewDates)
  const areAddOnsMerged = useAppSelector(selectAddOnsAreMerged)
  const money = useMoney(getCurrencyFromListing(listing))
  // Whoever goes a step back to the price finds the message again.
  const [explanation, setExplanation] = useState('')

  const listingId = details.listing?.listing_id ?? ''
  const isFSV = listing.full_service?.active ?? false
  const cleaningIsActive = listing.cleaning_fee?.obj_state === 'ACTIVATED' && !isFSV
  const offer = {
    ...amounts,
    controlId: bookingId,
    hostSsoId: useAppSelector(ssoIdSelector) ?? '',
    guestSsoId: details.guest?.sso_id ?? '',
    numOfGuests: useAppSelector(selectNumOfUpdateGuests),
    schedule: convertReviewDatesToSchedule(days),
    selectedAddons: useAppSelector(selectUpdatedAddons),
    initialQuoteAddOnsIds: useAppSelector(selectInitialQuoteAddOnsIds),
    prepaidMenuAddOns: useAppSelector(selectPrepaidMenuAddons),
    cleaningIsActive,
  }

  useOfferOutcome(bookingId)

  const isListingOpen = listing._id === listingId
  const hasListingFailed = !!useAppSelector(selectListingError) && !isListingOpen
  useEffect(() => {
    if (listingId && !isListingOpen) dispatch(getListing({ listingId }))
  }, [dispatch, listingId, isListingOpen])

  const quoted = buildCustomOfferPayload(offer)
  // Without the listing's word on the add-ons they have no price.
  const canQuote = isListingOpen && areAddOnsMerged && days.length > 0
  const getQuote = useEffectEvent(() => void dispatch(getCustomOfferQuote(quoted)))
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
    cleaningIsActive,
    isFSV,
    isListingOpen,
    /** Without the booked listing the offer has no price. */
    hasListingFailed,
    getListingAgain: () => void dispatch(getListing({ listingId })),
    /** What the space costs now. */
    spaceRentalLineItems: spaceRentalItems.map((item) => ({
      ...item,
      price: writePrice(item),
      onPress: item.discount ? () => openTooltipSheet(<DiscountsBottomSheet />) : item.onPress,
    })),
    explanation,
    setExplanation,
    getQuoteAgain: () => dispatch(getCustomOfferQuote(quoted)),
    sendCustomOfferRequest: (sending: Sending) =>
      dispatch(sendCustomOffer(buildCustomOfferPayload({ ...offer, ...sending, explanation }))),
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

type Props = PropsWithChildren<{ bookingId: string }>

export const CustomOfferQuoteContextProvider = ({ bookingId, children }: Props) => (
  <CustomOfferQuoteContext value={useOffer(bookingId)}>{children}</CustomOfferQuoteContext>
)

/** Only for screens inside the provider. */
export function useCustomOfferQuote() {
  const offer = useContext(CustomOfferQuoteContext)
  if (!offer) throw new Error('There is no offer around this screen')
  return offer
}
