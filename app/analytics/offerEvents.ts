/*
 * Sends the events of a host's custom offer, from the first attempt through each completed step to
 * submission. The viewed and submitted events start from `offer`, which joins the listing's
 * properties with those of the contract or, without one, the booking. They then gain the fixed
 * host flags and pass through `withoutPrivateFields` last. The step event builds its own nested
 * payload.
 */
import type { Properties } from 'app/platform/reports/analyticsClient'
import { CuratedListingData, type ListingForEvents } from './curatedListingData'
import {
  contractsOf,
  transformBookingData,
  transformContract,
  type BookingForEvents,
  type ContractForEvents,
  type Contracts,
} from './offerPayloads'
import { mergeDefined, send } from './send'

export const TrackCustomOfferAttempt = () =>
  send('form attempt', { 'form name': 'bookings-update-form' })

/** These events contain neither the address nor the host's personal data. */
const privateFields = [
  'zip',
  'ownerLastName',
  'ownerFirstName',
  'ownerAvatarId',
  'neighborhood',
  'longitude',
  'latitude',
]

/**
 * Compares the names at the top level and returns a new object, leaving the one passed in
 * unchanged.
 */
const withoutPrivateFields = (properties: Properties) =>
  Object.fromEntries(Object.entries(properties).filter(([name]) => !privateFields.includes(name)))

function offer(
  booking: BookingForEvents,
  listing: ListingForEvents = {},
  contract?: Contracts,
  subcontracts?: ContractForEvents[],
) {
  // Even an empty listing yields some properties, such as a tier count of 0 and `fandb_listing`
  // false.
  const listingProperties = CuratedListingData(listing)
  // An empty object or array counts as no contract, so the booking supplies the data. The order of
  // the merge differs between the two branches: the listing comes first without a contract and
  // last with one.
  if (!contract || Object.keys(contract).length === 0) {
    return mergeDefined(listingProperties, transformBookingData(booking))
  }
  return mergeDefined(
    transformContract({ contract, subcontracts, bookingObj: booking }),
    listingProperties,
  )
}

/**
 * Spread after the result of `offer`, so these values win over flags of the same name from a
 * contract or booking.
 */
const byHost = { is_edit_offer: false, is_host_update: true }

type View = { booking: BookingForEvents; contract?: Contracts; activeListing?: ListingForEvents }

export const TrackCustomOfferFormViewed = ({ booking, contract, activeListing }: View) =>
  send(
    'custom offer form viewed',
    withoutPrivateFields({ ...offer(booking, activeListing, contract), ...byHost }),
  )

type Step = {
  step: string
  hostSsoId?: string
  guestSsoId?: string
  controlId?: string
  schedule?: unknown
  /** As the host has typed it. */
  customSubtotal?: number | string
  numOfGuests?: number
}

/**
 * `controlId` is sent twice, as the offer's `control_id` and as the `booking_id` of its single
 * item.
 */
export const TrackCustomOfferStepCompleted = (step: Step) =>
  send('custom offer step completed', {
    control_id: step.controlId,
    guest_sso_id: step.guestSsoId,
    host_sso_id: step.hostSsoId,
    ...byHost,
    items: [
      {
        info: {
          booking_id: step.controlId,
          custom_subtotal_amount: step.customSubtotal,
          number_of_guests: step.numOfGuests,
          schedule: step.schedule,
        },
        type: 'BOOKING',
      },
    ],
    step_completed: step.step,
    type: 'OFFER',
  })

type Submission = {
  booking: BookingForEvents
  listing?: ListingForEvents
  contracts?: Contracts
  properties?: Properties
  subcontracts?: ContractForEvents[]
}

export function TrackCustomOfferFormSubmitted({
  booking,
  listing,
  contracts,
  properties = {},
  subcontracts,
}: Submission) {
  // `has_existing_add_ons` is true as soon as one contract has the type `ITEM`. Missing contracts
  // are replaced by an empty list before the search.
  const submitted = {
    ...offer(booking, listing, contracts, subcontracts),
    current_booking_state: booking.obj_state,
    ...byHost,
    has_existing_add_ons: contractsOf(contracts ?? []).some(({ type }) => type === 'ITEM'),
  }
  // The caller's properties are merged before the filter runs, so private names among them are
  // removed too; filtering first would let them through.
  send('custom offer form submitted', withoutPrivateFields(mergeDefined(submitted, properties)))
}
