import { localized, localizedWithArgs } from 'app/i18n/localized'

type Refund = {
  amount: number
  /** As the server sends it, such as "50%". */
  refundPercent?: string
  /** "refund" or "credit refund", in the user's language. */
  refundType: string
}

/** The caption of a line in a cancellation's breakdown. */
export const getRefundLabel = ({ amount, refundPercent = '100%', refundType }: Refund) =>
  amount > 0
    ? `(${localizedWithArgs('common.percent', parseFloat(refundPercent))} ${refundType})`
    : `(${localized('manage_booking.cancellation_details.breakdown.no_refund')})`
