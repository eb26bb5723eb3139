/*
 * Puts together the page of one guest photo from what `useOpenedPhoto` returns. Until the photo is
 * there, it shows a loader or a retry message. Afterwards the carousel reports the photo in view
 * through `setViewedId`, and that id decides what the header shares and which tags are listed. The
 * optional sections appear only when they have something to show.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { BackButton } from 'app/components/buttons/BackButton'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { addOSTrigger } from 'app/session/push'
import { colorTokens } from 'app/theme/colorTokens'
import { FeaturedHeader } from './FeaturedHeader'
import { FeaturedImageCarousel } from './FeaturedImageCarousel'
import { FeaturedListing } from './FeaturedListing'
import { NextImagesCarousel } from './NextImagesCarousel'
import { RelatedTags } from './RelatedTags'
import { SimilarSpaces } from './SimilarSpaces'
import { useOpenedPhoto } from './useOpenedPhoto'

/** A guest's photo, the space in which it was taken, and related photos and spaces. */
export function IdeasPhotoDetailScreen() {
  const navigation = useNavigation()
  // `activityId` may be missing. The related tags and the next photos are then left out, because
  // both lead to the screen of the activity.
  const { imageId, activityId = '', activityTitle = '', ...photo } = useOpenedPhoto()
  const { images, nextImages, listing, listingId, similarListings = [] } = photo
  // Starts with the opened photo and follows the swipes in the carousel from then on.
  const [viewedId, setViewedId] = useState(imageId)
  const viewed = images.find(({ external_id }) => external_id === viewedId)
  // The tags belong to the photo in view, so they can change with a swipe. Filters with a
  // `location` key are places and are dropped. A photo without tags gives an empty list, which
  // hides the section.
  const relatedTags = viewed?.tags_filters?.filter((tag) => !('location' in tag)) ?? []
  // The empty dependency list triggers this once per mount, not again for each photo viewed.
  useEffect(() => {
    void addOSTrigger('screen', 'Ideas Photo Detail')
  }, [])

  // `hasFailed` is looked at only in this branch, so the retry message depends on `isLoading`
  // still being true after a failure. The branch has its own back button because the header isn't
  // rendered yet.
  if (photo.isLoading) {
    return (
      <ScreenContainer edges={['top']}>
        <BackButton
          onPress={() => navigation.goBack()}
          style={styles.back}
          testID={resolveTestID(testIDs.screens.ugc.ideasPhotoDetails.backButton)}
        />
        {photo.hasFailed ? (
          <LoadFailure onRetry={photo.retry} style={styles.failure} />
        ) : (
          <BouncyLoader />
        )}
      </ScreenContainer>
    )
  }

  // The header is outside the scroll view and stays in place. The `key` remounts the carousel for
  // another photo, which resets its position and measured height. Each optional section brings its
  // own divider, so a hidden one doesn't leave two in a row.
  return (
    <ScreenContainer edges={['top']}>
      <FeaturedHeader externalId={imageId} viewedId={viewedId} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <FeaturedImageCarousel
          key={imageId}
          listing={listing}
          images={images}
          externalId={imageId}
          onView={setViewedId}
        />
        <FeaturedListing externalId={imageId} listing={listing} />
        <Divider style={styles.divider} />
        {relatedTags.length > 0 && !!activityId && (
          <>
            <RelatedTags activityId={activityId} activityTitle={activityTitle} tags={relatedTags} />
            <Divider style={styles.divider} />
          </>
        )}
        {similarListings.length > 0 && (
          <>
            <SimilarSpaces
              activityTitle={activityTitle}
              similarListings={similarListings}
              listingId={listingId}
            />
            <Divider style={styles.divider} />
          </>
        )}
        {!!activityId && nextImages.length > 0 && (
          <NextImagesCarousel
            images={nextImages}
            activityId={activityId}
            activityTitle={activityTitle}
            externalId={imageId}
          />
        )}
      </ScrollView>
    </ScreenContainer>
  )
}

/**
 * The gap alone spaces the sections, which is why the divider's bottom margin is set to 0.
 */
const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', margin: 16 },
  failure: { flex: 1, justifyContent: 'center' },
  divider: { marginBottom: 0 },
  content: { gap: 48, paddingBottom: 48, backgroundColor: colorTokens.baseWhite },
})
