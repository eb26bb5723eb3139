import { type DateInput, isValid, toDate, formatDateAs } from 'app/i18n/dates'
import { is24HoursCountryFormatting } from 'app/i18n/locale'
import { getDeviceLocale, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import type { normalizeCancellationPolicy } from 'app/screens/ManageBooking/normalizeCancellationPolicy'

type Policy = ReturnType<typeof normalizeCancellationPolicy>

/** One period of a cancellation policy as its timeline tells it. */
export type PolicyStepTexts = {
  label: string
  daysTo: string
  /** Null where the period has no deadline. */
  date: string | null
  time: string
  /** Another period holds now. */
  isInactive: boolean
  isPastDate: boolean
}

const MINUTE = 60_000
const text = textsUnder('bookings.cancel_booking')
const daysTo = (days: string | number) =>
  localizedWithArgs(`bookings.cancel_booking.${days === 1 ? 'day' : 'days'}_to_event`, days)

/** As the clocks of the space show it. */
function writeMoment(value: DateInput | undefined, timezone?: string) {
  if (!value || !timezone || !isValid(toDate(value))) return { date: null, time: '' }
  const isLongClock = is24HoursCountryFormatting(getDeviceLocale())
  return {
    date: formatDateAs(value, 'MMM D', { timezone }),
    time: formatDateAs(value, isLongClock ? 'HH:mm O' : 'h:mm A O', { timezone }),
  }
}

/** The deadline is the first moment that is too late. */
const writeDeadline = (date: Date | undefined, timezone?: string) => ({
  ...writeMoment(date && new Date(+date - MINUTE), timezone),
  isPastDate: !!date && date < new Date(),
})

/**
 * The periods of a policy, the last one first, and the number of the one that a refund of this
 * percentage belongs to, counted from 1.
 */
export function createPolicySteps(policy: Policy, percentage: number) {
  if (!policy) return { steps: [], activeStep: 0 }
  const { noRefund, halfRefund, fullRefund, timezone } = policy
  const steps = [
    {
      label: text('no_refund'),
      daysTo: daysTo(noRefund.daysFrom),
      ...writeMoment(noRefund.date, timezone),
      isPastDate: false,
    },
  ]
  let activeStep = 1
  if (halfRefund) {
    steps.push({
      label: `${text('half_refund')}*`,
      daysTo: daysTo(`${halfRefund.daysFrom}-${halfRefund.daysTo}`),
      ...writeDeadline(halfRefund.date, timezone),
    })
    if (percentage === 50 || percentage === 100) activeStep = steps.length
  }
  steps.push({
    label: text('full_refund'),
    daysTo: daysTo(`${fullRefund.daysTo}+`),
    ...writeDeadline(fullRefund.date, timezone),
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
