/*
 * Lists the add-ons that the store holds as visible for a listing, each with a picture or a
 * category icon, its name and its cost. The list starts short and can be expanded in place.
 * Without add-ons the section renders nothing, so it appears by itself once the selector returns
 * some.
 */
import { createElement, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ShowAllButton } from 'app/components/buttons/ShowAllButton'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { localized } from 'app/i18n/localized'
import { selectVisibleAddOns } from 'app/records/bookingInProgress/quoteSelectors'
import { getAddOnCategoryIcon } from 'app/records/listings/getAddOnCategoryIcon'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { SectionHeading } from './SectionHeading'
import { sectionStyles } from './sectionStyles'

/**
 * With 3 add-ons or fewer there is no button. With 7, the first 3 show until a press reveals the
 * other 4, and a second press hides them again.
 */
const SHOWN_AT_FIRST = 3
/**
 * Used for the frame and for the picture in it, so a picture fills the frame exactly.
 */
const IMAGE_SIZE = 96

/** What a guest can add to the booking. */
export function ListingAddOns({ listingId }: { listingId: string }) {
  const [allShown, setAllShown] = useState(false)
  const addOns = useAppSelector((state) => selectVisibleAddOns(state, listingId))
  // Has to stay below the hooks: they must run in the same order in every render, also when the
  // list goes from empty to filled.
  if (!addOns.length) return null
  return (
    <>
      <SectionHeading>{localized('screens.listing.add_ons.title')}</SectionHeading>
      <Text style={[sectionStyles.text, styles.subtitle]}>
        {localized('screens.listing.add_ons.sub_title')}
      </Text>
      <View style={styles.list}>
        {addOns.slice(0, allShown ? undefined : SHOWN_AT_FIRST).map((addOn, index) => (
          <ListingAddOn key={addOn._id ?? index} addOn={addOn} />
        ))}
      </View>
      {addOns.length > SHOWN_AT_FIRST && (
        <View style={styles.button}>
          <ShowAllButton allShown={allShown} onShowPress={() => setAllShown(!allShown)} />
        </View>
      )}
    </>
  )
}

/**
 * An add-on without a picture gets its category's icon, 28 wide in the middle of the 96 frame, so
 * the texts of all rows begin at the same distance from the edge.
 */
const ListingAddOn = ({ addOn }: { addOn: AddOnModel }) => (
  <View style={styles.addOn}>
    <View style={styles.frame}>
      {addOn.displayImage ? (
        <CloudinaryImage imageId={addOn.displayImage} width={IMAGE_SIZE} height={IMAGE_SIZE} />
      ) : (
        createElement(getAddOnCategoryIcon(addOn.category_id), {
          width: 28,
          height: 28,
          color: colorTokens.gray900,
        })
      )}
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={typography.body2M}>
        {addOn.name}
      </Text>
      <Text numberOfLines={1} style={sectionStyles.text}>
        {addOn.costDisplay}
      </Text>
    </View>
  </View>
)

/**
 * The grey background and the centring of the frame serve the icon case, as a picture covers the
 * whole square.
 */
const styles = StyleSheet.create({
  subtitle: { marginTop: 8 },
  list: { gap: 16, marginTop: 32 },
  addOn: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  frame: {
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  texts: { flex: 1, gap: 4 },
  button: { marginTop: 24 },
})
