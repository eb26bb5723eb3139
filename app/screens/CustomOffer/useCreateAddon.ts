/*
 * Connects the add-on form to the store, both for a new add-on and for one being edited. It
 * derives starting values from the add-on or from defaults, hands them to `useForm` under a key of
 * their own, and returns the form's values with handlers that write back through `updateValues`.
 * Submitting builds a request body from the current values and dispatches it under the same key.
 * The space of the quoted booking decides which add-ons are looked up and where a new one belongs.
 */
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
  toChargeRows,
  type TaxRow,
} from './createAddonPayload'
import { useCustomOfferQuote } from './offer/CustomOfferQuoteContext'
import { selectSpaceAddOns } from './spaceAddOnsSelectors'

/**
 * One shared array, so a category without subcategories yields the same reference on each render.
 */
const noCategories: NamedCategory[] = []

/** Replaces the row at the index, or removes it if `row` is null. */
const editRow = <Row>(rows: Row[], row: Row | null, index: number) =>
  rows.flatMap((previous, at) => (at === index ? (row ?? []) : previous))

type Options = {
  /** The add-on that is being edited, as it was when the form was opened. */
  opened?: AddOnModel
  onSubmitError: (reason: string) => void
}

/** The values and the handlers of the add-on form. */
export function useCreateAddon({ opened, onSubmitError }: Options) {
  const dispatch = useDispatch()
  const { categories, subCategories: allSubCategories } = useAppSelector(selectEnvAddonCategories)
  const { booking, listing } = useCustomOfferQuote()
  const ssoId = useAppSelector(ssoIdSelector)
  const spaceId = booking.details?.space?.space_id ?? null
  // Without a space the lookup uses an empty id, because a hook can't be skipped.
  const { addOns } = useAppSelector((state) => selectSpaceAddOns(state, spaceId ?? ''))
  // Prefers the store's copy, which may be newer than the one the form was opened with, and falls
  // back to `opened` while the list is missing or lacks it. Undefined means a new add-on.
  const item = opened && (addOns?.find(({ _id }) => _id === opened._id) ?? opened)
  const unitPriceOptions = getUnitPriceOptions()
  const currencySymbol = getCurrencySign(getCurrencyFromListing(listing))

  const getSubCategories = (id = '') => allSubCategories[id] ?? noCategories
  // Category and subcategory change together, since a subcategory belongs to one category. The
  // first subcategory is preselected; if there is none, `{}` stands for no choice, which
  // `validateAddon` marks as an error because it has no id.
  const choose = (
    category: NamedCategory | undefined,
  ): Pick<AddonForm, 'category' | 'subCategory'> => ({
    category: category ?? {},
    subCategory: getSubCategories(category?.id).at(0) ?? {},
  })
  // Turns stored ids into the current category, subcategory and unit objects. An id that is no
  // longer among the options becomes `{}` or null, so validation asks for a new choice instead of
  // keeping a dead id.
  const toFormValues = (addOn: AddOnModel): AddonForm => ({
    itemName: addOn.name ?? '',
    category: categories.find(({ id }) => id === addOn.category_id) ?? {},
    subCategory:
      getSubCategories(addOn.category_id).find(({ id }) => id === addOn.subcategory_id) ?? {},
    description: addOn.description,
    price: addOn.unitCost,
    priceUnit: unitPriceOptions.find(({ id }) => id === addOn.costBasis) ?? null,
    maxQuantity: addOn.maxCount,
    ...toChargeRows(addOn.additionalCharges),
    showOnListing: addOn.visible,
    imageId: addOn.displayImage ?? null,
  })

  const newKey = useNewKey('addOn', spaceId ?? '')
  // An existing add-on has a key from its own id, so its values don't mix with those of another
  // add-on or of a new one.
  const key = item?._id ? (`addOn/${item._id}` as const) : newKey
  // A new add-on starts with the first category and its first subcategory; these must come after
  // `initialAddon` to override it.
  const stored = item ? toFormValues(item) : { ...initialAddon, ...choose(categories.at(0)) }
  const { values: form, updateValues, ...state } = useForm(key, stored, { onSubmitError })
  const { taxes, fees } = form
  const subCategories = getSubCategories(form.category.id)

  return {
    ...form,
    ...state,
    // The form keeps the unit's name in the language in which it was chosen.
    priceUnit: unitPriceOptions.find(({ id }) => id === form.priceUnit?.id) ?? null,
    updateValues,
    categories,
    subCategories,
    unitPriceOptions,
    currencySymbol,
    onSelectCategory: (index: number) => updateValues(choose(categories[index])),
    // `subCategories` belongs to the category now in the form, so the index must come from the
    // list returned in the same render.
    onSelectSubcategory: (index: number) =>
      updateValues({ subCategory: subCategories[index] ?? {} }),
    onSelectUnitPrice: (index: number) => updateValues({ priceUnit: unitPriceOptions[index] }),
    // A new row starts with an empty name, which `validateAddon` reports until it is filled in;
    // its 0 percent is already valid.
    onAddTax: () => updateValues({ taxes: [...taxes, { name: '', percent: 0 }] }),
    // Null removes the row. With taxes A, B and C, null at index 1 leaves A and C, and the rows
    // after it move up by one, so later calls need the new indexes.
    onEditTax: (row: TaxRow | null, index: number) =>
      updateValues({ taxes: editRow(taxes, row, index) }),
    onAddFee: () => updateValues({ fees: [...fees, { name: '', unit: false, amount: 0 }] }),
    onEditFee: (row: FeeRow | null, index: number) =>
      updateValues({ fees: editRow(fees, row, index) }),
    // Doesn't validate; the caller has to do that first. Without an item `updateId` is undefined,
    // which marks the request as a creation.
    onSubmitNewAddon() {
      const body = buildCreateAddonPayload({ ...form, spaceId, currencySymbol, ssoId })
      dispatch(createAddonRequest({ key, updateId: item?._id, item: body }))
    },
    trackAddonFormViewed: () =>
      item?._id
        ? TrackEditAddonItemFormViewed({ spaceId, addOn: item, ssoId })
        : TrackCreateAddonItemFormViewed(spaceId),
  }
}
