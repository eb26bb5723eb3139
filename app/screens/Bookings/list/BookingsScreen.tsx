/*
 * Shows a tab bar and below it the list of the open tab. `useBookingLists` owns the tab, the data
 * and the requests, and this screen only turns its flags into a loader, an error, an empty state
 * or a list. Bookings and invitations are drawn by separate lists, which share their tuning and
 * hand the end of scrolling back to the hook for the next page.
 */
import { FlatList, StyleSheet } from 'react-native'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { NoContent } from 'app/screens/Bookings/NoContent'
import { BookingPanel } from './BookingPanel'
import { NavTab } from './NavTab'
import { RsvpPanel } from './RsvpPanel'
import { BookingsListTabs, useBookingLists } from './useBookingLists'

const { Upcoming, Invite, Completed } = BookingsListTabs

/**
 * Shared by both lists. A `windowSize` of 7 keeps the visible part and about three heights above
 * and below it rendered; a threshold of 2 asks for more when the end is two visible heights away.
 */
const listProps = {
  // A booking is nearly as high as the screen.
  initialNumToRender: 4,
  maxToRenderPerBatch: 2,
  windowSize: 7,
  onEndReachedThreshold: 2,
  showsVerticalScrollIndicator: false,
  directionalLockEnabled: true,
}

/** The user's bookings and invitations. */
export function BookingsScreen() {
  const lists = useBookingLists()
  const { tab, bookings, invites, isLoading, hasFailed, isSignedIn, reload } = lists

  // The invitation tab stands in the middle and only while there are invitations. The id doubles
  // as the end of the text key, as in `bookings.text.upcoming`.
  const tabs = [Upcoming, ...(invites.length > 0 ? [Invite] : []), Completed].map((id) => ({
    id,
    display: localized(`bookings.text.${id}`),
  }))
  // Takes the place of the empty state when there are no bookings, and of the footer when there
  // are some.
  const failure = hasFailed ? <LoadFailure onRetry={reload} isRetrying={isLoading} /> : null
  const invitesFailure = lists.haveInvitesFailed ? <LoadFailure onRetry={reload} /> : null

  function renderBookings() {
    // Comes first, because `reload` does nothing for a signed-out user and no list would arrive.
    if (!isSignedIn) return <Empty isUpcoming={tab === Upcoming} isSignedIn={false} />
    if (bookings.length === 0) {
      // Checked before `failure`, so that a running request shows the loader and not an error.
      if (isLoading) return <BouncyLoader />
      return failure ?? <Empty isUpcoming={tab === Upcoming} isSignedIn />
    }
    return (
      <FlatList
        // Each tab mounts a list of its own, which starts at the top.
        key={tab}
        {...listProps}
        data={bookings}
        keyExtractor={({ details }) => details?.booking_id ?? ''}
        renderItem={({ item }) => <BookingPanel booking={item} isUpcoming={tab === Upcoming} />}
        onEndReached={lists.paginateBookings}
        contentContainerStyle={styles.list}
        ListFooterComponent={failure ?? (lists.isMoreLoading ? <Spinner /> : null)}
      />
    )
  }

  return (
    <ScreenContainer edges={['left', 'right']}>
      <NavTab tabs={tabs} currentTab={tab} navigation={lists.navigateScreen} />
      {tab === Invite ? (
        <FlatList
          {...listProps}
          data={invites}
          keyExtractor={({ _id }) => _id ?? ''}
          renderItem={({ item }) => <RsvpPanel rsvp={item} />}
          onEndReached={lists.loadMoreRSVP}
          contentContainerStyle={styles.list}
          ListFooterComponent={invitesFailure ?? (lists.areMoreInvitesLoading ? <Spinner /> : null)}
        />
      ) : (
        renderBookings()
      )}
    </ScreenContainer>
  )
}

/**
 * Signed out, both tabs share one description and differ only in the title. Signed in, the
 * upcoming tab reads `bookings.no_content.upcoming.authenticated` and the completed one
 * `bookings.no_content.authenticated`.
 */
const Empty = ({ isUpcoming, isSignedIn }: { isUpcoming: boolean; isSignedIn: boolean }) => {
  const signedInText = isUpcoming ? 'upcoming.authenticated' : 'authenticated'
  return (
    <NoContent
      title={localized(
        isUpcoming ? 'bookings.no_content.header' : 'common.exceptions.no_completed_bookings',
      )}
      description={localized(
        `bookings.no_content.${isSignedIn ? signedInText : 'not_authenticated'}`,
      )}
      buttonTitle={localized('bookings.no_content.button_text')}
      authenticated={isSignedIn}
    />
  )
}

const styles = StyleSheet.create({
  list: { padding: 16, paddingBottom: 36 },
})
