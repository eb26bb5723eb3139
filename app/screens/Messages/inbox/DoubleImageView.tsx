import { StyleSheet, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = { listingCloudinaryId: string; avatarCloudinaryId: string }

/** The listing's photo, and over its corner the other party's avatar. */
export const DoubleImageView = ({ listingCloudinaryId, avatarCloudinaryId }: Props) => (
  <View style={styles.images}>
    <View style={styles.listing}>
      <CloudinaryImage imageId={listingCloudinaryId} width={48} height={48} />
    </View>
    <View style={styles.person}>
      <Avatar imageId={avatarCloudinaryId} width={24} height={24} avatarStyle={styles.avatar} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  images: { width: 54, height: 54 },
  listing: {
    width: 48,
    height: 48,
    overflow: 'hidden',
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
  },
  person: { position: 'absolute', left: 28, top: 28 },
  avatar: { borderWidth: 1.5, borderColor: colorTokens.baseWhite },
})
