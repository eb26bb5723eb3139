/*
 * Draws one add-on as a card: picture, category, name, price, description, extra charges and a
 * counter. The count belongs to the parent: `Counter` reports a press through the callbacks, and
 * the card changes once the parent passes an item with a new `count`. The card's own state is only
 * whether the long description is unfolded. The picture, edit link, "read more" button and charges
 * appear only if the item or the parent provides for them.
 */
import { useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ReadMoreButton } from 'app/components/text/ReadMoreButton'
import { localized } from 'app/i18n/localized'
import { getAddOnPriceLabel } from 'app/records/prices/getAddOnPriceLabel'
import { defaultCloudinaryOptions } from 'app/services/images/imageService'
import { selectAddonCategoryTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { Counter } from './Counter'
import type { UpdateAddOn } from './updateBookingSlice'

const ids = testIDs.components.addOnsItem
/**
 * Used for both the requested image and its frame, so that the two stay equal.
 */
const IMAGE_HEIGHT = 224
/** The space between a card and both sides of the screen. */
const MARGIN = 16
/**
 * Asks for the whole picture, scaled to fit. `gravity` chooses the part that a crop keeps, so the
 * default is overridden; the order of the spread matters here.
 */
const uncropped = { ...defaultCloudinaryOptions, crop: 'fit', gravity: undefined }

type Props = {
  item: UpdateAddOn
  /** The add-on's index in the selection, passed to the callbacks. */
  addOnIndex: number
  /**
   * Handed to `Counter` as they are, together with `addOnIndex` as its `extraData`, so that one
   * pair of callbacks can serve a whole list of cards.
   */
  onIncrement: (value: number, addOnIndex: number) => void
  onDecrement: (value: number, addOnIndex: number) => void
  /**
   * Without it the card has no edit link.
   */
  onEdit?: () => void
}

/** An add-on of a listing, and how many of it belong to the booking. */
export function AddOn({ item, addOnIndex, onIncrement, onDecrement, onEdit }: Props) {
  const nameCategory = useAppSelector(selectAddonCategoryTranslator)
  // Kept per card and folded at first. It has an effect only if the item has `lengthMore`; other
  // descriptions are shown in full.
  const [isTextShown, setIsTextShown] = useState(false)
  // Follows the window, also when it is resized: 390 wide leaves 390 - 2 * 16 = 358 for the
  // picture. A parent with other side margins would need another `MARGIN`.
  const width = useWindowDimensions().width - 2 * MARGIN
  // An item without `additionalCharges` counts as having none, and then the divider and the
  // heading are left out too. A charge without an id uses its index as the key.
  const { name, count, additionalCharges: charges = [] } = item
  return (
    <View
      style={[styles.card, count > 0 && styles.chosen]}
      testID={resolveTestID(ids.addOnsItemContainer)}
    >
      {!!item.displayImage && (
        <View style={styles.picture}>
          <CloudinaryImage
            imageId={item.displayImage}
            options={uncropped}
            width={width}
            height={IMAGE_HEIGHT}
            styles={styles.uncropped}
            useRelativePosition
            testID={resolveTestID(ids.addOnsItemImage)}
          />
        </View>
      )}
      <View style={styles.texts}>
        <Text style={styles.category}>{nameCategory(item.category_id, item.category)}</Text>
        <View style={styles.row}>
          <Text
            role="heading"
            aria-level={2}
            numberOfLines={2}
            style={styles.name}
            testID={resolveTestID(ids.addOnsItemNameLabel)}
          >
            {name}
          </Text>
          {onEdit && (
            <Text role="button" onPress={onEdit} style={styles.edit}>
              {localized('create_addon.edit_item.link')}
            </Text>
          )}
        </View>
        <Text
          style={legacyTheme.corvantiaTypography.Medium}
          testID={resolveTestID(ids.addOnsItemPriceLabel)}
        >
          {getAddOnPriceLabel(item)}
        </Text>
        <Text
          // Without a "read more" button the whole text must be visible, also on narrow screens.
          numberOfLines={item.lengthMore && !isTextShown ? 1 : undefined}
          style={styles.gray}
          testID={resolveTestID(ids.addOnsItemDescriptionLabel)}
        >
          {item.description}
        </Text>
        {item.lengthMore && (
          <ReadMoreButton
            textShown={isTextShown}
            toggleNumberOfLines={() => setIsTextShown(!isTextShown)}
            style={styles.readMore}
          />
        )}
        {charges.length > 0 && (
          <>
            <Divider variant="extraSmall" />
            <Text style={legacyTheme.corvantiaTypography.Medium}>
              {localized('screens.add_ons.title.taxes_and_fees')}
            </Text>
            {charges.map(({ charge_id, label, cost_display_string }, index) => (
              <View key={charge_id ?? index} style={styles.charge}>
                <Text style={[styles.gray, styles.chargeName]}>{label}</Text>
                <Text style={styles.gray}>{cost_display_string}</Text>
              </View>
            ))}
          </>
        )}
      </View>
      <Counter
        value={count}
        maxCount={item.maxCount}
        extraData={addOnIndex}
        name={name}
        onIncrement={onIncrement}
        onDecrement={onDecrement}
      />
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The border is 1 wide whether or not the add-on is chosen, so choosing it changes the colour
 * without shifting the layout. `overflow` clips the picture to the card's rounded corners, and the
 * black of `picture` fills what `contain` leaves free beside it. `flex: 1` on `name` and
 * `chargeName` makes long texts wrap instead of pushing the edit link or the amount out of the
 * row.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded4,
  },
  chosen: { borderColor: colorTokens.gray900 },
  picture: { height: IMAGE_HEIGHT, backgroundColor: colorTokens.baseBlack },
  uncropped: { objectFit: 'contain', borderRadius: 0 },
  texts: { padding: 16 },
  category: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 16 },
  name: { ...corvantiaHeadlines.H5, flex: 1, marginVertical: 4 },
  edit: { ...corvantiaTypography.Medium, textDecorationLine: 'underline' },
  gray: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  readMore: { ...corvantiaTypography.Regular, marginTop: 8, color: colorTokens.gray600 },
  charge: { flexDirection: 'row', gap: 16, marginTop: 4 },
  chargeName: { flex: 1 },
})
