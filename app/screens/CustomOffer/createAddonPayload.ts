import { AddOnChargeTypes } from 'app/basics/enumerations'
import { shiftDecimal } from 'app/basics/shiftDecimal'
import type { AddOnCharge, AddOnRecord } from 'app/services/listings/addOnsConverter'
import type { AddonForm } from './addonForm'

/** Numbers stay the texts that the host has typed until they are sent. */
export type TaxRow = { name: string; percent: number | string }

/** Money when `unit` is true, else a percentage. */
export type FeeRow = { name: string; unit: boolean; amount: number | string }

export type PriceUnit = { id: string; name: string }

/** A tax or a fee as the server keeps it; a rate is a fraction. */
const PERCENT = '%'

const getCharges = (taxes: TaxRow[], fees: FeeRow[], currencySymbol: string) => [
  ...taxes.map(({ name, percent }) => ({
    charge_type: AddOnChargeTypes.Tax,
    charge_unit: PERCENT,
    label: name,
    amount: shiftDecimal(percent, -2),
  })),
  ...fees.map(({ name, unit, amount }) => ({
    charge_type: AddOnChargeTypes.Fee,
    charge_unit: unit ? currencySymbol : PERCENT,
    label: name,
    amount: unit ? Number(amount) : shiftDecimal(amount, -2),
  })),
]

/** The rows with which an add-on's charges are edited. */
export function readCharges(charges: AddOnCharge[] = []): { taxes: TaxRow[]; fees: FeeRow[] } {
  const ofType = (type: string) => charges.filter(({ charge_type }) => charge_type === type)
  return {
    taxes: ofType(AddOnChargeTypes.Tax).map(({ label = '', amount = 0 }) => ({
      name: label,
      percent: shiftDecimal(amount, 2),
    })),
    fees: ofType(AddOnChargeTypes.Fee).map(({ label = '', amount = 0, charge_unit }) => {
      const unit = charge_unit !== PERCENT
      return { name: label, unit, amount: unit ? Number(amount) : shiftDecimal(amount, 2) }
    }),
  }
}

type WrittenAddon = AddonForm & {
  spaceId: string | null
  currencySymbol: string
  ssoId?: string
}

/** The body that creates or changes an add-on. What isn't chosen yet is left out. */
export const buildCreateAddonPayload = (form: WrittenAddon) => ({
  space_id: form.spaceId,
  additional_charges: getCharges(form.taxes, form.fees, form.currencySymbol),
  unit_cost_basis: form.priceUnit?.id,
  sso_id: form.ssoId,
  label: form.itemName,
  unit_cost: form.price,
  description: form.description,
  category: form.category.id,
  subcategory: form.subCategory.id,
  visible_on_listing: form.showOnListing,
  image_ids: form.imageId ? [form.imageId] : [],
  ...(form.maxQuantity !== 0 && { count: form.maxQuantity }),
})

export type CreateAddonPayload = ReturnType<typeof buildCreateAddonPayload>

/** From which words of the form each field is written. */
const wordsOf: Partial<Record<keyof CreateAddonPayload, (keyof AddonForm)[]>> = {
  label: ['itemName'],
  unit_cost: ['price'],
  unit_cost_basis: ['priceUnit'],
  description: ['description'],
  category: ['category'],
  subcategory: ['subCategory'],
  count: ['maxQuantity'],
  additional_charges: ['taxes', 'fees'],
  visible_on_listing: ['showOnListing'],
  image_ids: ['imageId'],
}

/** The fields that were not touched in the form, as the add-on holds them now. */
export function pickUntouched({ count, ...now }: AddOnRecord, touched: Partial<AddonForm>) {
  // Without a limit none is sent, also where the form still knows one.
  const stored = { ...now, count: count || undefined }
  const isUntouched = ([name]: [string, unknown]) =>
    wordsOf[name as keyof CreateAddonPayload]?.every((word) => !(word in touched))
  return Object.fromEntries(Object.entries(stored).filter(isUntouched))
}
