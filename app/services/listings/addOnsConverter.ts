import { AddOnCategory, CostBasis } from 'app/basics/enumerations'
import {
  boolean,
  array,
  number,
  object,
  string,
  type Unparsed,
  type Schema,
  type Infer,
} from 'app/basics/schema'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localizedValue } from 'app/i18n/localized'

const any: Schema<unknown> = (value) => value

/** A tax or fee on top of the price of an add-on. */
export const addOnCharge = object({
  charge_id: string(),
  charge_type: string(),
  /** "%" or the sign of a currency. */
  charge_unit: string(),
  label: string(),
  cost_display_string: string(),
  amount: number(),
})

export type AddOnCharge = Infer<typeof addOnCharge>

/** An add-on of a listing's inventory. */
export const addOn = object({
  _id: string(),
  image_ids: array(string(), []),
  category: string(AddOnCategory.OTHER),
  category_display_string: string(),
  subcategory: string(''),
  subcategory_display_string: string(''),
  cost_display_string: string(),
  // A text is no quantity: the server then doesn't limit it.
  count: (value) => (typeof value === 'number' ? value : 0),
  description: string(''),
  label: string(),
  additional_charges: array(addOnCharge),
  currency: object({ symbol: string(), code: string() }, {}),
  unit_cost_basis: string(),
  unit_cost: number(0),
  visible_on_listing: boolean(false),
  active: boolean(true),
  modified: any,
  created: any,
  type: string(''),
})

type AddOn = Infer<typeof addOn>

export type AddOnRecord = Unparsed<AddOn>

const unitNames: Record<string, [one: string, many: string]> = {
  [CostBasis.FlatFee]: ['flat fee', 'flat fee'],
  [CostBasis.PerFee]: ['fee', 'fees'],
  [CostBasis.PerPerson]: ['person', 'people'],
  [CostBasis.PerItem]: ['item', 'items'],
  [CostBasis.PerHour]: ['hour', 'hours'],
}

/** The unit of an add-on's price, in English when `raw`. */
export function getAddOnCountLabel(count: number, costBasis?: string, raw = false) {
  const word = unitNames[costBasis ?? '']?.[count > 1 ? 1 : 0]
  if (!word || raw) return word
  return localizedValue('screens.add_ons.labels', word.replace(' ', '_'))
}

/** Translates the price and its unit, singular or plural, which the server returns in English only. */
function localizeCost({ cost_display_string, unit_cost_basis: basis, currency }: AddOn) {
  const cost = cost_display_string?.replace(/^[$£€]([\d.,]+)/, (written, amount: string) =>
    currency.code
      ? localizedCurrencyNative(amount.replaceAll(',', ''), currency.code, null, true)
      : written,
  )
  // Plural first: "items" contains "item".
  for (const count of [2, 1]) {
    const word = getAddOnCountLabel(count, basis, true)
    if (word && cost?.includes(word)) {
      return cost.replace(word, () => getAddOnCountLabel(count, basis) ?? word)
    }
  }
  return cost || null
}

/** Stands for no limit: a guest may order any number of units. */
export const ANY_COUNT = 9999

const convertAddOn = (item: AddOn) => ({
  _id: item._id,
  displayImage: item.image_ids.at(0),
  category: item.category_display_string,
  costDisplay: localizeCost(item),
  /** Most units that a guest may order. */
  maxCount: item.count || ANY_COUNT,
  description: item.description,
  /** Units that the guest has chosen. */
  count: 0,
  name: item.label,
  /** Whether the whole description is shown. */
  textShown: false,
  lengthMore: item.description.length > 45,
  additionalCharges: item.additional_charges,
  currencySymbol: item.currency.symbol,
  currencyType: item.currency.code,
  costBasis: item.unit_cost_basis,
  unitCost: item.unit_cost,
  visible: item.visible_on_listing,
  category_id: item.category,
  subcategory_id: item.subcategory,
  subcategoryDisplayString: item.subcategory_display_string,
  active: item.active,
  modified: item.modified,
  created: item.created,
  type: item.type,
})

export type AddOnModel = ReturnType<typeof convertAddOn>

const addOns = array(addOn, [])

export const addOnsConverter = (records?: AddOnRecord[] | null) => addOns(records).map(convertAddOn)
