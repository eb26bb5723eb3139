/*
 * Draws the items of one category as a list. The exported component puts plain items before
 * struck-through ones and hands each to a row, which shows its label, an optional quantity and a
 * description. A quantity can carry a tooltip button, which navigates to the EventFaqTooltip route
 * with texts that are already localized. Labels serve as keys, so they must differ within one
 * category.
 */
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { VisuallyHidden } from 'app/components/text/VisuallyHidden'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { TooltipIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import type { CategoryItemRecord } from 'app/records/listings/eventFaq/listingCategory'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { Description } from './Description'

const ids = testIDs.components.listing

/** Items that are unavailable or not allowed are struck through and come last. */
export const ListingCategoryItems = ({ items }: { items: CategoryItemRecord[] }) => (
  <View style={styles.list} testID={resolveTestID(ids.listingCategoryItems)}>
    {[
      ...items.filter(({ strikethroughLabel }) => !strikethroughLabel),
      ...items.filter(({ strikethroughLabel }) => strikethroughLabel),
    ].map((item) => (
      <ListingCategoryItem key={item.label} item={item} />
    ))}
  </View>
)

/**
 * A spoken label replaces the visible one for screen readers: it is rendered visually hidden, and
 * the visible text gets aria-hidden so that the item isn't read twice. A quantity of 0 or
 * undefined leaves out the whole quantity part, and with it the tooltip, which sits inside that
 * part.
 */
function ListingCategoryItem({ item }: { item: CategoryItemRecord }) {
  // Descriptions are truncated by default: an item has to set truncate to false to opt out.
  const { label, quantity, tooltip, description, truncate = true, strikethroughLabel } = item
  const { spokenLabel } = item
  return (
    <View testID={resolveTestID(ids.listingCategoryItem)}>
      <View style={styles.line}>
        {!!spokenLabel && <VisuallyHidden>{spokenLabel}</VisuallyHidden>}
        <Text
          aria-hidden={!!spokenLabel}
          style={[typography.body2, strikethroughLabel && styles.struck]}
          testID={resolveTestID(ids.listingCategoryItemLabel)}
        >
          {label}
        </Text>
        {!!quantity && (
          <View
            style={styles.quantity}
            testID={resolveTestID(ids.listingCategoryItemQuantityContainer)}
          >
            <Text style={typography.body2} testID={resolveTestID(ids.listingCategoryItemQuantity)}>
              {`· ${localized('common.quantity.short')}: ${quantity}`}
            </Text>
            {!!tooltip && <QuantityTooltip textKey={tooltip} />}
          </View>
        )}
      </View>
      <Description isSmall description={description} truncate={truncate} />
    </View>
  )
}

/**
 * The title is both the button's accessible name and the heading of the tooltip. The text key is
 * looked up on press, so the route receives finished strings and not keys.
 */
function QuantityTooltip({ textKey }: { textKey: TextKey }) {
  const title = localized('screens.edit_listing.about.event_faq.quantity')
  return (
    <IconButton
      aria-label={title}
      onPress={() => Navigate('EventFaqTooltip', { title, description: localized(textKey) })}
      testID={resolveTestID(ids.listingCategoryItemTooltip)}
    >
      <TooltipIcon />
    </IconButton>
  )
}

const styles = StyleSheet.create({
  list: { gap: 8, marginTop: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  struck: { color: colorTokens.gray600, textDecorationLine: 'line-through' },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: 6 },
})
