import type { AddonForm } from './addonForm'

const MIN_NAME = 5
const MIN_DESCRIPTION = 10
const TAX_PERCENT_LIMIT = 35
const FEE_PERCENT_LIMIT = 50
export const MAX_FEE = 99999

/** NaN, which fails every comparison, for text that is no number. */
const parseAmount = (amount: number | string) =>
  String(amount).trim() === '' ? NaN : Number(amount)

const isBetween = (amount: number | string, limit: number) =>
  parseAmount(amount) >= 0 && parseAmount(amount) < limit

/** True marks an error. `nexusState`: the server rejects taxes for this space. */
export function validateAddon({ category, subCategory, ...form }: AddonForm, nexusState = false) {
  const fields = {
    category: !category.id,
    subcategory: !subCategory.id,
    price: !(form.price > 0),
    priceUnit: !form.priceUnit,
    itemName: form.itemName.length < MIN_NAME,
    description: form.description.length < MIN_DESCRIPTION,
    quantity: !(form.maxQuantity > 0),
  }
  const taxes = form.taxes.map(({ name, percent }) => ({
    name: name === '',
    percent: !isBetween(percent, TAX_PERCENT_LIMIT),
    nexusState,
  }))
  const fees = form.fees.map(({ name, unit, amount }) => ({
    name: name === '',
    amount: unit
      ? !(parseAmount(amount) >= 0 && parseAmount(amount) <= MAX_FEE)
      : !isBetween(amount, FEE_PERCENT_LIMIT),
  }))
  const hasErrors = [fields, ...taxes, ...fees].some((flags) => Object.values(flags).includes(true))
  return { ...fields, taxes, fees, hasErrors }
}

export type AddonErrors = ReturnType<typeof validateAddon>

/** The names of the invalid fields. The price and its unit are one field: they are next to each other. */
export function getInvalidFields({
  taxes,
  fees,
  price,
  priceUnit,
  hasErrors: _,
  ...fields
}: AddonErrors) {
  const isInvalid = (rows: object[]) => rows.some((flags) => Object.values(flags).includes(true))
  const all = {
    ...fields,
    price: price || priceUnit,
    taxes: isInvalid(taxes),
    fees: isInvalid(fees),
  }
  return Object.entries(all).flatMap(([name, hasError]) => (hasError ? name : []))
}
