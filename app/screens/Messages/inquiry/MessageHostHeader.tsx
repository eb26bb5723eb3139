/*
 * Draws the top of an inquiry: the listing's cover photo with the host's avatar over its corner,
 * and beside them the heading and notes. Everything is derived from the `listing` prop during
 * rendering, without state or requests to the store. Parts whose data is absent are left out or
 * replaced by a plain box, so the layout holds for a listing without photos.
 */
import { Image, StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { joinNames } from 'app/i18n/labels'
import { localizeHostResponsiveness } from 'app/i18n/listingLabels'
import { localized } from 'app/i18n/localized'
import { ClockIcon } from 'app/icons/namedIcons'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { defaultCloudinaryOptions, urlForID } from 'app/services/images/imageService'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/**
 * The note about required details shows unless a caller passes `hideRequired`; the first step
 * leaves it unset.
 */
type Props = { listing: ListingDetails; hideRequired?: boolean }

/** The host that the guest writes to, and the listing. */
export function MessageHostHeader({ listing, hideRequired = false }: Props) {
  const { images, ownerAvatarId, ownerFirstName, ownerLastName, host_responsiveness } = listing
  // Without a first image, the fallback to `{}` keeps the destructuring from throwing.
  const { urlSmall, external_id = '' } = images?.[0] ?? {}
  // Photos without a URL of their own come from the image service.
  const cover =
    urlSmall || (external_id && urlForID(external_id, defaultCloudinaryOptions, COVER, COVER))
  // A falsy result hides the whole line with the clock. The `!!` below matters, because a bare
  // string rendered directly inside a `View` is an error in React Native.
  const responsiveness = localizeHostResponsiveness(host_responsiveness)
  return (
    <View style={styles.header}>
      <View style={styles.pictures}>
        {cover ? (
          <Image source={{ uri: cover }} style={styles.cover} />
        ) : (
          <View style={styles.cover} />
        )}
        <View style={styles.host}>
          <Avatar imageId={ownerAvatarId} width={AVATAR} height={AVATAR} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text role="heading" aria-level={1} style={typography.headline3M}>
          {localized('host_messages.placeholders.message') +
            joinNames(ownerFirstName, ownerLastName)}
        </Text>
        {!!responsiveness && (
          <View style={styles.responsiveness}>
            <ClockIcon width={16} height={16} color={colorTokens.gray600} />
            <Text style={styles.muted}>
              {localized('host_messages.placeholders.responds') + responsiveness}
            </Text>
          </View>
        )}
        {!hideRequired && (
          <Text style={styles.muted}>
            {localized('host_messages.sections.labels.required_details')}
          </Text>
        )}
      </View>
    </View>
  )
}

/**
 * Serves as both the size requested from the image service and the size drawn, so the two stay in
 * step.
 */
const COVER = 40
/**
 * Half of it sticks out beyond the cover: the box is 40 + 30 / 2 = 55 wide and high. With its
 * border of 2 on each side the avatar takes 34, starts at 55 - 34 = 21 and so covers the last 19
 * of the photo.
 */
const AVATAR = 30

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 16 },
  pictures: { width: COVER + AVATAR / 2, height: COVER + AVATAR / 2 },
  cover: {
    width: COVER,
    height: COVER,
    borderRadius: 3,
    backgroundColor: colorTokens.gray200,
  },
  host: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderWidth: 2,
    borderColor: colorTokens.baseWhite,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.baseWhite,
  },
  texts: { flex: 1, gap: 8 },
  responsiveness: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  muted: { ...typography.body1Long, color: colorTokens.gray600, flexShrink: 1 },
})
