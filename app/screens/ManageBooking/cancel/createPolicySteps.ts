import { type DateInput, isValid, toDate, formatDateAs } from 'app/i18n/dates'
import { is24HoursCountryFormatting } from 'app/i18n/locale'
import { getDeviceLocale, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import type { normalizeCancellationPolicy } from 'app/screens/ManageBooking/normalizeCancellationPolicy'

type Policy = ReturnType<typeof normalizeCancellationPolicy>

/** The texts of one period in a cancellation policy's timeline. */
export type PolicyStepTexts = {
  label: string
  daysTo: string
  /** Null where the period has no deadline. */
  date: string | null
  time: string
  /** This refund is no longer available. */
  isInactive: boolean
  isPastDate: boolean
}

const MINUTE = 60_000
const text = textsUnder('bookings.cancel_booking')
const daysTo = (days: string | number) =>
  localizedWithArgs(`bookings.cancel_booking.${days === 1 ? 'day' : 'days'}_to_event`, days)

/** In the time zone of the space. */
function formatMoment(value: DateInput | undefined, timezone?: string) {
  if (!value || !timezone || !isValid(toDate(value))) return { date: null, time: '' }
  const uses24HourClock = is24HoursCountryFormatting(getDeviceLocale())
  return {
    date: formatDateAs(value, 'MMM D', { timezone }),
    time: formatDateAs(value, uses24HourClock ? 'HH:mm O' : 'h:mm A O', { timezone }),
  }
}

/** The deadline itself is already too late, so the minute before it is shown. */
const formatDeadline = (date: Date | undefined, timezone?: string) => ({
  ...formatMoment(date && new Date(+date - MINUTE), timezone),
  isPastDate: !!date && date < new Date(),
})

/**
 * The periods of a policy, the last one first. `activeStep` is the one with a refund of this percentage, counted
 * from 1.
 */
export function createPolicySteps(policy: Policy, percentage: number) {
  if (!policy) return { steps: [], activeStep: 0 }
  const { noRefund, halfRefund, fullRefund, timezone } = policy
  const steps = [
    {
      label: text('no_refund'),
      daysTo: daysTo(noRefund.daysFrom),
      ...formatMoment(noRefund.date, timezone),
      isPastDate: false,
    },
  ]
  let activeStep = 1
  if (halfRefund) {
    steps.push({
      label: `${text('half_refund')}*`,
      daysTo: daysTo(`${halfRefund.daysFrom}-${halfRefund.daysTo}`),
      ...formatDeadline(halfRefund.date, timezone),
    })
    if (percentage === 50 || percentage === 100) activeStep = steps.length
  }
  steps.push({
    label: text('full_refund'),
    daysTo: daysTo(`${fullRefund.daysTo}+`),
    ...formatDeadline(fullRefund.date, timezone),
  })
  if (percentage === 100) activeStep = steps.length
  return {
    steps: steps.map((step, index): PolicyStepTexts => ({
      ...step,
      isInactive: index + 1 > activeStep,
    })),
    activeStep,
  }
}
