/*
 * Draws the home screen as one vertical list whose items are section ids. `useHomePageSections`
 * supplies the ids, `renderSection` turns an id into its content, and `HomePageSectionConfig`
 * decides whether the row gets side padding. The hooks above the list run even while
 * `shouldRender` is false and nothing is drawn inside the container. Visibility changes flow back
 * from the list through `reportViewed` to analytics.
 */
import { FlatList, StyleSheet, View, type ViewProps, type ViewToken } from 'react-native'
import { useDispatch } from 'react-redux'
import { useStableCallback } from 'app/basics/useStableCallback'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useShouldRenderScreen } from 'app/navigation/useShouldRenderScreen'
import { selectFilterLocation } from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { HomeFailure } from './HomeFailure'
import { HomePageSection, HomePageSectionConfig } from './homePageSections'
import { LANDING_HORIZONTAL_PADDING } from './landingLayout'
import { selectIsReturningUser, selectRecentUseType } from './landingSelectors'
import { getPopularListings } from './landingSlice'
import { renderSection } from './renderSection'
import { useHomePageSections } from './useHomePageSections'
import { useLandingAnalytics } from './useLandingAnalytics'
import { useLandingFocus } from './useLandingFocus'
import { useLandingRedirects } from './useLandingRedirects'
import { usePreRenderedSearch } from './usePreRenderedSearch'
import { useReloadAfterAbsence } from './useReloadAfterAbsence'

/** Sections that are tracked once half of them is visible. */
const trackedSections = new Set([
  HomePageSection.RECOMMENDED_LISTINGS,
  HomePageSection.POPULAR_LISTINGS,
  HomePageSection.MADE_IN_CORVANTIA,
  HomePageSection.FEATURED_SPACE_TYPE,
  HomePageSection.POPULAR_SPACE_TYPES,
  HomePageSection.PRODUCTION_LISTINGS,
  HomePageSection.MEETING_LISTINGS,
])

type ViewChange = { changed: ViewToken<HomePageSection>[] }

/**
 * Kept outside the component because FlatList doesn't support a viewability config that changes
 * after mounting.
 */
const isHalfVisible = { itemVisiblePercentThreshold: 50 }

/** Touches in the margin above a section reach the controls at the end of the previous one. */
const Cell = (props: ViewProps) => <View {...props} pointerEvents="box-none" />

export function LandingScreen() {
  const dispatch = useDispatch()
  const shouldRender = useShouldRenderScreen()
  const sections = useHomePageSections()
  const isReturningUser = useAppSelector(selectIsReturningUser)
  const { TrackHomePageSectionViewed } = useLandingAnalytics()

  useReloadAfterAbsence()
  useLandingRedirects()
  useLandingFocus()
  const deferPreRender = usePreRenderedSearch()

  // Neither value is sent with the action. They are dependencies, so that a new place or use type
  // requests the listings again.
  const place = useAppSelector(selectFilterLocation)
  const useType = useAppSelector(selectRecentUseType)
  useRunWhileFocused(() => dispatch(getPopularListings()), [place, useType])

  // FlatList rejects a new `onViewableItemsChanged` after mounting, hence the stable callback.
  // `changed` also contains sections that have just left the view, so `isViewable` is checked. A
  // section that leaves and comes back is passed on again.
  const reportViewed = useStableCallback(({ changed }: ViewChange) => {
    for (const { item, isViewable } of changed) {
      if (isViewable && trackedSections.has(item)) TrackHomePageSectionViewed(item)
    }
  })

  // Sections without an entry in the config are padded, as `!undefined` is true. Keys contain the
  // index, so a section that moves is mounted anew: the popular listings change from `top rated
  // spaces-4` to `top rated spaces-6` once two sections appear above them.
  return (
    <ScreenContainer edges={['top']}>
      {shouldRender && (
        <FlatList
          data={sections}
          // Enough to fill a screen. The others are rendered in batches.
          initialNumToRender={5}
          maxToRenderPerBatch={2}
          keyExtractor={(section, index) => `${section}-${index}`}
          renderItem={({ item, index }) => (
            <View
              pointerEvents="box-none"
              style={!HomePageSectionConfig[item]?.hideHorizontalPadding && styles.paddedSection}
            >
              {renderSection(item, index)}
            </View>
          )}
          CellRendererComponent={Cell}
          ListFooterComponent={HomeFailure}
          stickyHeaderIndices={[sections.indexOf(HomePageSection.SEARCH)]}
          onScroll={deferPreRender}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.contentContainer,
            isReturningUser && styles.personalizedContentContainer,
          ]}
          viewabilityConfig={isHalfVisible}
          onViewableItemsChanged={reportViewed}
        />
      )}
    </ScreenContainer>
  )
}

/**
 * The later style wins in `contentContainerStyle`, so returning users get paddings of 0 and 40
 * instead of 48 and 24.
 */
const styles = StyleSheet.create({
  paddedSection: { paddingHorizontal: LANDING_HORIZONTAL_PADDING },
  contentContainer: { paddingTop: 48, paddingBottom: 24 },
  personalizedContentContainer: { paddingTop: 0, paddingBottom: 40 },
})
