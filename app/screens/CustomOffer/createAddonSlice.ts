import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { localized } from 'app/i18n/localized'
import {
  type AddOnModel,
  type AddOnRecord,
  addOnsConverter,
} from 'app/services/listings/addOnsConverter'
import { CostBasis } from 'app/services/listings/enumerations'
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

const initialState = {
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
  /** Those of the space that guests can order. */
  allAddons: [] as AddOnModel[],
  /** The space that they belong to; none before the first good answer. */
  addonsSpaceId: null as string | null,
  /** The last load has failed. */
  haveAddonsFailed: false,
  /** The add-on that is being changed. */
  updateId: null as string | null,
}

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

/** The form in which a host writes an add-on. */
export const createAddonSlice = createSlice({
  name: 'createAddon',
  initialState,
  reducers: {
    setItemName(state, { payload }: PayloadAction<string>) {
      state.itemName = payload
    },
    setCategory(state, { payload }: PayloadAction<ChosenCategory>) {
      state.category = payload
      state.subCategory = {}
    },
    setSubCategory(state, { payload }: PayloadAction<ChosenCategory>) {
      state.subCategory = payload
    },
    setItemDescription(state, { payload }: PayloadAction<string>) {
      state.description = payload
    },
    setItemPrice(state, { payload }: PayloadAction<number>) {
      state.price = payload
    },
    setPriceUnit(state, { payload }: PayloadAction<PriceUnit>) {
      state.priceUnit = payload
    },
    setMaxQuantity(state, { payload }: PayloadAction<number>) {
      state.maxQuantity = payload
    },
    setItemTaxes(state, { payload }: PayloadAction<TaxRow[]>) {
      state.taxes = payload
    },
    setItemFees(state, { payload }: PayloadAction<FeeRow[]>) {
      state.fees = payload
    },
    setShowOnListing(state, { payload }: PayloadAction<boolean>) {
      state.showOnListing = payload
    },
    setItemImageId(state, { payload }: PayloadAction<string>) {
      state.imageId = payload
    },
    /** Without an id the add-on is a new one. */
    createAddonRequest(
      _state,
      _action: PayloadAction<{ updateId: string | null; item: CreateAddonPayload }>,
    ) {},
    getAllAddons(state, _action: PayloadAction<string>) {
      state.haveAddonsFailed = false
    },
    getAllAddonsSuccess: {
      prepare: (payload: AddOnRecord[], spaceId: string) => ({ payload, meta: { spaceId } }),
      reducer(state, { payload, meta }: PayloadAction<AddOnRecord[], string, { spaceId: string }>) {
        state.allAddons = addOnsConverter(payload)
        state.addonsSpaceId = meta.spaceId
      },
    },
    getAllAddonsFailure(state) {
      state.haveAddonsFailed = true
    },
    initializeEditAddon: (state, { payload }: PayloadAction<EditedAddOn>) => ({
      ...state,
      itemName: payload.name ?? '',
      category: payload.category ?? {},
      subCategory: payload.subCategory ?? {},
      description: payload.description,
      price: payload.unitCost,
      priceUnit: payload.priceUnit,
      maxQuantity: payload.maxCount,
      taxes: payload.taxes,
      fees: payload.fees,
      showOnListing: payload.visible,
      imageId: payload.displayImage ?? null,
      updateId: payload._id ?? null,
    }),
    resetAddonState: ({ allAddons, addonsSpaceId, haveAddonsFailed }) => ({
      ...initialState,
      allAddons,
      addonsSpaceId,
      haveAddonsFailed,
    }),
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
  getAllAddons,
  getAllAddonsSuccess,
  getAllAddonsFailure,
  initializeEditAddon,
  resetAddonState,
} = createAddonSlice.actions

export const createAddonReducer = createAddonSlice.reducer
