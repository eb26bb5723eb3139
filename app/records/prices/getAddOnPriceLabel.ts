import { CostBasis } from 'app/basics/enumerations'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { type AddOnModel, getAddOnCountLabel } from 'app/services/listings/addOnsConverter'

/** "$25/person" as "$25 / 1 person"; a price without a unit stays as it is. */
export function getAddOnPriceLabel({
  costDisplay,
  costBasis,
}: Partial<Pick<AddOnModel, 'costDisplay' | 'costBasis'>>) {
  if (!costDisplay?.includes('/')) return costDisplay ?? ''
  const [price] = costDisplay.split('/')
  return `${price.trim()} / 1 ${getAddOnCountLabel(0, costBasis) ?? ''}`.trim()
}

/** The add-on at another price for the same unit. */
export function withPrice<Item extends Partial<AddOnModel>>(addOn: Item, unitCost: number): Item {
  const { costBasis, currencyType } = addOn
  const unit = getAddOnCountLabel(1, costBasis)
  const price = localizedCurrencyNative(unitCost, currencyType, null, true)
  const separator = costBasis === CostBasis.FlatFee ? ' ' : ' / '
  return { ...addOn, unitCost, costDisplay: unit ? price + separator + unit : price }
}

/** The price of everything chosen, to the cent where it is not whole. */
export function formatAddOnsTotal(
  addOns: Pick<AddOnModel, 'unitCost' | 'count' | 'currencyType'>[],
) {
  const total = addOns.reduce((sum, { unitCost, count }) => sum + unitCost * count, 0)
  return localizedCurrencyNative(total, addOns.at(0)?.currencyType, null, true)
}
