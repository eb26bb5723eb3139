import { useDispatch } from 'react-redux'
import { getCurrencyFromListing } from 'app/i18n/currency'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { getCurrencySign } from 'app/services/values/getCurrencySign'
import type { AddonCategory } from 'app/session/envConfig'
import { selectEnvAddonCategories } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { TrackCreateAddonItemFormViewed, TrackEditAddonItemFormViewed } from './createAddonEvents'
import {
  buildCreateAddonPayload,
  type FeeRow,
  readCharges,
  type TaxRow,
} from './createAddonPayload'
import { selectCreateAddonState } from './createAddonSelectors'
import {
  createAddonRequest,
  getUnitPriceOptions,
  initializeEditAddon,
  resetAddonState,
  setCategory,
  setItemDescription,
  setItemFees,
  setItemImageId,
  setItemName,
  setItemPrice,
  setItemTaxes,
  setMaxQuantity,
  setPriceUnit,
  setShowOnListing,
  setSubCategory,
} from './createAddonSlice'
import { useCustomOfferQuote } from './offer/CustomOfferQuoteContext'

const noCategories: AddonCategory[] = []

/** The rows with one replaced, or without it when there is no new one. */
const editRow = <Row>(rows: Row[], row: Row | null, index: number) =>
  rows.flatMap((former, at) => (at === index ? (row ?? []) : former))

/** The add-on form: its values, and what the host can do in it. */
export function useCreateAddon() {
  const dispatch = useDispatch()
  const { categories, subCategories: allSubCategories } = useAppSelector(selectEnvAddonCategories)
  const { bookingId, booking, listing } = useCustomOfferQuote()
  const form = useAppSelector((state) => selectCreateAddonState(state, bookingId))
  const ssoId = useAppSelector(ssoIdSelector)

  const { category, subCategory, taxes, fees } = form
  const spaceId = booking.details?.space?.space_id ?? null
  const subCategories = allSubCategories[category.id ?? ''] ?? noCategories
  const unitPriceOptions = getUnitPriceOptions()
  const currencySymbol = getCurrencySign(getCurrencyFromListing(listing))

  const setTaxes = (value: TaxRow[]) => dispatch(setItemTaxes({ bookingId, value }))
  const setFees = (value: FeeRow[]) => dispatch(setItemFees({ bookingId, value }))
  const onSelectCategory = (index: number) => {
    const chosen: AddonCategory | undefined = categories[index]
    dispatch(setCategory({ bookingId, value: chosen ?? {} }))
    const first = allSubCategories[chosen?.id ?? '']?.at(0)
    if (first) dispatch(setSubCategory({ bookingId, value: first }))
  }
  const initEditingAddon = (addOn: AddOnModel) => {
    const ofCategory = allSubCategories[addOn.category_id] ?? noCategories
    const edited = {
      ...addOn,
      category: categories.find(({ id }) => id === addOn.category_id),
      subCategory: ofCategory.find(({ id }) => id === addOn.subcategory_id),
      priceUnit: unitPriceOptions.find(({ id }) => id === addOn.costBasis) ?? null,
      ...readCharges(addOn.additionalCharges),
    }
    dispatch(initializeEditAddon({ bookingId, addOn: edited }))
  }

  return {
    ...form,
    // The unit may have been chosen in another language.
    priceUnit: unitPriceOptions.find(({ id }) => id === form.priceUnit?.id) ?? null,
    categories,
    subCategories,
    unitPriceOptions,
    currencySymbol,
    onSelectCategory,
    onSelectSubcategory: (index: number) =>
      dispatch(setSubCategory({ bookingId, value: subCategories[index] ?? {} })),
    onSelectUnitPrice: (index: number) =>
      dispatch(setPriceUnit({ bookingId, value: unitPriceOptions[index] })),
    onChangeName: (value: string) => dispatch(setItemName({ bookingId, value })),
    onChangeDescription: (value: string) => dispatch(setItemDescription({ bookingId, value })),
    onChangePrice: (price: number | '') =>
      dispatch(setItemPrice({ bookingId, value: Number(price) })),
    onChangeMaxQuantity: (quantity: number | '') =>
      dispatch(setMaxQuantity({ bookingId, value: Number(quantity) })),
    onAddTax: () => setTaxes([...taxes, { name: '', percent: 0 }]),
    onEditTax: (row: TaxRow | null, index: number) => setTaxes(editRow(taxes, row, index)),
    onAddFee: () => setFees([...fees, { name: '', unit: false, amount: 0 }]),
    onEditFee: (row: FeeRow | null, index: number) => setFees(editRow(fees, row, index)),
    onChangeShowOnListing: (value: boolean) => dispatch(setShowOnListing({ bookingId, value })),
    onChangeItemImage: (value: string) => dispatch(setItemImageId({ bookingId, value })),
    onSubmitNewAddon() {
      const item = buildCreateAddonPayload({ ...form, subCategory, spaceId, currencySymbol, ssoId })
      dispatch(createAddonRequest({ bookingId, updateId: form.updateId, item }))
    },
    initEditingAddon,
    trackAddonFormViewed: (addOn?: AddOnModel | null) =>
      addOn?._id
        ? TrackEditAddonItemFormViewed({ spaceId, addOn, ssoId })
        : TrackCreateAddonItemFormViewed(spaceId),
    clearCreateAddonState: () => dispatch(resetAddonState({ bookingId })),
  }
}
