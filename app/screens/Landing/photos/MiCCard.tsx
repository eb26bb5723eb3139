/*
 * Renders one guest photo at a given size, with a smaller second picture in its corner and a
 * footer of avatar, name and link. The photo's id and the first entry of its image list become two
 * URLs on the first render, which then live in state so that pressing the small picture can
 * exchange them. Pressing the large picture or the link runs one shared handler, which records the
 * tap source and then navigates to the photo's details. An item without an id renders nothing.
 */
import { useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { trackButtonClicked } from 'app/analytics/trackButtonClicked'
import { useTapSource } from 'app/analytics/useTapSource'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { Avatar } from 'app/components/images/Avatar'
import { convertToSentenceCase, joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { nameIdeasActivity } from 'app/records/listings/photoCategories'
import { HomePageSection, ReferrerSourceMapping } from 'app/screens/Landing/homePageSections'
import type { GuestPhoto } from 'app/screens/Landing/landingSlice'
import { useUserType } from 'app/screens/Landing/useUserType'
import { defaultCloudinaryOptions, urlForID } from 'app/services/images/imageService'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/**
 * The small picture is positioned from the card's top, because the footer makes the card taller
 * than the large picture. At an image height of 345, top is 345 - 12 - 80 = 253, which leaves a
 * margin of 12 below it.
 */
const SMALL_SIDE = 80
const SMALL_MARGIN = 12

type Props = {
  item: GuestPhoto
  activityId: string
  activityLabel: string
  imageWidth: number
  imageHeight: number
}

/** A guest's photo, with the host's own photo of the space in its corner. */
export function MiCCard({ item, activityId, activityLabel, imageWidth, imageHeight }: Props) {
  const setTapSource = useTapSource()
  const userType = useUserType()
  const { external_id: imageID, images, guest_name: guest, guest_avatar_id: avatarId } = item
  // The function runs on the first render only, so a swap survives later renders. The carousel
  // keys its cards by photo id, and another photo therefore mounts a card with its own pair. A
  // missing id gives an empty string, which keeps the small picture from being rendered.
  const [{ main, small }, setPictures] = useState(() => {
    const getUrl = (id?: string | null) =>
      id ? urlForID(id, defaultCloudinaryOptions, imageWidth, imageHeight) : ''
    return { main: getUrl(imageID), small: getUrl(images?.[0]?.external_id) }
  })
  // Has to stay below the hooks, which React needs in the same order on every render.
  if (!imageID) return null

  // Sends the item's own id even after a swap, so the details are those of the same photo
  // whichever picture is large.
  const openDetails = () => {
    const source = ReferrerSourceMapping[HomePageSection.MADE_IN_CORVANTIA] ?? ''
    setTapSource(source, { imageID, user_type: userType })
    Navigate('IdeasScreen', { defaultToActivityTab: true })
    Navigate('IdeasActivityScreen', { activityId })
    Navigate('IdeasPhotoDetailScreen', {
      imageId: imageID,
      imageType: activityId,
      activityId,
      activityTitle: activityLabel,
    })
  }

  // Both values come from the current render, so a second press restores the first arrangement.
  const swapPictures = () => {
    setPictures({ main: small, small: main })
    trackButtonClicked({
      buttonName: 'MIC image toggle',
      buttonLocation: 'Explore',
      extraProps: { imageID, user_type: userType },
    })
  }

  const name = joinNames(guest?.first_name, guest?.last_name)
  const details = convertToSentenceCase(localized('landing.section.made_in_corvantia.card.button'))
  return (
    <View style={[styles.card, { width: imageWidth }]}>
      <TouchableOpacity
        role="button"
        aria-label={`${details}, ${name}`}
        activeOpacity={opacityTokens.active}
        onPress={openDetails}
      >
        <Image
          source={{ uri: main, cache: 'force-cache' }}
          style={[styles.picture, { width: imageWidth, height: imageHeight }]}
        />
      </TouchableOpacity>
      {!!small && small !== main && (
        <TouchableOpacity
          role="button"
          aria-label={nameIdeasActivity(activityLabel)}
          activeOpacity={opacityTokens.active}
          onPress={swapPictures}
          style={[styles.small, { top: imageHeight - SMALL_MARGIN - SMALL_SIDE }]}
        >
          <Image source={{ uri: small, cache: 'force-cache' }} style={styles.smallPicture} />
        </TouchableOpacity>
      )}
      <View style={styles.footer}>
        <Avatar imageId={avatarId} width={24} height={24} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <LinkButton onPress={openDetails} textStyle={typography.body1MLink}>
          {details}
        </LinkButton>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  picture: { borderRadius: radiusTokens.rounded4, backgroundColor: colorTokens.gray200 },
  small: { position: 'absolute', right: SMALL_MARGIN },
  smallPicture: {
    width: SMALL_SIDE,
    height: SMALL_SIDE,
    borderWidth: 1.25,
    borderColor: colorTokens.baseWhite,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray200,
  },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...typography.body1, flex: 1 },
})
