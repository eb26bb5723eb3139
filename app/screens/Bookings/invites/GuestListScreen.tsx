/*
 * Shows a heading with the number of guests above the guest list of one invitation, whose `pid`
 * comes from the route. The screen reads the invitation itself for that number, while `GuestList`
 * is given just the id.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { useInvitation } from 'app/screens/Bookings/useInvitation'
import { typography } from 'app/theme/typography'
import { GuestList } from './GuestList'

/** Everybody who is invited to an event. */
export function GuestListScreen() {
  const { pid } = useRoute<RouteProp<BookingsParams, 'GuestListScreen'>>().params
  const { event, guestList, hasGuestListFailed } = useInvitation(pid)
  // Runs once per mount. `void` makes the callback return undefined, since React would take a
  // returned value for a cleanup function.
  useEffect(() => void ScreenAnalytics('Guest List'), [])
  // Without an event, or after the guest list has failed, the heading stays bare instead of
  // showing a count that isn't known.
  const isKnown = event && !hasGuestListFailed
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.column}>
        <Text
          role="heading"
          aria-level={2}
          style={styles.heading}
          testID={resolveTestID(testIDs.screens.guestListScreen.guestListHeader)}
        >
          {`${localized('guest_list.navigation_header.attending')}${isKnown ? ` (${guestList.length})` : ''}`}
        </Text>
        <GuestList rsvpId={pid} />
      </ScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  column: { padding: 16, paddingTop: 26 },
  heading: { ...typography.body2M, marginBottom: 10 },
})
