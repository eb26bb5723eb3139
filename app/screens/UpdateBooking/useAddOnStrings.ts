/*
 * Turns the add-ons of a booking into price lines with a total, and prepares the texts of the
 * add-on whose details are open. The lines come from an offer passed in, the pending contracts, a
 * fetched snapshot or the booking itself, depending on the options and the booking's state.
 * Pressing a line stores its add-on in the state of the managed booking and opens the sheet; the
 * hook then reads the chosen add-on back from there for the detail texts.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { CostBasis } from 'app/basics/enumerations'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import type { PendingContracts } from 'app/records/bookings/bookingContract'
import {
  BookingIdentifiers,
  BookingStatus,
  ContractTypes,
} from 'app/records/bookings/bookingStates'
import { getContractSnapshot, setChosenAddOn } from 'app/screens/ManageBooking/manageBookingSlice'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { getAddOnCountLabel } from 'app/services/listings/addOnsConverter'
import { selectAddonCategoryTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { getAddOnLines, sumAddOnLines } from './addOnLines'

const { Requested, GuestUpdateRequested, HostUpdateRequested } = BookingStatus
/**
 * Typed as plain strings because includes is called with obj_state, which may be any string or
 * missing.
 */
const updateStates: string[] = [GuestUpdateRequested, HostUpdateRequested]

/** The unit of an add-on's price, as in "∕hour" or " flat fee". */
const getOptionalLabel = (costBasis: string) =>
  (costBasis === CostBasis.FlatFee ? SpecialCharacters.Space : SpecialCharacters.Slash) +
  (getAddOnCountLabel(1, costBasis) ?? '')

type Options = {
  /** Uses the add-ons of a pending change. */
  useUpdateContracts?: boolean
  /** Uses the add-ons of the offer that the host is writing. */
  quote?: PendingContracts
}

/** The add-ons of a booking as price lines, and the texts about the one whose details are open. */
export function useAddOnStrings(
  booking: BookingBundle | null,
  { useUpdateContracts = false, quote }: Options = {},
) {
  const dispatch = useDispatch()
  const { openBottomSheet } = useBottomSheet()
  const locale = useUserLocale()
  const bookingId = booking?.details?.booking_id ?? ''
  const { contractSnapshot: snapshot, chosenAddOn } = useManagedBooking(bookingId)
  const nameCategory = useAppSelector(selectAddonCategoryTranslator)
  const { meta: chosen } = chosenAddOn

  // Depends on the booking object and not just its id, so a booking that has been reloaded also
  // fetches a new snapshot. Nothing is requested while there is no booking.
  useEffect(() => {
    if (booking) dispatch(getContractSnapshot({ bookingId }))
  }, [dispatch, bookingId, booking])

  const state = booking?.details?.obj_state ?? ''
  // A booking that is still requested uses its pending contracts whatever the options say. A
  // pending update does so only if the caller asks for it; otherwise the current terms are shown.
  const isPending = state === Requested || (useUpdateContracts && updateStates.includes(state))
  // The booking's own contracts fill in until the snapshot has them.
  const current = snapshot.contracts ?? booking?.contracts
  const contracts = (isPending ? booking?.pending_contracts : current) ?? []
  // An offer overrides everything chosen above. Otherwise the one list serves twice: the master is
  // looked up in it, and the items are filtered out of it below.
  const [master, children] = quote
    ? [quote.master, quote.children ?? []]
    : [findContract(contracts, ContractTypes.Master), contracts]
  // The last argument tells whether the host is looking. Hosts get no line for concierge charges,
  // so their total leaves these out too.
  const lines = getAddOnLines(
    children.filter(({ type }) => type === ContractTypes.Item),
    master,
    booking?.details?.view_as === BookingIdentifiers.HOST,
  )

  const category = nameCategory(chosen?.category, chosen?.category_display_string)
  const subcategory = nameCategory(chosen?.subcategory, chosen?.subcategory_display_string)
  const charges = chosen?.additional_charges ?? []
  const currencyCode = chosen?.currency?.code ?? 'USD'

  // A line without an item gets neither a test ID nor onPress, so it can't be pressed.
  return {
    formattedAddOnsItems: lines.map(({ label, price, item }) => ({
      label,
      price,
      ...(item && {
        testID: testIDs.screens.manageBooking.guestReceipt.addOns.addOnsAddOnsItemContainer,
        onPress() {
          // Chosen before the sheet opens, so that the sheet doesn't start with the previous
          // add-on.
          dispatch(setChosenAddOn({ bookingId, addOn: item }))
          openBottomSheet(BottomSheetNames.AddOns)
        },
      }),
    })),
    totalAddOnsPrice: sumAddOnLines(lines),
    category: `${category} / ${subcategory}`,
    showCategory: Boolean(category && subcategory),
    label: chosen?.label,
    description: chosen?.description,
    price: chosen?.unit_cost,
    currencyCode,
    additionalCharges: charges,
    showAdditionalCharges: charges.length > 0,
    /** "$50.00∕hour • 3 max" */
    getCombinedPrice() {
      // A count of 1, or none, leaves out the limit, and a missing basis leaves out the unit, so
      // the text can shrink to the bare price.
      const { unit_cost, unit_cost_basis: basis, count } = chosen ?? {}
      const price = localizedCurrencyNative(unit_cost, currencyCode, locale)
      const max = localized('manage_booking.booking_details.add_ons_bottom_sheet.max')
      const limit = count && count > 1 ? ` ${SpecialCharacters.Circle} ${count} ${max}` : ''
      return price + (basis ? getOptionalLabel(basis) : '') + limit
    },
  }
}
