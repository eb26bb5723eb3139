import { localized } from 'app/i18n/localized'
import type { ReasonOption } from 'app/screens/ManageBooking/declineReasons'

/** A list of reasons to choose from. The keys tell them apart by their place. */
export const getReasonOptions = (
  ...rows: (readonly [label: string, value: string])[]
): ReasonOption[] =>
  rows.map(([label, value], index) => ({
    key: String(index + 1),
    label: localized(`bookings.${label}`),
    value,
  }))
