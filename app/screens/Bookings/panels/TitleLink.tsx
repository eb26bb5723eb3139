import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text } from 'react-native'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

type Props = {
  children: string
  /** Without it the title isn't a link. */
  listingId?: string
  /** The screen to which Back returns from the listing. */
  from: string
  /** The public id of the invitation to which Back returns. */
  invitationId?: string
  testID?: string
}

/** The title of a booking's screen, with a link to the listing. */
export function TitleLink({ children, listingId, from, invitationId, testID }: Props) {
  const navigation = useNavigation()

  function openListing() {
    if (!listingId) return
    // In the host calendar's stack, Back from `ListingScreen` would open the list of bookings instead.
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
