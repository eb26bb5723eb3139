/*
 * Holds the add-on forms, one for each booking. The slice itself deals with a single form, and
 * `keptById` wraps its reducer to pick the form by the `bookingId` in the payload, which is why
 * each action carries one. Editing begins with `initializeEditAddon`, which fills the whole form;
 * the setters then change one field at a time, and `resetAddonState` brings back the blank form.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { localized } from 'app/i18n/localized'
import { keptById } from 'app/services/state/keptById'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { CostBasis } from 'app/services/listings/enumerations'
import { startWorker } from 'app/services/state/requestReducers'
import type { AddonCategory } from 'app/session/envConfig'
import type { CreateAddonPayload, FeeRow, PriceUnit, TaxRow } from './createAddonPayload'

/** What an add-on's price may be counted by, in the language of the moment. */
export const getUnitPriceOptions = (): PriceUnit[] =>
  [CostBasis.PerItem, CostBasis.PerPerson, CostBasis.PerHour, CostBasis.FlatFee].map((id) => ({
    id,
    name: localized(`create_addon.price_unit.option.${id}`),
  }))

/** Empty until the host chooses one. */
type ChosenCategory = Partial<AddonCategory>

/** A form in which nothing is written yet. */
export const noAddon = {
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
  /** The add-on that is being changed. */
  updateId: null as string | null,
}

export type AddonForm = typeof noAddon

/**
 * Category, unit, taxes and fees must already have the form's shapes when they are dispatched. A
 * tax that the server stores as 0.1, for instance, has to arrive as a row with 10 percent, as
 * `toChargeRows` makes it.
 */
type EditedAddOn = Pick<
  AddOnModel,
  '_id' | 'name' | 'description' | 'unitCost' | 'maxCount' | 'visible' | 'displayImage'
> & {
  category?: ChosenCategory
  subCategory?: ChosenCategory
  priceUnit: PriceUnit | null
  taxes: TaxRow[]
  fees: FeeRow[]
}

type OfBooking = { bookingId: string }
/**
 * Ties the type of `value` to the field: `Setting<'price'>` accepts a number, `Setting<'taxes'>`
 * an array of rows.
 */
type Setting<Name extends keyof AddonForm> = PayloadAction<OfBooking & { value: AddonForm[Name] }>

/** The reducer of an action that sets one field. */
const set =
  <Name extends keyof AddonForm>(name: Name) =>
  (form: AddonForm, { payload }: Setting<Name>) => {
    // The assignment is fine because `createSlice` runs reducers on an Immer draft. Outside of it,
    // this would change the stored form in place.
    form[name] = payload.value
  }

/** The form in which a host writes an add-on, beside the offer for one booking. */
export const createAddonSlice = createSlice({
  name: 'createAddon',
  initialState: noAddon,
  reducers: {
    setItemName: set('itemName'),
    // Clears the subcategory, since it was chosen under the former category. This happens even if
    // the same category is set again, so anyone who sets both must set the category first.
    setCategory(form, { payload }: Setting<'category'>) {
      form.category = payload.value
      form.subCategory = {}
    },
    setSubCategory: set('subCategory'),
    setItemDescription: set('description'),
    setItemPrice: set('price'),
    setPriceUnit: set('priceUnit'),
    setMaxQuantity: set('maxQuantity'),
    setItemTaxes: set('taxes'),
    setItemFees: set('fees'),
    setShowOnListing: set('showOnListing'),
    setItemImageId: set('imageId'),
    /** Without an id the add-on is a new one. */
    createAddonRequest: startWorker<
      OfBooking & { updateId: string | null; item: CreateAddonPayload }
    >(),
    // Returns a complete new form instead of changing the old one, so nothing from an earlier edit
    // survives. Missing values become the blanks of `noAddon`: an empty name, `{}` for a category,
    // null for the image and the id.
    initializeEditAddon: (
      _form,
      { payload: { addOn } }: PayloadAction<OfBooking & { addOn: EditedAddOn }>,
    ) => ({
      itemName: addOn.name ?? '',
      category: addOn.category ?? {},
      subCategory: addOn.subCategory ?? {},
      description: addOn.description,
      price: addOn.unitCost,
      priceUnit: addOn.priceUnit,
      maxQuantity: addOn.maxCount,
      taxes: addOn.taxes,
      fees: addOn.fees,
      showOnListing: addOn.visible,
      imageId: addOn.displayImage ?? null,
      updateId: addOn._id ?? null,
    }),
    // Returns the same object that `selectCreateAddonState` falls back to, so a form that was
    // reset reads just like one that was never begun.
    resetAddonState: (_form, _action: PayloadAction<OfBooking>) => noAddon,
  },
})

export const {
  setItemName,
  setCategory,
  setSubCategory,
  setItemDescription,
  setItemPrice,
  setPriceUnit,
  setMaxQuantity,
  setItemTaxes,
  setItemFees,
  setShowOnListing,
  setItemImageId,
  createAddonRequest,
  initializeEditAddon,
  resetAddonState,
} = createAddonSlice.actions

export const createAddonReducer = keptById('bookingId', createAddonSlice.reducer)
