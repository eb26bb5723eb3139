import { EventIcon, MeetingIcon, ProductionIcon } from 'app/icons/namedIcons'
import { UseType } from 'app/records/listings/useTypes'

/** The use types that a space can have listings for, in the order of its rows. */
export const listingTypes = [
  {
    useType: UseType.Meeting,
    Icon: MeetingIcon,
    title: 'listing_type_meetings',
    enable: 'actions.enable_meetings',
  },
  {
    useType: UseType.Production,
    Icon: ProductionIcon,
    title: 'listing_type_productions',
    enable: 'actions.enable_production',
  },
  {
    useType: UseType.Event,
    Icon: EventIcon,
    title: 'listing_type_events',
    enable: 'actions.enable_events',
  },
] as const

export type ListingType = (typeof listingTypes)[number]
