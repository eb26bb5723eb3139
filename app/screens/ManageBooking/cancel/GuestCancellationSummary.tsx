/*
 * Lists what a guest gets back for a cancelled booking, from the figures that getGuestFigures
 * derives from the contract snapshot. Two helpers build the refund lines: one for amounts that
 * follow the refund percentage, the other for those without a known percentage. Discounts and a
 * credit bonus follow in green, and below the divider stand the totals in credits and in money,
 * which can both appear. The totals are taken from the figures and not added up here.
 */
import { Divider } from 'app/components/layout/Divider'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'
import { getGuestFigures } from './cancellationFigures'
import { getRefundLabel } from './getRefundLabel'
import { SummaryRow } from './SummaryRow'

const text = textsUnder('bookings.cancel_booking')

/** The guest's refund, line by line. */
export function GuestCancellationSummary({ snapshot }: { snapshot: ContractSnapshot }) {
  const figures = getGuestFigures(snapshot)
  const { refundPercent, creditIncentive, creditRefundAmount, cashRefundAmount } = figures
  const money = useMoney(figures.currencyType)
  const refundType = text(figures.isCreditRefund ? 'credit_refund' : 'refund')

  // These are the booked amounts, against which the refunded ones are compared to detect a partial
  // refund.
  const { price } = figures

  // An empty percent means no caption, while undefined still asks getRefundLabel for one, so the
  // two must not be interchanged. The label doubles as the React key for the mapped charges, which
  // therefore need distinct labels.
  const row = (label: string, amount: number, percent?: string) => (
    <SummaryRow
      key={label}
      label={label}
      price={money(amount)}
      caption={percent === '' ? '' : getRefundLabel({ amount, refundPercent: percent, refundType })}
    />
  )
  /** A line without a known percentage: if only a part was refunded, it has no caption. */
  const rowWithoutPercent = (label: string, amount: number, booked: number) =>
    row(label, amount, amount > 0 && amount < booked ? '' : undefined)
  // Space rental and processing are listed even at zero, add-ons and cleaning follow their own
  // flags, and the other refund lines need an amount above zero. For a line without a percentage,
  // 40 of 100 refunded has no caption, whereas 100 of 100 or 0 of 100 gets one from
  // getRefundLabel.
  return (
    <>
      {row(
        localized('components.space_rental.title.space_rental'),
        figures.spaceRentalRefund,
        refundPercent,
      )}
      {figures.charges.map(({ label, refund }) => row(label, refund, refundPercent))}
      {figures.showAddons && row(text('add_ons'), figures.addOnsRefund, refundPercent)}
      {figures.discounts.map((discount, index) => (
        <DiscountRowItem key={index} discount={discount} currencyType={figures.currencyType} />
      ))}
      {figures.showCleaningFee &&
        rowWithoutPercent(text('cleaning'), figures.cleaningFeeRefund, price.cleaning)}
      {figures.includedItems > 0 &&
        rowWithoutPercent(
          localized('components.price_details.prepaid_menu.subtitle'),
          figures.includedItems,
          price.includedItems,
        )}
      {figures.gratuity > 0 &&
        rowWithoutPercent(text('staff_gratuity'), figures.gratuity, price.gratuity)}
      {rowWithoutPercent(text('processing'), figures.processingRefund, price.processing)}
      {figures.salesTax > 0 &&
        rowWithoutPercent(
          localized('components.space_rental.subtitle.sales_tax'),
          figures.salesTax,
          price.salesTax,
        )}
      {figures.splitPaymentFee > 0 &&
        rowWithoutPercent(
          localized('screens.checkout.label.pay_part_now_line_item'),
          figures.splitPaymentFee,
          price.splitPaymentFee,
        )}
      {creditIncentive > 0 && (
        <SummaryRow
          label={localized('manage_booking.cancellation_details.breakdown.credit_bonus')}
          price={money(creditIncentive)}
          isGreen
        />
      )}
      <Divider variant="extraSmall" />
      {creditRefundAmount > 0 && (
        <SummaryRow label={text('credit_amount')} price={money(creditRefundAmount)} />
      )}
      {cashRefundAmount > 0 && (
        <SummaryRow label={text('refund_amount')} price={money(cashRefundAmount)} />
      )}
    </>
  )
}

type DiscountProps = {
  /**
   * NonNullable is needed because the list is optional on the booking; the index then picks the
   * type of one entry.
   */
  discount: NonNullable<SpaceRentalBooking['discounts']>[number]
  currencyType: string
}

/** A discount of the cancelled booking. */
function DiscountRowItem({ discount, currencyType }: DiscountProps) {
  const money = useMoney(currencyType)
  // A missing value or amount counts as zero, so the formatting below does not receive undefined.
  // The maximum has no default, since its absence decides whether it is mentioned.
  const { discount_str, apply_as, value = 0, max_amount, discount_amount = 0 } = discount
  // The const assertion keeps the exact key in the type; a plain string would no longer be checked
  // against the known texts.
  const key = (name: 'percent_off' | 'value_off' | 'max_amount') =>
    `inbox.prepare_discount_fields.${name}` as const
  // For PERCENT_OFF with a value of 10 and a maximum of 50, the percent text with 10 is followed
  // by the maximum text with 50 as money. Other kinds are treated as a fixed amount, and a maximum
  // of zero is left out.
  const getLabel = () =>
    (apply_as === 'PERCENT_OFF'
      ? localizedWithArgs(key('percent_off'), value)
      : localizedWithArgs(key('value_off'), money(value))) +
    (max_amount ? localizedWithArgs(key('max_amount'), money(max_amount)) : '')
  // A description from the booking takes precedence, and an empty one falls back to the built
  // label. The amount is stored as a positive number and negated for display: 25 is shown as -25.
  return <SummaryRow label={discount_str || getLabel()} price={money(-discount_amount)} isGreen />
}
