import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import {
  findContract,
  getReviewsDatesAddOnsFromActiveBooking,
} from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingStatus, ContractTypes } from 'app/records/bookings/bookingStates'
import { selectListingAddOns } from 'app/records/listings/listingSelectors'
import { resetCustomOfferState } from 'app/screens/CustomOffer/customOfferSlice'
import { selectSpaceAddOns } from 'app/screens/CustomOffer/spaceAddOnsSelectors'
import { getAllAddons } from 'app/screens/CustomOffer/spaceAddOnsSlice'
import { getBookedAddOns } from 'app/screens/UpdateBooking/getBookedAddOns'
import {
  mergeListingAddons,
  resetGuestUpdate,
  setInitialQuoteItems,
} from 'app/screens/UpdateBooking/updateBookingSlice'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { useDispatchOnUnmount } from 'app/services/state/useDispatchOnUnmount'
import { useAppSelector } from 'app/session/useAppSelector'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'

/** The add-ons of the booked space; null while they load, and those of its listing if that fails. */
function useSpaceAddOns(spaceId: string, listingId: string) {
  const { addOns, hasFailed } = useAppSelector((state) => selectSpaceAddOns(state, spaceId))
  const ofListing = useAppSelector((state) => selectListingAddOns(state, listingId))
  return addOns ?? (hasFailed ? ofListing : null)
}

/** Initialises the offer with the terms of the booking, and resets it when the first step unmounts. */
export function useSeedOffer(booking: BookingBundle) {
  const dispatch = useDispatch()
  const { bookingId, listing, isFSV, isListingLoaded } = useCustomOfferQuote()
  const spaceId = booking.details?.space?.space_id ?? ''
  const addOns = useSpaceAddOns(spaceId, listing._id)

  const isPending = booking.details?.obj_state === BookingStatus.Requested
  const contracts = isPending ? booking.pending_contracts : booking.contracts

  const seed = useEffectEvent(() => {
    const { dates } = getReviewsDatesAddOnsFromActiveBooking(booking)
    dispatch(getAllAddons(spaceId))
    dispatch(setInitialQuoteItems({ bookingId, dates, addOns: getBookedAddOns(contracts) }))
  })
  useEffect(() => seed(), [bookingId])
  useDispatchOnUnmount(resetGuestUpdate({ bookingId }))
  useDispatchOnUnmount(resetCustomOfferState({ bookingId }))

  const merge = useEffectEvent(() => {
    if (!addOns) return
    const agreedPrices = new Map(
      getBookedAddOns(contracts).map(({ _id, unitCost }) => [_id, unitCost]),
    )
    const findAgreedPrice = ({ _id = '' }: AddOnModel) => agreedPrices.get(_id)
    const sums = findContract(contracts, ContractTypes.Master)?.calculations
    const menus = addOns.filter(({ type }) => type === 'included')
    const agreedTotal = menus.reduce((total, menu) => total + (findAgreedPrice(menu) ?? 0), 0)
    // A menu that costs nothing is in no contract.
    const priceOfOthers = agreedTotal === sums?.included_items_guest ? 0 : undefined
    const listingAddOns = addOns.map((addOn) => {
      if (addOn.type !== 'included') return addOn
      return { ...addOn, unitCost: findAgreedPrice(addOn) ?? priceOfOthers ?? addOn.unitCost }
    })
    const kind = { mergePrepaidAddOns: isFSV, isCustomOffer: true }
    dispatch(mergeListingAddons({ bookingId, listingAddOns, ...kind }))
  })
  useEffect(() => {
    if (isListingLoaded) merge()
  }, [isListingLoaded, addOns])
}
