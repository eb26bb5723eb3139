import { AddOnChargeTypes } from 'app/basics/enumerations'
import { shiftDecimal } from 'app/basics/shiftDecimal'
import type { AddOnCharge, AddOnRecord } from 'app/services/listings/addOnsConverter'
import type { AddonForm } from './addonForm'

/** Numbers stay text, as the host has entered them, until they are sent. */
export type TaxRow = { name: string; percent: number | string }

/** An amount of money if `unit` is true, otherwise a percentage. */
export type FeeRow = { name: string; unit: boolean; amount: number | string }

export type PriceUnit = { id: string; name: string }

/** The server's unit for a rate. Its amount is a fraction: 0.1 is 10 percent. */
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
    // As the field shows it: it may have been a rate of 8.875 percent before.
    amount: unit ? Number(Number(amount).toFixed(2)) : shiftDecimal(amount, -2),
  })),
]

/** Converts an add-on's charges into the rows of the form. */
export function toChargeRows(charges: AddOnCharge[] = []): { taxes: TaxRow[]; fees: FeeRow[] } {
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

type AddonValues = AddonForm & {
  spaceId: string | null
  currencySymbol: string
  ssoId?: string
}

/** The request body that creates or updates an add-on, without what isn't chosen yet. */
export const buildCreateAddonPayload = (form: AddonValues) => ({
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

/** The form fields from which each field of the request body is built. */
const formFieldsOf: Partial<Record<keyof CreateAddonPayload, (keyof AddonForm)[]>> = {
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

/**
 * The current values of the fields that the host hasn't changed, so that a save doesn't undo the changes of another
 * device.
 */
export function pickUnchanged({ count, ...current }: AddOnRecord, changes: Partial<AddonForm>) {
  // An add-on without a limit has `undefined` here, which removes the form's stale limit from the request.
  const stored = { ...current, count: count || undefined }
  const isUnchanged = ([name]: [string, unknown]) =>
    formFieldsOf[name as keyof CreateAddonPayload]?.every((field) => !(field in changes))
  return Object.fromEntries(Object.entries(stored).filter(isUnchanged))
}
