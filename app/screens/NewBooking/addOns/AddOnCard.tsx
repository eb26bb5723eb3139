/*
 * Draws one add-on of a booking: image or category icon, name, description, price, fees and a
 * counter. The card holds no quantity of its own. It shows the count of the item it is given and
 * passes presses on the counter up through onIncrement and onDecrement, so the parent must render
 * it again with a new item for the number to change. Its one piece of state is whether a long
 * description is unfolded. The fees open in a separate sheet.
 */
import { createElement, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DoneCheckMarkIcon } from 'app/icons/namedIcons'
import { getAddOnCategoryIcon } from 'app/records/listings/getAddOnCategoryIcon'
import { getAddOnPriceLabel } from 'app/records/prices/getAddOnPriceLabel'
import { type AddOnModel, ANY_COUNT } from 'app/services/listings/addOnsConverter'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { AddOnCounter } from './AddOnCounter'
import { FeesBottomSheet } from './FeesBottomSheet'

const ids = testIDs.components.addOnsItem
/**
 * Used for the requested image and for its frame in the styles, so that both keep the same size.
 */
const IMAGE_SIZE = 80

type Props = {
  item: AddOnModel
  /**
   * Gets the value that the counter proposes, then the add-on's id, or an empty string if the item
   * has none.
   */
  onIncrement: (value: number, id: string) => void
  onDecrement: (value: number, id: string) => void
}

export function AddOnCard({ item, onIncrement, onDecrement }: Props) {
  // Matters just for items with lengthMore. It starts folded, and each card unfolds on its own.
  const [isTextShown, setIsTextShown] = useState(false)
  // The defaults let an item without a name or without charges go through the code below with no
  // further checks. An empty list of charges hides the link to the fees.
  const { name = '', additionalCharges: charges = [], maxCount, count } = item
  // Follows from the count, so the border and the check mark disappear as soon as the count is
  // back at 0.
  const isChosen = count > 0

  // The sheet gets the charges and the name as they are at the time of the press.
  const showFees = () =>
    openTooltipSheet(<FeesBottomSheet charges={charges} addOnName={name} />, {
      title: localized('screens.add_ons_v2.fees_sheet.title'),
    })

  // The check mark comes first but is positioned absolutely, so it takes no room in the column.
  // The description is cut to two lines while lengthMore is set and the text is folded; undefined
  // lifts the limit. Price, fees and maximum are nested in one Text so that they flow and wrap as
  // a single line of text, which is why the space before the link is written out. The maximum is
  // left out when maxCount reaches ANY_COUNT, as there is then no limit worth showing.
  return (
    <View
      style={[styles.card, isChosen && styles.chosen]}
      testID={resolveTestID(ids.addOnsItemContainer)}
    >
      {isChosen && (
        <View style={styles.mark}>
          <DoneCheckMarkIcon width={16} height={16} color={colorTokens.baseWhite} />
        </View>
      )}
      <View style={styles.row}>
        <View style={styles.image}>
          {item.displayImage ? (
            <CloudinaryImage
              imageId={item.displayImage}
              width={IMAGE_SIZE}
              height={IMAGE_SIZE}
              testID={resolveTestID(ids.addOnsItemImage)}
            />
          ) : (
            createElement(getAddOnCategoryIcon(item.category_id), {
              width: 32,
              height: 32,
              color: colorTokens.gray600,
            })
          )}
        </View>
        <View style={styles.texts}>
          <Text
            numberOfLines={2}
            style={typography.body2M}
            testID={resolveTestID(ids.addOnsItemNameLabel)}
          >
            {name}
          </Text>
          <Text
            numberOfLines={item.lengthMore && !isTextShown ? 2 : undefined}
            style={styles.description}
            testID={resolveTestID(ids.addOnsItemDescriptionLabel)}
          >
            {item.description}
          </Text>
          {item.lengthMore && (
            <ReadMore isShown={isTextShown} toggle={() => setIsTextShown(!isTextShown)} />
          )}
        </View>
      </View>
      <Text style={styles.price}>
        <Text testID={resolveTestID(ids.addOnsItemPriceLabel)}>{getAddOnPriceLabel(item)}</Text>
        {charges.length > 0 && (
          <>
            {' '}
            <Text
              // TalkBack reaches only links within a text.
              role="link"
              onPress={showFees}
              style={styles.link}
              testID={resolveTestID(ids.feesButton)}
            >
              + {localized('screens.add_ons_v2.labels.fees')}
            </Text>
          </>
        )}
        {maxCount < ANY_COUNT && (
          <Text style={styles.max} testID={resolveTestID(ids.maxCountLabel)}>
            {` · ${localized('screens.add_ons_v2.labels.max')} ${maxCount}`}
          </Text>
        )}
      </Text>
      <AddOnCounter
        value={count}
        maxCount={maxCount}
        extraData={item._id ?? ''}
        name={name}
        onIncrement={onIncrement}
        onDecrement={onDecrement}
      />
    </View>
  )
}

/**
 * Keeps no state: AddOnCard owns the flag and flips it in toggle. The same flag picks the label
 * and tells screen readers whether the text is expanded.
 */
const ReadMore = ({ isShown, toggle }: { isShown: boolean; toggle: () => void }) => (
  <Text role="button" aria-expanded={isShown} onPress={toggle} style={styles.readMore}>
    {localized(`screens.add_ons_v2.labels.${isShown ? 'see_less' : 'see_more'}`)}
  </Text>
)

/**
 * The mark is 24 wide and shifted by -12, half its size, so its centre sits on the top left corner
 * of the card. The image frame needs overflow hidden for its rounded corners to clip the picture.
 * In texts, flex 1 gives the column the width left beside the image, so that long names wrap
 * instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
  },
  chosen: { borderColor: colorTokens.gray900 },
  mark: {
    position: 'absolute',
    top: -12,
    left: -12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray900,
  },
  row: { flexDirection: 'row', gap: 16 },
  image: {
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray100,
  },
  texts: { flex: 1, gap: 4 },
  description: { ...typography.body1, color: colorTokens.gray600 },
  readMore: { ...typography.body1Link, alignSelf: 'flex-start' },
  price: typography.body2,
  link: typography.body2Link,
  max: { ...typography.body2, color: colorTokens.gray600 },
})
