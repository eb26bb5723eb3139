import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import type { ReasonOption } from 'app/screens/ManageBooking/declineReasons'

export type Reason = readonly [label: TextUnder<'bookings'>, value: string]

/** A list of reasons to choose from. The keys are their positions, counted from 1. */
export const getReasonOptions = (...rows: Reason[]): ReasonOption[] =>
  rows.map(([label, value], index) => ({
    key: String(index + 1),
    label: localized(`bookings.${label}`),
    value,
  }))
