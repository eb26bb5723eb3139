import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text } from 'react-native'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

type Props = {
  children: string
  /** Without one the title leads nowhere. */
  listingId?: string
  /** The screen that the listing's Back returns to. */
  from: string
  /** The invitation that the title belongs to. */
  invitationId?: string
  testID?: string
}

/** The title of a booking's screen, which leads to the booked space. */
export function TitleLink({ children, listingId, from, invitationId, testID }: Props) {
  const navigation = useNavigation()

  function openListing() {
    if (!listingId) return
    // Elsewhere than above a booking of the host's calendar, the space would lead back to the list of bookings.
    const isInCalendar = navigation.getState()?.routeNames.includes('HostCalendarScreen')
    const name = isInCalendar ? 'ListingScreenMessages' : 'ListingScreen'
    Navigate(name, { _id: listingId, from, invitationId })
  }

  return (
    <TouchableOpacity
      disabled={!listingId}
      accessible={!!listingId}
      role={listingId ? 'link' : undefined}
      activeOpacity={opacityTokens.active}
      onPress={openListing}
      style={styles.block}
    >
      <Text role="heading" aria-level={1} style={styles.title} testID={testID}>
        {children}
      </Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  block: { alignSelf: 'flex-start', marginBottom: 16 },
  title: { ...typography.headline3B, textDecorationLine: 'underline' },
})
