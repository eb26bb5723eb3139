/*
 * Lists what a host still earns after a cancellation, from the figures that getHostFigures derives
 * from the contract snapshot. Earnings come first, then the discounts and the service fee as
 * deductions, and below the divider the new payout. That total is taken from the figures, so
 * adding or hiding a line here does not change it.
 */
import { Divider } from 'app/components/layout/Divider'
import { localized, textsUnder } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'
import { getHostFigures } from './cancellationFigures'
import { SummaryRow } from './SummaryRow'

const text = textsUnder('bookings.cancel_booking')
const breakdown = textsUnder('manage_booking.cancellation_details.breakdown')

/** The host's remaining payout, line by line. */
export function HostCancellationSummary({ snapshot }: { snapshot: ContractSnapshot }) {
  const figures = getHostFigures(snapshot)
  const money = useMoney(figures.currencyType)
  // Prepaid items and gratuity are hidden at zero, while add-ons and cleaning depend on their
  // flags and can show a zero. Deductions are positive in the figures and negated here: a service
  // fee of 30 is shown as -30. Discounts are keyed by index, so two with the same title do not
  // clash.
  return (
    <>
      <SummaryRow
        label={localized('components.space_rental.title.space_rental')}
        price={money(figures.spaceRentalPayout)}
      />
      {figures.charges.map(({ label, payout }) => (
        <SummaryRow key={label} label={label} price={money(payout)} />
      ))}
      {figures.showAddons && (
        <SummaryRow label={text('add_ons')} price={money(figures.addOnsPayout)} />
      )}
      {figures.includedItemsPayout > 0 && (
        <SummaryRow
          label={localized('components.price_details.prepaid_menu.subtitle')}
          price={money(figures.includedItemsPayout)}
        />
      )}
      {figures.gratuityPayout > 0 && (
        <SummaryRow label={text('staff_gratuity')} price={money(figures.gratuityPayout)} />
      )}
      {figures.showCleaningFee && (
        <SummaryRow label={text('cleaning')} price={money(figures.cleaningFeePayout)} />
      )}
      {figures.discounts.map(({ title, amount }, index) => (
        <SummaryRow key={index} label={title} price={money(-amount)} />
      ))}
      <SummaryRow label={breakdown('service_fee')} price={money(-figures.serviceFee)} />
      <Divider variant="extraSmall" />
      <SummaryRow label={breakdown('new_payout')} price={money(figures.newPayout)} isGreen />
    </>
  )
}
