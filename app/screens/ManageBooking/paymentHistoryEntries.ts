import { LocaleCurrencies } from 'app/basics/enumerations'
import { CLASSIC_PAYMENT_FORMATTING } from 'app/i18n/datePatterns'
import { toDate, formatDateAs } from 'app/i18n/dates'
import { capitalizeFirstLetterText, convertToSentenceCase } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import {
  PaymentMethodTypes,
  PaymentStatus,
  type PaymentRecord,
} from 'app/records/bookings/payments'

export type PaymentHistoryEntry = ReturnType<typeof formatRecord>

const { Scheduled, Authorized, Captured, Released, Failed, Releasing, Cancelled, Held } =
  PaymentStatus

const paymentStatusesText: Partial<
  Record<string, TextUnder<'manage_booking.booking_details.payment_statuses'>>
> = {
  [Authorized]: 'authorized',
  [Captured]: 'captured',
  [Released]: 'released',
  [Failed]: 'failed',
  [Releasing]: 'releasing',
  [Cancelled]: 'canceled',
  [Scheduled]: 'scheduled',
  [Held]: 'held',
}

/** The text of a payment's state; empty for an unknown state. */
export const getPaymentStatusText = (status?: string | null) => {
  const key = paymentStatusesText[status ?? '']
  return key ? localized(`manage_booking.booking_details.payment_statuses.${key}`) : ''
}

const neverPaid: string[] = [Released, Failed, Releasing, Cancelled, Held]

export const isPaymentStruckThrough = (status?: string | null) => neverPaid.includes(status ?? '')

export const hasBeenPaid = ({ obj_state }: PaymentRecord = {}) =>
  ![Scheduled, ...neverPaid].includes(obj_state ?? Scheduled)

/** The part of a refund that returns as credits: what was paid by card is refunded first. */
export function getCreditsRefund(refund: number, records: PaymentRecord[]) {
  const paid = records.filter((record) => record.category === 'booking' && hasBeenPaid(record))
  const sumLeft = (isByCredits: boolean) =>
    paid
      .filter(({ method }) => (method === PaymentMethodTypes.CVCredit) === isByCredits)
      .reduce(
        (sum, { amount = 0, amount_refunded = 0, amount_credited = 0 }) =>
          sum + amount - amount_refunded - amount_credited,
        0,
      )
  const credits = Math.min(sumLeft(true), refund - sumLeft(false))
  return Math.max(Math.round(credits * 100) / 100, 0)
}

/** The label of a payment for a change, made in addition to the two payments of the booking. */
export const getChangePaymentText = ({ method }: PaymentRecord) =>
  method === PaymentMethodTypes.CVCredit
    ? localized('booking.payment.corvantia_credits')
    : convertToSentenceCase(
        localized('manage_booking.host_status.update_booking_additional_payment'),
      )

/** The label of a refund after a change or a cancellation. */
export const getRefundText = () =>
  capitalizeFirstLetterText(localized('bookings.cancel_booking.refund'))

function getMethodText({ method, details, method_desc }: PaymentRecord) {
  if (method === PaymentMethodTypes.Stripe && details && Object.keys(details).length > 0) {
    const { brand = '', last4 = '', exp_month = '', exp_year = '' } = details
    const expiration = localized('manage_booking.booking_details.guest_paid.expiration')
    return `${brand.toUpperCase()} ${last4}  |  ${expiration} ${exp_month}/${exp_year}`
  }
  return method === PaymentMethodTypes.CVCredit
    ? localized('booking.payment.corvantia_credits')
    : method_desc
}

/** The day on which a payment was or will be made. */
export const getPaymentDate = ({ dts_payment_scheduled, date_created }: PaymentRecord = {}) =>
  formatDateAs(dts_payment_scheduled ?? date_created, CLASSIC_PAYMENT_FORMATTING)

function formatRecord(record: PaymentRecord, index: number) {
  const { amount, currency } = record
  const method = getMethodText(record)
  return {
    id: `${method}-${amount}-${index}`,
    method,
    date: getPaymentDate(record),
    amount: amount ?? 0,
    amountRefunded: record.amount_refunded ?? 0,
    creditAmountRefunded: record.amount_credited ?? 0,
    currency: currency ?? LocaleCurrencies.USD,
    status: record.obj_state,
  }
}

const toTimestamp = ({ date }: PaymentHistoryEntry) => +toDate(date, CLASSIC_PAYMENT_FORMATTING)

/** The payments as they are shown, the earliest day first. */
export const formatAndSortHistory = (records: PaymentRecord[]) =>
  records.map(formatRecord).sort((a, b) => toTimestamp(a) - toTimestamp(b) || 0)
