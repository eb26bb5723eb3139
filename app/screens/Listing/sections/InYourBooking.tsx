/*
 * Lists the amenities of a listing, each with its icon and translated name. A long list starts cut
 * short, and a button switches between the short and the full list. The section vanishes, heading
 * included, when there are no amenities.
 */
import { createElement, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ShowAllButton } from 'app/components/buttons/ShowAllButton'
import { capitalizeFirstLetterText } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useListingAnalytics } from 'app/screens/Listing/useListingAnalytics'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { localizeAmenity } from './localizeAmenity'
import { SectionHeading } from './SectionHeading'

/**
 * Also the threshold for the button: 5 amenities show in full without one, 8 show 5 and the
 * button. Once expanded, the slice has an undefined end and runs to the last item.
 */
const SHOWN_AT_FIRST = 5

/** The amenities. */
export function InYourBooking({ listing }: { listing: ListingDetails }) {
  const [allShown, setAllShown] = useState(false)
  const { TrackListingAmenitiesExpanded } = useListingAnalytics(listing._id)
  const { amenities = [] } = listing
  if (!amenities.length) return null

  const toggle = () => {
    // Here allShown still holds the value before the press, so expanding is tracked and collapsing
    // isn't.
    if (!allShown) TrackListingAmenitiesExpanded()
    setAllShown(!allShown)
  }
  return (
    <>
      <SectionHeading>{localized('screens.listing.amenities.title')}</SectionHeading>
      <View style={styles.list}>
        {amenities.slice(0, allShown ? undefined : SHOWN_AT_FIRST).map(({ name }, index) => (
          <Amenity key={name ?? index} amenityName={name} />
        ))}
        {amenities.length > SHOWN_AT_FIRST && (
          <ShowAllButton allShown={allShown} onShowPress={toggle} />
        )}
      </View>
    </>
  )
}

/**
 * The default turns a missing name into null, so localizeAmenity gets either a string or null.
 */
function Amenity({ amenityName = null }: { amenityName?: string | null }) {
  const { Icon, name } = localizeAmenity(amenityName)
  return (
    <View style={styles.amenity}>
      {createElement(Icon, { color: colorTokens.gray900 })}
      <Text numberOfLines={1} style={styles.name}>
        {capitalizeFirstLetterText(name)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { alignItems: 'flex-start', gap: 24, marginTop: 32 },
  amenity: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { ...legacyTheme.corvantiaTypography.Large, flexShrink: 1 },
})
