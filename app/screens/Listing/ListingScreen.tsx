/*
 * Shows a listing as a scrolling column of sections between a header that follows the scroll
 * position and a bottom sheet for booking. ListingScreen picks between failure, loader and content
 * from the state that useListingPage returns, and hands that same object to ListingContent. There,
 * useListingSections decides which sections appear, and useSectionScroll ties their measured
 * positions to the header's navigation. The sheet reports its collapsed height back, so that the
 * end of the page can be scrolled clear of it.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useListingUXRefreshExperiment } from 'app/analytics/useExperimentValues'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useClearOfBar } from 'app/platform/views/useClearOfBar'
import { hasAwards } from 'app/screens/ListingCards/hasAwards'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AnimatedHeaderWithCarousel, CAROUSEL_OFFSET } from './AnimatedHeaderWithCarousel'
import { AwardsBottomSheet } from './AwardsBottomSheet'
import { ListingBottomSheet } from './bookingSheet/ListingBottomSheet'
import { HERO_HEADER_HEIGHT } from './HeroAnimatedHeader'
import { ListingFailure } from './ListingFailure'
import { useTotalPriceEducationNux } from './pricing/useTotalPriceEducationNux'
import { ListingSection } from './sections/ListingSection'
import { useListingAnalytics } from './useListingAnalytics'
import { useListingPage } from './useListingPage'
import { LISTING_SECTIONS, useListingSections } from './useListingSections'
import { useSectionScroll } from './useSectionScroll'

/** The gap between the end of the page and the bottom sheet. */
const ABOVE_SHEET = 36

/** The page of a listing, from which a guest starts a booking. */
export function ListingScreen() {
  const page = useListingPage()
  // The effect event lets the effect below call the latest callback without listing it as a
  // dependency, so a new callback does not run the effect again.
  const explainTotalPrices = useEffectEvent(useTotalPriceEducationNux())
  const isFocused = useIsFocused()
  // Runs on the first focus and again whenever the guest returns to the page. Losing focus does
  // nothing.
  useEffect(() => {
    if (isFocused) explainTotalPrices()
  }, [isFocused])

  // Tested before the loading state, so a page that is both failed and loading keeps showing the
  // failure, with its retry marked as running.
  if (page.isNotFound || page.hasFailed) {
    return (
      <ListingFailure
        isNotFound={page.isNotFound}
        isRetrying={page.isRetrying}
        retry={page.refetch}
        goBack={page.goBackToPreviousScreen}
      />
    )
  }
  // The content is mounted only after loading, so its hooks can read the listing without checking
  // for its absence.
  if (!page.isLoading) return <ListingContent page={page} />
  return (
    <ScreenContainer>
      <ScreenLoader goBack={page.goBackToPreviousScreen} />
    </ScreenContainer>
  )
}

function ListingContent({ page }: { page: ReturnType<typeof useListingPage> }) {
  const { listing, isLive } = page
  const { top } = useSafeAreaInsets()
  const { displayUXRefresh } = useListingUXRefreshExperiment()
  // Decides whether the banner of a listing that is not live adds the note for its owner.
  const isOwn = useAppSelector(ssoIdSelector) === listing.ownerId
  const { filteredSections, subNavSections } = useListingSections(listing, page.isLoading)
  const { TrackRecommendedListingsViewed } = useListingAnalytics(listing._id)
  // A ref and not state, because nothing on the page depends on it and a change should not cause a
  // render.
  const isSimilarSeen = useRef(false)
  // Stays 0 until the sheet has reported its collapsed height through onCollapsedHeight.
  const [sheetHeight, setSheetHeight] = useState(0)
  // A collapsed sheet of 100 asks for 136 of clearance.
  const clearOfSheet = useClearOfBar(sheetHeight + ABOVE_SHEET)
  // Holds the award's details when there is one, not just a yes or no, and the awards sheet below
  // is built from them.
  const award = hasAwards(listing.awards)

  // The order of the names matches the order on the page, and every section is measured through
  // the onLayout handler set below.
  const scroll = useSectionScroll({
    sections: filteredSections.map(({ section }) => section),
    headerOffset: top + HERO_HEADER_HEIGHT + (displayUXRefresh ? CAROUSEL_OFFSET : 0),
    onSectionReached(section) {
      // Scrolling away from the similar listings and back again must not count as a second view,
      // so the mark is set on the first arrival.
      if (section !== LISTING_SECTIONS.RECOMMENDED_LISTINGS || isSimilarSeen.current) return
      isSimilarSeen.current = true
      TrackRecommendedListingsViewed()
    },
  })
  const { scrollToSection, measureSection } = scroll

  // Given to both the sections and the bottom sheet, so links to the reviews behave alike in
  // either place.
  const scrollToReviews = () => scrollToSection(LISTING_SECTIONS.REVIEWS)
  // For a listing that is not live, the banner lies below the container, which therefore gives up
  // its bottom safe-area edge. In the list, the box-none wrappers take no touches themselves, so a
  // touch beside a section's content can reach what lies beneath. The last section gets no
  // divider.
  return (
    <View style={styles.fill}>
      <ScreenContainer edges={isLive ? ['bottom'] : []}>
        <View style={styles.fill}>
          <AnimatedHeaderWithCarousel
            sections={subNavSections}
            activeSection={scroll.activeSection}
            isShowingHeader={scroll.isHeaderShown}
            hasPhotos={listing.images.length > 0}
            onPress={scrollToSection}
            goBackToPreviousScreen={page.goBackToPreviousScreen}
            onPressShareListing={page.onPressShareListing}
            toggleFavorite={page.toggleFavorite}
            listingId={listing._id}
            title={listing.title ?? ''}
          />
          <ScrollView
            {...scroll.scrollProps}
            showsVerticalScrollIndicator={false}
            style={styles.between}
            {...clearOfSheet}
          >
            {filteredSections.map(({ section, extendsFullWidth, hideDivider }, index) => (
              <View
                key={section}
                pointerEvents="box-none"
                onLayout={measureSection(section)}
                testID={resolveTestID(testIDs.screens.listing.subNavItemText)}
              >
                <View pointerEvents="box-none" style={!extendsFullWidth && styles.inset}>
                  <ListingSection
                    section={section}
                    listing={listing}
                    scrollToReviews={scrollToReviews}
                    isMessagingHostAllowed={page.isMessagingHostAllowed}
                  />
                </View>
                {!hideDivider && index < filteredSections.length - 1 && (
                  <View pointerEvents="none" style={styles.inset}>
                    <Divider variant="medium" />
                  </View>
                )}
              </View>
            ))}
          </ScrollView>
        </View>
        <ListingBottomSheet
          listing={listing}
          onStartBooking={page.startBooking}
          isStarting={page.isStarting}
          scrollToReviews={scrollToReviews}
          isListingActive={isLive}
          showTransactProblem={page.showTransactProblem}
          onCollapsedHeight={setSheetHeight}
        />
      </ScreenContainer>
      {!isLive && (
        <View role="status" style={styles.banner}>
          <Text style={styles.bannerTitle}>
            {localized('screens.listing.not_active.listing_not_live')}
          </Text>
          {isOwn && (
            <Text style={styles.bannerText}>
              {localized('screens.listing.not_active.see_this_preview')}
            </Text>
          )}
        </View>
      )}
      {!!award && (
        <AwardsBottomSheet
          listing={listing}
          year={award.lastWinningYear}
          category={award.category}
          type={award.type}
        />
      )}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Browsers scroll a focused element into view. This keeps it clear of the header and the bottom sheet.
  between: { scrollPaddingTop: 64, scrollPaddingBottom: 110 } as object,
  inset: { paddingHorizontal: 16 },
  banner: {
    minHeight: 96,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colorTokens.gray900,
  },
  bannerTitle: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
  bannerText: { ...corvantiaTypography.Small, color: colorTokens.baseWhite },
})
