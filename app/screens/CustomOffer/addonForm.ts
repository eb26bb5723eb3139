import { createAction } from '@reduxjs/toolkit'
import { CostBasis } from 'app/basics/enumerations'
import { localized } from 'app/i18n/localized'
import type { FormKey } from 'app/services/forms/formTitles'
import type { NamedCategory } from 'app/session/envConfig'
import type { CreateAddonPayload, FeeRow, PriceUnit, TaxRow } from './createAddonPayload'

/** The units of an add-on's price, such as per hour, in the current language. */
export const getUnitPriceOptions = (): PriceUnit[] =>
  ([CostBasis.PerItem, CostBasis.PerPerson, CostBasis.PerHour, CostBasis.FlatFee] as const).map(
    (id) => ({
      id,
      name: localized(`create_addon.price_unit.option.${id}`),
    }),
  )

/** Empty until the host chooses one. */
type ChosenCategory = Partial<NamedCategory>

/** The initial values of a new add-on. */
export const initialAddon = {
  itemName: '',
  category: {} as ChosenCategory,
  subCategory: {} as ChosenCategory,
  description: '',
  price: 0,
  priceUnit: getUnitPriceOptions()[0] as PriceUnit | null,
  maxQuantity: 0,
  taxes: [] as TaxRow[],
  fees: [] as FeeRow[],
  showOnListing: false,
  imageId: null as string | null,
}

export type AddonForm = typeof initialAddon

/** The error for a tax that the marketplace collects itself. */
export const getTaxError = () => localized('create_addon.taxes.nexus_state.error')

type AddonSave = {
  /** The form that is saved. */
  key: FormKey
  /** Missing for a new add-on. */
  updateId?: string
  item: CreateAddonPayload
}

export const createAddonRequest = createAction<AddonSave>('createAddon/createAddonRequest')
