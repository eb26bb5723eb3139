/*
 * Shows a booked space as a row with its picture and title, which becomes a pressable link once a
 * listing id is given. Both forms share the same content and row style, so the layout is the same
 * with or without the link.
 */
import { StyleSheet, Text, View } from 'react-native'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { truncateText } from 'app/i18n/labels'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.manageBooking.components.bookingInfoCard
/**
 * Width to height is 1.4 to 1, so the height is about 71.4. The image and the box that clips its
 * corners both take this size and have to stay equal.
 */
const PICTURE = { width: 100, height: 100 / 1.4 }

type Props = {
  listingImgId?: string
  /** Makes the row a link to the listing. */
  listingId?: string | null
  title?: string
}

/** The booked space. */
export function ListingPanel({ listingImgId = '', listingId = null, title = '' }: Props) {
  // Built once and wrapped below in either a plain view or a touchable. The title is underlined
  // under the same condition that makes the row pressable.
  const row = (
    <>
      <View style={styles.picture} testID={resolveTestID(ids.listingImage)}>
        <CloudinaryImage imageId={listingImgId} {...PICTURE} />
      </View>
      <Text
        style={[styles.title, !!listingId && styles.link]}
        testID={resolveTestID(ids.listingTitle)}
      >
        {truncateText(title, 44)}
      </Text>
    </>
  )
  // An empty id counts as none, like null, so the link below always has a listing to open.
  if (!listingId) return <View style={styles.row}>{row}</View>
  return (
    <TouchableOpacity
      role="link"
      aria-label={title}
      activeOpacity={opacityTokens.active}
      onPress={() => Navigate('ListingScreen', { _id: listingId, from: ScreenKeys.BookingsScreen })}
      style={styles.row}
    >
      {row}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  picture: { ...PICTURE, borderRadius: radiusTokens.rounded6, overflow: 'hidden' },
  title: { ...typography.body2M, flex: 1 },
  link: { textDecorationLine: 'underline' },
})
