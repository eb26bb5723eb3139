/*
 * Shows the picture and full name of the person under review, centred. The name is trimmed because
 * either half, or the whole person, may be missing.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { joinNames } from 'app/i18n/labels'
import type { PendingReview } from 'app/services/profile/profile'
import { legacyTheme } from 'app/theme/legacyTheme'

/**
 * Width and height share this value, which keeps the avatar square.
 */
const SIZE = 90

/** Whom the review is about. */
export const UserInfo = ({ reviewee }: { reviewee: PendingReview['host'] }) => (
  <View style={styles.block}>
    <Avatar imageId={reviewee?.avatar_id} width={SIZE} height={SIZE} />
    <Text role="heading" aria-level={2} style={styles.name}>
      {joinNames(reviewee?.name?.first, reviewee?.name?.last).trim()}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12 },
  name: { ...legacyTheme.corvantiaHeadlines.H5, textAlign: 'center' },
})
