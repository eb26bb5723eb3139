import { createAction } from '@reduxjs/toolkit'
import { CostBasis } from 'app/basics/enumerations'
import { localized } from 'app/i18n/localized'
import type { FormKey } from 'app/services/forms/formTitles'
import type { NamedCategory } from 'app/session/envConfig'
import type { CreateAddonPayload, FeeRow, PriceUnit, TaxRow } from './createAddonPayload'

/** What an add-on's price may be counted by, in the language of the moment. */
export const getUnitPriceOptions = (): PriceUnit[] =>
  ([CostBasis.PerItem, CostBasis.PerPerson, CostBasis.PerHour, CostBasis.FlatFee] as const).map(
    (id) => ({
      id,
      name: localized(`create_addon.price_unit.option.${id}`),
    }),
  )

/** Empty until the host chooses one. */
type ChosenCategory = Partial<NamedCategory>

/** A form in which nothing is written yet. */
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

/** What the server says to a tax that the marketplace collects itself. */
export const getTaxError = () => localized('create_addon.taxes.nexus_state.error')

type Saving = {
  /** The form that holds it. */
  key: FormKey
  /** Without one the add-on is new. */
  updateId?: string
  item: CreateAddonPayload
}

export const createAddonRequest = createAction<Saving>('createAddon/createAddonRequest')
