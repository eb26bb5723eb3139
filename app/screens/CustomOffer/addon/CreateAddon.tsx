import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard, Platform, StyleSheet, Text, View } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { YesNoControl } from 'app/components/buttons/YesNoControl'
import { Input } from 'app/components/fields/Input'
import { NumberInput } from 'app/components/fields/NumberInput'
import { TextArea } from 'app/components/fields/TextArea'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { GoBack } from 'app/navigation/navigationService'
import { useErrorDialog } from 'app/navigation/useErrorDialog'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { onDrag } from 'app/platform/views/keyboardDismissal'
import { type AddonForm, getTaxError } from 'app/screens/CustomOffer/addonForm'
import type { CustomOfferParams } from 'app/screens/CustomOffer/customOfferParams'
import { useCustomOfferQuote } from 'app/screens/CustomOffer/offer/CustomOfferQuoteContext'
import { useCreateAddon } from 'app/screens/CustomOffer/useCreateAddon'
import { getInvalidFields, validateAddon } from 'app/screens/CustomOffer/validateAddon'
import { useChangeForm } from 'app/screens/UpdateBooking/useChangeForm'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AddPhoto } from './AddPhoto'
import { BottomSheetPicker } from './BottomSheetPicker'
import { CategoriesLoadFailure } from './CategoriesLoadFailure'
import { CategoryDropdown } from './CategoryDropdown'
import { CreateFee } from './CreateFee'
import { CreateTax } from './CreateTax'
import { OfferedPrice } from './OfferedPrice'
import { PriceUnitDropdown } from './PriceUnitDropdown'
import { SubcategoryDropdown } from './SubcategoryDropdown'
import { useScrollToField } from './useScrollToField'

const ids = testIDs.screens.createAddOns
const isIOS = Platform.OS === 'ios'
const text = textsUnder('create_addon')
const required = (key: TextUnder<'create_addon'>) => `${text(key)}*`

/**
 * The form in which a host creates or edits an add-on of the booked space. An edit is for this offer alone, unless the
 * host chooses to change the add-on itself.
 */
export function CreateAddon() {
  const opened = useRoute<RouteProp<CustomOfferParams, 'CreateAddon'>>().params?.item
  const isFocused = useIsFocused()
  const { scrollRef, trackPosition, scrollToFirst } = useScrollToField()
  const showErrorDialog = useErrorDialog()
  const form = useCreateAddon({
    opened,
    onSubmitError(reason) {
      if (reason === getTaxError()) scrollToFirst(['taxes'])
      else void showErrorDialog('', reason)
    },
  })
  const { updateValues, isSubmitting, isSaved } = form
  const { bookingId } = useCustomOfferQuote()
  const { setPrice } = useChangeForm(bookingId)
  // Changes of the add-on itself that a former visit hasn't saved are shown again.
  const [isForAll, setIsForAll] = useState(!opened || form.isDirty)
  const [offeredPrice, setOfferedPrice] = useState<number | ''>()
  const [hasPriceForAll, setHasPriceForAll] = useState(form.changes.price !== undefined)
  const [savedChanges, setSavedChanges] = useState<Partial<AddonForm>>({})
  const [openPicker, setOpenPicker] = useState<keyof typeof pickers | 'NONE'>('NONE')
  const [showErrors, setShowErrors] = useState(false)
  const [uploading, setUploading] = useState(false)
  const [nexusState, setNexusState] = useState(false)
  // The next edit clears `submitError`, but the server rejects every tax for this space.
  if (!nexusState && form.submitError === getTaxError()) setNexusState(true)
  const errors = validateAddon(form, nexusState)

  const pickers = {
    CATEGORY: {
      values: form.categories,
      selectedValue: form.category.id,
      onValueChange: form.onSelectCategory,
      pickerTestID: resolveTestID(ids.categoryPicker),
    },
    SUBCATEGORY: {
      values: form.subCategories,
      selectedValue: form.subCategory.id,
      onValueChange: form.onSelectSubcategory,
      pickerTestID: resolveTestID(ids.subcategoryPicker),
    },
    UNIT_PRICE: {
      values: form.unitPriceOptions,
      selectedValue: form.priceUnit?.id,
      onValueChange: form.onSelectUnitPrice,
      pickerTestID: resolveTestID(ids.priceUnitPicker),
    },
  }

  const view = useEffectEvent(() => form.trackAddonFormViewed())
  useEffect(() => {
    if (isFocused) view()
  }, [isFocused])

  useRunWhileFocused(() => {
    if (!isSaved) return
    const { price, priceUnit } = savedChanges
    // The offer gets the new price, too. An agreed price is for its own unit, though.
    if (opened?._id && (priceUnit || price !== undefined)) {
      setPrice(opened._id, priceUnit ? undefined : price)
    }
    GoBack()
  }, [isSaved])

  function save() {
    setShowErrors(true)
    if (errors.hasErrors) return scrollToFirst(getInvalidFields(errors))
    // No edits until the server responds: saving them would add a new add-on twice.
    Keyboard.dismiss()
    setSavedChanges(form.changes)
    form.onSubmitNewAddon()
  }

  function changeScope(isForOne: boolean) {
    setIsForAll(!isForOne)
    // The other form has its price far below: one that is typed already applies there, too, until that gets its own.
    if (!isForOne && offeredPrice && !hasPriceForAll) updateValues({ price: offeredPrice })
  }

  const scope = opened && (
    <YesNoControl
      label={text('edit_item.for')}
      yesLabel={text('edit_item.this_guest')}
      noLabel={text('edit_item.all_guests')}
      value={!isForAll}
      onChange={changeScope}
    />
  )
  if (opened && !isForAll)
    return (
      <OfferedPrice item={opened} typedPrice={offeredPrice} onChange={setOfferedPrice}>
        {scope}
      </OfferedPrice>
    )

  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        scrollRef={scrollRef}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode={onDrag}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
        renderFooter={() => (
          <ScreenFooter>
            <PrimaryButton
              loading={isSubmitting || uploading}
              onPress={save}
              testID={resolveTestID(ids.saveItemButton)}
            >
              {text('save.button')}
            </PrimaryButton>
          </ScreenFooter>
        )}
      >
        {scope}
        <AddPhoto
          imageId={form.imageId}
          onChange={(imageId) => updateValues({ imageId })}
          uploading={uploading}
          setUploading={setUploading}
        />
        <View {...trackPosition('itemName')}>
          <Input
            title={required('item_name.label')}
            placeholder={text('item_name.placeholder')}
            value={form.itemName}
            onChange={(itemName) => updateValues({ itemName })}
            hasError={showErrors && errors.itemName}
            errorMessage={text('item_name.error')}
            testID={resolveTestID(ids.itemNameInput)}
          />
        </View>
        <View {...trackPosition('category')}>
          <CategoryDropdown
            isIOS={isIOS}
            onPress={() => setOpenPicker('CATEGORY')}
            hasError={showErrors && errors.category}
            category={form.category}
            categories={form.categories}
            onSelectCategory={form.onSelectCategory}
          />
          {form.categories.length === 0 && <CategoriesLoadFailure />}
        </View>
        <View {...trackPosition('subcategory')}>
          <SubcategoryDropdown
            isIOS={isIOS}
            onPress={() => setOpenPicker('SUBCATEGORY')}
            hasError={showErrors && errors.subcategory}
            subcategory={form.subCategory}
            subcategories={form.subCategories}
            onSelectSubcategory={form.onSelectSubcategory}
          />
        </View>
        <View {...trackPosition('description')}>
          <TextArea
            title={required('description.label')}
            placeholder={text('description.placeholder')}
            value={form.description}
            onChange={(description) => updateValues({ description })}
            hasError={showErrors && errors.description}
            errorMessage={text('description.error')}
            testID={ids.descriptionTextArea}
          />
        </View>
        <View {...trackPosition('price')} style={styles.price}>
          <NumberInput
            title={required('price.label')}
            LeftIcon={form.currencySymbol}
            value={form.price}
            onChange={(price) => {
              setHasPriceForAll(true)
              updateValues({ price: Number(price) })
            }}
            hasError={showErrors && errors.price}
            errorMessage={text('price.error')}
            testID={resolveTestID(ids.priceInput)}
          />
          <PriceUnitDropdown
            isIOS={isIOS}
            onPress={() => setOpenPicker('UNIT_PRICE')}
            hasError={showErrors && errors.priceUnit}
            priceUnit={form.priceUnit}
            unitPriceOptions={form.unitPriceOptions}
            onSelectUnitPrice={form.onSelectUnitPrice}
          />
          <Text style={styles.disclaimer}>{text('price.on_listing')}</Text>
        </View>
        <View {...trackPosition('quantity')}>
          <NumberInput
            title={text('max_quantity.label')}
            placeholder={text('max_quantity.placeholder')}
            value={form.maxQuantity}
            onChange={(quantity) => updateValues({ maxQuantity: Number(quantity) })}
            decimals={0}
            hasError={showErrors && errors.quantity}
            errorMessage={text('max_quantity.error')}
            testID={resolveTestID(ids.maxQuantityInput)}
          />
        </View>
        <View {...trackPosition('taxes')}>
          <CreateTax
            form={form}
            errors={errors.taxes}
            showErrors={showErrors}
            nexusState={nexusState}
          />
        </View>
        <View {...trackPosition('fees')}>
          <CreateFee form={form} errors={errors.fees} showErrors={showErrors} />
        </View>
        <YesNoControl
          label={required('show_on_listing.label')}
          value={form.showOnListing}
          onChange={(showOnListing) => updateValues({ showOnListing })}
          testID={resolveTestID(testIDs.components.yesNo.yesNoContainer)}
        />
        <Text style={styles.disclaimer}>{text('show_on_listing.disclaimer')}</Text>
      </KeyboardAvoidingScrollView>
      {isSubmitting && <View style={StyleSheet.absoluteFill} />}
      {openPicker !== 'NONE' && (
        <BottomSheetPicker {...pickers[openPicker]} onClose={() => setOpenPicker('NONE')} />
      )}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  form: { gap: 24, padding: 16 },
  price: { gap: 8 },
  disclaimer: {
    ...legacyTheme.corvantiaTypography.Small,
    color: colorTokens.gray600,
  },
})
