/*
 * Renders a heading and one tappable card for each search hit that resembles the space of a photo.
 * The activity title passes through two label helpers before it lands in the heading, while each
 * hit supplies its own picture, title and place line. A tap first reports the position of the card
 * and then opens the listing of that hit. The component holds no state, so the parent decides
 * which hits appear and in what order.
 */
import { StyleSheet, Text, View } from 'react-native'
import { TrackSimilarListingTap } from 'app/analytics/ideasEvents'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { activityInSentence } from 'app/i18n/labels'
import { localizedWithArgs } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { nameIdeasActivity } from 'app/records/listings/photoCategories'
import type { SearchHit } from 'app/records/search/searchSlice'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { windowWidth } from 'app/theme/window'

/**
 * The 32 is the block's horizontal padding of 16 on both sides, so a window 390 wide gives
 * pictures 358 wide. Change both together.
 */
const WIDTH = windowWidth - 32
const HEIGHT = 350

type Props = { activityTitle: string; similarListings: SearchHit[]; listingId: string }

export const SimilarSpaces = ({ activityTitle, similarListings, listingId }: Props) => (
  <View style={styles.block}>
    <Text role="heading" aria-level={2} style={typography.headline2M}>
      {localizedWithArgs(
        'ideas_pages.featured.similar_spaces.title',
        activityInSentence(nameIdeasActivity(activityTitle)),
      )}
    </Text>
    {similarListings.map(({ _id, title, images, neighborhood, city, state }, order) => (
      <TouchableOpacity
        key={_id}
        role="link"
        activeOpacity={opacityTokens.active}
        onPress={() => {
          // The order is the zero-based index in the list, and listingId is the prop from the
          // parent, not the tapped hit. The tapped hit's _id goes only to the navigation call
          // below.
          TrackSimilarListingTap({ order, listingId })
          Navigate('ListingScreen', { _id })
        }}
        testID={resolveTestID(testIDs.screens.ugc.ideasPhotoDetails.similarListingCard)}
      >
        <View style={styles.frame}>
          <CloudinaryImage imageId={images?.[0]?.external_id ?? ''} width={WIDTH} height={HEIGHT} />
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.place}>{[neighborhood, city, state].filter(Boolean).join(', ')}</Text>
      </TouchableOpacity>
    ))}
  </View>
)

const styles = StyleSheet.create({
  block: { gap: 24, paddingHorizontal: 16 },
  frame: { height: HEIGHT, borderRadius: radiusTokens.rounded6, overflow: 'hidden' },
  title: { ...typography.body2M, marginTop: 12 },
  place: { ...typography.body1Long, color: colorTokens.gray600 },
})
