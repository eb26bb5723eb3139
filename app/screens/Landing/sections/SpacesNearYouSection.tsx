/*
 * Shows the listings of the default use type as a vertical list under a heading. The store drives
 * three outcomes: nothing after a failure without listings, a placeholder while they load or when
 * there are none, and otherwise the list.
 */
import { StyleSheet, Text, View } from 'react-native'
import { ErrorSearch } from 'app/components/ErrorSearch'
import { localized } from 'app/i18n/localized'
import { DEFAULT_USE_TYPE } from 'app/records/listings/useTypes'
import { HomePageSection } from 'app/screens/Landing/homePageSections'
import {
  selectHaveListingsFailed,
  selectIsLoadingPopularListings,
  selectLandingListingsForUseType,
} from 'app/screens/Landing/landingSelectors'
import { useSectionLoaded } from 'app/screens/Landing/useSectionLoaded'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { LandingListingList } from './LandingListingList'

/**
 * The use type is constant, so the selector is built once and each render subscribes with the same
 * function.
 */
const selectListings = selectLandingListingsForUseType(DEFAULT_USE_TYPE)

/** The listings for a new guest, in a column. */
export function SpacesNearYouSection({ order }: { order: number }) {
  const listings = useAppSelector(selectListings)
  const isLoading = useAppSelector(selectIsLoadingPopularListings)
  const hasFailed = useAppSelector(selectHaveListingsFailed)
  // Stays above the early returns, because hooks must run in the same order on each render.
  useSectionLoaded(HomePageSection.SPACES_NEAR_YOU, order)
  if (!listings && hasFailed) return null
  // A missing list counts as still loading, even before the loading flag is set. An empty list
  // with the flag off is a finished search without results.
  if (!listings?.length) return <ErrorSearch isLoading={isLoading || !listings} />
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={typography.headline3M}>
        {localized('landing.landing_header.space_near_you')}
      </Text>
      <LandingListingList
        listings={listings}
        section={HomePageSection.SPACES_NEAR_YOU}
        isVertical
      />
    </View>
  )
}

const styles = StyleSheet.create({ section: { marginTop: 32, gap: 16 } })
