/*
 * Lists the bookings from the store that are eligible for photo submission, one card each, below a
 * caption. The cards do the selecting and navigating themselves, so this screen passes them
 * nothing but the booking.
 */
import { FlatList, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { localized } from 'app/i18n/localized'
import { selectEligibleUgcBookings } from 'app/screens/IdeasPages/ideasSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { IdeasBookingItemCard } from './IdeasBookingItemCard'

/** The guest selects the past booking that the photos belong to. */
export function IdeasBookingSelectionScreen() {
  // The container leaves out the bottom edge, so the list adds that inset as padding inside its
  // content. Cards can scroll beneath the inset area, yet the last one can still be pulled clear
  // of it.
  const { bottom } = useSafeAreaInsets()
  return (
    <ScreenContainer edges={['left', 'right']}>
      <Text style={styles.caption}>{localized('ideas_pages.booking_selection.caption')}</Text>
      <FlatList
        data={useAppSelector(selectEligibleUgcBookings)}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <IdeasBookingItemCard booking={item} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  caption: { ...typography.body2, padding: 16 },
  list: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
})
