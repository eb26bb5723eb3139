import { useDispatch } from 'react-redux'
import { getCurrencySign } from 'app/basics/getCurrencySign'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { useForm } from 'app/services/forms/useForm'
import { useNewKey } from 'app/services/forms/useNewKey'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import type { NamedCategory } from 'app/session/envConfig'
import { selectEnvAddonCategories } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { type AddonForm, createAddonRequest, getUnitPriceOptions, initialAddon } from './addonForm'
import { TrackCreateAddonItemFormViewed, TrackEditAddonItemFormViewed } from './createAddonEvents'
import {
  buildCreateAddonPayload,
  type FeeRow,
  readCharges,
  type TaxRow,
} from './createAddonPayload'
import { useCustomOfferQuote } from './offer/CustomOfferQuoteContext'
import { selectSpaceAddOns } from './spaceAddOnsSelectors'

const noCategories: NamedCategory[] = []

/** The rows with one replaced, or without it when there is no new one. */
const editRow = <Row>(rows: Row[], row: Row | null, index: number) =>
  rows.flatMap((previous, at) => (at === index ? (row ?? []) : previous))

type Options = {
  /** The add-on that is being changed, as it was when the form was opened. */
  opened?: AddOnModel
  onSubmitError: (reason: string) => void
}

/** The add-on form: its values, and what the host can do in it. */
export function useCreateAddon({ opened, onSubmitError }: Options) {
  const dispatch = useDispatch()
  const { categories, subCategories: allSubCategories } = useAppSelector(selectEnvAddonCategories)
  const { booking, listing } = useCustomOfferQuote()
  const ssoId = useAppSelector(ssoIdSelector)
  const spaceId = booking.details?.space?.space_id ?? null
  const { addOns } = useAppSelector((state) => selectSpaceAddOns(state, spaceId ?? ''))
  const item = opened && (addOns?.find(({ _id }) => _id === opened._id) ?? opened)
  const unitPriceOptions = getUnitPriceOptions()
  const currencySymbol = getCurrencySign(getCurrencyFromListing(listing))

  const getSubCategories = (id = '') => allSubCategories[id] ?? noCategories
  const choose = (
    category: NamedCategory | undefined,
  ): Pick<AddonForm, 'category' | 'subCategory'> => ({
    category: category ?? {},
    subCategory: getSubCategories(category?.id).at(0) ?? {},
  })
  const readAddOn = (addOn: AddOnModel): AddonForm => ({
    itemName: addOn.name ?? '',
    category: categories.find(({ id }) => id === addOn.category_id) ?? {},
    subCategory:
      getSubCategories(addOn.category_id).find(({ id }) => id === addOn.subcategory_id) ?? {},
    description: addOn.description,
    price: addOn.unitCost,
    priceUnit: unitPriceOptions.find(({ id }) => id === addOn.costBasis) ?? null,
    maxQuantity: addOn.maxCount,
    ...readCharges(addOn.additionalCharges),
    showOnListing: addOn.visible,
    imageId: addOn.displayImage ?? null,
  })

  const newKey = useNewKey('addOn', spaceId ?? '')
  const key = item?._id ? (`addOn/${item._id}` as const) : newKey
  const stored = item ? readAddOn(item) : { ...initialAddon, ...choose(categories.at(0)) }
  const { values: form, updateValues, ...state } = useForm(key, stored, { onSubmitError })
  const { taxes, fees } = form
  const subCategories = getSubCategories(form.category.id)

  return {
    ...form,
    ...state,
    // The unit may have been chosen in another language.
    priceUnit: unitPriceOptions.find(({ id }) => id === form.priceUnit?.id) ?? null,
    updateValues,
    categories,
    subCategories,
    unitPriceOptions,
    currencySymbol,
    onSelectCategory: (index: number) => updateValues(choose(categories[index])),
    onSelectSubcategory: (index: number) =>
      updateValues({ subCategory: subCategories[index] ?? {} }),
    onSelectUnitPrice: (index: number) => updateValues({ priceUnit: unitPriceOptions[index] }),
    onAddTax: () => updateValues({ taxes: [...taxes, { name: '', percent: 0 }] }),
    onEditTax: (row: TaxRow | null, index: number) =>
      updateValues({ taxes: editRow(taxes, row, index) }),
    onAddFee: () => updateValues({ fees: [...fees, { name: '', unit: false, amount: 0 }] }),
    onEditFee: (row: FeeRow | null, index: number) =>
      updateValues({ fees: editRow(fees, row, index) }),
    onSubmitNewAddon() {
      const written = buildCreateAddonPayload({ ...form, spaceId, currencySymbol, ssoId })
      dispatch(createAddonRequest({ key, updateId: item?._id, item: written }))
    },
    trackAddonFormViewed: () =>
      item?._id
        ? TrackEditAddonItemFormViewed({ spaceId, addOn: item, ssoId })
        : TrackCreateAddonItemFormViewed(spaceId),
  }
}
