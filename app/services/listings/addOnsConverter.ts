import { localized } from 'app/i18n/localized'
import { AddOnCategory, CostBasis } from './enumerations'

/** An add-on of a listing's inventory. */
export type AddOnRecord = {
  _id?: string
  image_ids?: string[]
  category?: string
  category_display_string?: string
  subcategory?: string
  subcategory_display_string?: string
  cost_display_string?: string | null
  count?: number | null
  description?: string
  label?: string
  additional_charges?: unknown
  currency?: { symbol?: string; code?: string }
  unit_cost_basis?: string
  unit_cost?: number
  visible_on_listing?: boolean
  active?: boolean
  modified?: unknown
  created?: unknown
  type?: string
}

const words: Record<string, [one: string, many: string]> = {
  [CostBasis.FlatFee]: ['flat fee', 'flat fee'],
  [CostBasis.PerFee]: ['fee', 'fees'],
  [CostBasis.PerPerson]: ['person', 'people'],
  [CostBasis.PerItem]: ['item', 'items'],
  [CostBasis.PerHour]: ['hour', 'hours'],
}

/** The unit of an add-on's price, in English when `raw`. */
export function getAddOnCountLabel(count: number, costBasis?: string, raw = false) {
  const word = words[costBasis ?? '']?.[count > 1 ? 1 : 0]
  if (!word || raw) return word
  return localized(`screens.add_ons.labels.${word.replace(' ', '_')}`)
}

/** The server writes the price's unit in English only. */
function localizeCost({ cost_display_string: text, unit_cost = 0, unit_cost_basis }: AddOnRecord) {
  const word = getAddOnCountLabel(unit_cost, unit_cost_basis, true)
  if (!text || !word) return text || null
  return text.replace(word, () => getAddOnCountLabel(unit_cost, unit_cost_basis) ?? word)
}

/** A field's default holds only where the server leaves the field out. */
const convertAddOn = ({
  category = AddOnCategory.OTHER,
  description = '',
  unit_cost = 0,
  visible_on_listing = false,
  subcategory = '',
  subcategory_display_string = '',
  active = true,
  type = '',
  ...record
}: AddOnRecord) => ({
  _id: record._id,
  displayImage: record.image_ids?.[0],
  category: record.category_display_string,
  costDisplay: localizeCost({ ...record, unit_cost }),
  /** Most units that a guest may order. */
  maxCount: record.count || 9999,
  description,
  /** Units that the guest has chosen. */
  count: 0,
  name: record.label,
  /** Whether the whole description is shown. */
  textShown: false,
  lengthMore: (description ?? '').length > 45,
  additionalCharges: record.additional_charges,
  currencySymbol: record.currency?.symbol,
  currencyType: record.currency?.code,
  costBasis: record.unit_cost_basis,
  unitCost: unit_cost,
  visible: visible_on_listing,
  category_id: category,
  subcategory_id: subcategory,
  subcategoryDisplayString: subcategory_display_string,
  active,
  modified: record.modified,
  created: record.created,
  type,
})

export type AddOnModel = ReturnType<typeof convertAddOn>

export const addOnsConverter = (records?: AddOnRecord[] | null): AddOnModel[] =>
  (records ?? []).map(convertAddOn)
