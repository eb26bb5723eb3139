import { useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import type { HomePageSection } from 'app/screens/Landing/homePageSections'
import { LIST_PADDING } from 'app/screens/Landing/landingLayout'
import { LandingTitle } from 'app/screens/Landing/LandingTitle'
import { useSectionLoaded } from 'app/screens/Landing/useSectionLoaded'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { LandingListingList } from './LandingListingList'

type Props = {
  section: HomePageSection
  order: number
  title: string
  listings: ListingCardModel[]
  /** The home screen adds no horizontal padding to the section. */
  isFullWidth?: boolean
  isLoading?: boolean
}

/** A row of listings with a title, as wide as the screen. Renders nothing if there are no listings. */
export function ListingRowSection({
  section,
  order,
  title,
  listings: loaded,
  isFullWidth = false,
  isLoading = false,
}: Props) {
  // Deferred rendering: rows are expensive, and often get their listings while another screen covers them.
  const listings = useDeferredValue(loaded)
  useSectionLoaded(section, order, listings.length > 0)
  if (!listings.length && !isLoading) return null
  return (
    <View style={styles.section}>
      <View style={isFullWidth && styles.title}>
        <LandingTitle>{title}</LandingTitle>
      </View>
      <View style={!isFullWidth && styles.toEdges}>
        <LandingListingList listings={listings} section={section} isLoading={isLoading} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { marginTop: 40, gap: 20 },
  title: { marginHorizontal: LIST_PADDING },
  toEdges: { marginHorizontal: -LIST_PADDING },
})
