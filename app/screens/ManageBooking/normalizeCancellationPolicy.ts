import { addDays, type DateInput, getZoneOffset, toDate } from 'app/i18n/dates'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import { CancellationPolicyIds } from './refunds'

/** In days before the start: all is refunded until `full`, half until `half`, nothing from `none` on. */
const policyDays: Partial<Record<string, { full: number; half?: number; none: number }>> = {
  [CancellationPolicyIds.VeryFlexible]: { full: 1, none: 1 },
  [CancellationPolicyIds.Flexible]: { full: 7, half: 1, none: 1 },
  [CancellationPolicyIds.Standard30Days]: { full: 30, half: 7, none: 7 },
  [CancellationPolicyIds.Standard90Days]: { full: 90, half: 14, none: 14 },
}

const MINUTE = 60_000
const DAY = 1440 * MINUTE

/** Keeps the local time of day, even if daylight saving time begins or ends in between. */
function subtractDays(start: Date, days: number, timezone?: string) {
  if (!timezone) return addDays(start, -days)
  const date = new Date(+start - days * DAY)
  const shift = getZoneOffset(timezone, start) - getZoneOffset(timezone, date)
  return new Date(+date + shift * MINUTE)
}

const toOptionalDate = (date?: string | null) => (date ? toDate(date) : undefined)

/** The periods of a booking's cancellation policy, to be shown in the space's time zone. */
export function normalizeCancellationPolicy(
  policy: SpaceRentalBooking['cancellation_policy'] | null,
  start: DateInput | null | undefined,
  timezone?: string,
) {
  const days = policyDays[policy?.id ?? '']
  if (!policy || !days) return null
  const { full, half, none } = days
  return {
    fullRefund: { date: toOptionalDate(policy.dts_full_refund), daysTo: full },
    ...(half !== undefined && {
      halfRefund: {
        date: toOptionalDate(policy.dts_half_refund),
        daysFrom: full,
        daysTo: half,
      },
    }),
    noRefund: { date: subtractDays(toDate(start), none, timezone), daysFrom: none },
    timezone,
  }
}
