import type { AddOnModel } from 'app/services/listings/addOnsConverter'

/** Converts an add-on to the server's field names. */
export const transformAnalyticsAddon = (addOn: Partial<AddOnModel>) => ({
  _id: addOn._id ?? null,
  active: addOn.active,
  additional_charges: addOn.additionalCharges ?? [],
  category: addOn.category_id,
  category_display_string: addOn.category ?? '',
  count: addOn.maxCount,
  created: addOn.created ?? Date.now(),
  currency_symbol: addOn.currencySymbol ?? '$',
  currency_type: addOn.currencyType ?? 'USD',
  description: addOn.description,
  image_ids: [addOn.displayImage ?? null],
  label: addOn.name,
  modified: addOn.modified,
  subcategory: addOn.subcategory_id ?? '',
  subcategory_display_string: addOn.subcategoryDisplayString ?? '',
  unit_cost: addOn.unitCost ?? 0,
  unit_cost_basis: addOn.costBasis,
  visible_on_listing: addOn.visible ?? false,
})
