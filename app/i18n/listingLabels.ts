import { capitalizeFirstLetterText } from './labels'
import { localized, localizedWithArgs } from './localized'
import { localizedCount } from './localizedCount'
import type { TextKey } from './textKeys'

type HostResponsiveness = { bucket?: unknown; hours?: number | string | null }

/** Within how many hours a host responds; null if unknown. */
export function localizeHostResponsiveness(responsiveness?: HostResponsiveness | null) {
  const { bucket, hours } = responsiveness ?? {}
  if (!bucket || !hours) return null
  const key =
    Number(hours) >= 2 ? 'common.host_responds_within.hours' : 'common.host_responds_within.hour'
  return localizedWithArgs(key, hours)
}

/** @internal */
export const ParkingTypes = {
  FreeOnPremise: '01_free_on_premise',
  PaidOnPremise: '02_paid_on_premise',
  FreeStreet: '03_free_street',
  MeteredStreet: '04_metered_street',
  Valet: '05_valet',
  NearbyLot: '06_nearby_lot',
}

const parkingKeys: Record<string, TextKey | undefined> = {
  [ParkingTypes.FreeOnPremise]: 'common.parking_types.free_on_premise',
  [ParkingTypes.PaidOnPremise]: 'common.parking_types.paid_on_premise',
  [ParkingTypes.FreeStreet]: 'common.parking_types.free_street',
  [ParkingTypes.MeteredStreet]: 'common.parking_types.metered_street',
  [ParkingTypes.Valet]: 'common.parking_types.valet',
  [ParkingTypes.NearbyLot]: 'common.parking_types.nearby_lot',
}

/** Undefined for a kind of parking that the app doesn't know. */
export function localizeParkingTypes(code: string) {
  const key = parkingKeys[code]
  return key && localized(key)
}

/** "12 people"; an empty string for 0 or no number. */
export function localizeEventAttendancePlaceholder(count?: number | string | null) {
  const people = parseInt(String(count), 10)
  return people ? localizedCount('common.labels.people_count', people) : ''
}

const eventKeys: Record<string, TextKey | undefined> = {
  Event: 'screens.event_details.event_descriptions.event',
  'Off-Site': 'screens.event_details.event_descriptions.meeting',
  Production: 'screens.event_details.event_descriptions.production',
}

/** The kind of event, by the use type of a listing or booking. */
export function localizeEventDescriptionPlaceholder(useType?: string | null) {
  const key = eventKeys[useType ?? '']
  return capitalizeFirstLetterText(key ? localized(key) : useType)
}
