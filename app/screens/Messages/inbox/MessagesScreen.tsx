/*
 * Renders the inbox as one of four views: a failure with a retry, a loader, an invitation for an
 * empty inbox, or a list in two sections. The rows and the status flags come from the Redux store,
 * while `useInbox` supplies the actions and keeps the store fresh through polling. The early
 * returns are ordered, and each relies on the ones before it having been ruled out. Loading flags
 * are read in small components at the edge of the screen, so the screen itself does not subscribe
 * to them.
 */
import { SectionList, StyleSheet, Text } from 'react-native'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { NoContent } from 'app/screens/Bookings/NoContent'
import {
  selectHasPageFailed,
  selectHasThreadsFailure,
  selectIsInboxLoaded,
  selectIsLoadingMessages,
  selectIsPaginationLoading,
  selectPriorityThreadsForView,
  selectRegularThreadsForView,
} from 'app/screens/Messages/messagesSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { MessageThreadCell } from './MessageThreadCell'
import { useInbox } from './useInbox'

const ids = testIDs.screens.inbox

/** The user's conversations; those whose request waits for an answer come first. */
export function MessagesScreen() {
  const { isAuthorized, reload, loadNextPage, onEndReached } = useInbox()
  const priority = useAppSelector(selectPriorityThreadsForView)
  const regular = useAppSelector(selectRegularThreadsForView)
  const hasFailed = useAppSelector(selectHasThreadsFailure)
  const isLoaded = useAppSelector(selectIsInboxLoaded)

  // Failure and loading take over the whole screen only when there is no row to show. With one
  // priority thread and no regular ones the sum is 1, so a failed refetch leaves the list in
  // place.
  const isEmpty = priority.length + regular.length === 0
  // Tested before the loader: an empty inbox that has failed offers a retry even if it does not
  // count as loaded yet.
  if (isAuthorized && isEmpty && hasFailed) {
    return (
      <ScreenContainer edges={['bottom']} style={styles.centre}>
        <InboxFailure onRetry={reload} />
      </ScreenContainer>
    )
  }
  // A visitor without an account skips this branch and the one above, and so gets the empty view
  // at once, with `authenticated` false.
  if (isAuthorized && isEmpty && !isLoaded) {
    return (
      <ScreenContainer edges={['bottom']}>
        <BouncyLoader />
      </ScreenContainer>
    )
  }
  // An empty inbox shows no loader for a refetch: it is polled all the time.
  if (isEmpty) {
    return (
      <NoContent
        title={localized('messages_thread.no_content_view.header')}
        description={localized('messages_thread.no_content_view.text')}
        buttonTitle={localized('messages_thread.no_content_view.button_text')}
        authenticated={isAuthorized}
      />
    )
  }

  // `as const` keeps each name a literal, from which the header builds its translation key. Both
  // sections are passed even when one has no rows.
  const sections = [
    { name: 'priority' as const, data: priority, testID: ids.prioritySectionContainer },
    { name: 'inbox' as const, data: regular, testID: ids.inboxSectionContainer },
  ]
  // Headers depend on the priority section alone: with 0 priority and 5 regular threads the rows
  // stand without a header, with 2 and 5 both sections are titled. As `refreshing` stays false,
  // pulling down starts a reload without holding the list's own spinner. A threshold of 1 asks for
  // the next page when the end is still one screen length away.
  return (
    <ScreenContainer edges={['left', 'right']}>
      <SectionList
        sections={sections}
        keyExtractor={({ bookingId }) => bookingId}
        renderItem={({ item }) => <MessageThreadCell item={item} />}
        renderSectionHeader={({ section }) =>
          priority.length > 0 ? (
            <Text
              role="heading"
              aria-level={2}
              style={styles.title}
              testID={resolveTestID(section.testID)}
            >
              {localized(`host_messages.sections.labels.${section.name}`).toUpperCase()}
            </Text>
          ) : null
        }
        ItemSeparatorComponent={Separator}
        showsVerticalScrollIndicator={false}
        refreshing={false}
        onRefresh={reload}
        onEndReachedThreshold={1}
        onEndReached={onEndReached}
        ListFooterComponent={<NextPageFailure onRetry={loadNextPage} />}
        contentContainerStyle={styles.list}
      />
    </ScreenContainer>
  )
}

// A component of its own: `isLoading` changes with each poll, which must not re-render the rows.
const InboxFailure = ({ onRetry }: { onRetry: () => void }) => (
  <LoadFailure onRetry={onRetry} isRetrying={useAppSelector(selectIsLoadingMessages)} />
)

/**
 * Subscribes to the paging flags here, so that a change to them renders the footer and not the
 * list. Both selectors run before the choice is made, which keeps the order of hooks the same on
 * each render.
 */
function NextPageFailure({ onRetry }: { onRetry: () => void }) {
  const isLoading = useAppSelector(selectIsPaginationLoading)
  return useAppSelector(selectHasPageFailed) ? (
    <LoadFailure onRetry={onRetry} isRetrying={isLoading} />
  ) : null
}

/**
 * Declared outside the screen so that its identity is stable; an inline component would be a new
 * type on each render and would remount the separators.
 */
const Separator = () => <Divider style={styles.divider} />

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  centre: { justifyContent: 'center' },
  title: {
    ...corvantiaTypography.Small,
    padding: 16,
    letterSpacing: 1,
    backgroundColor: colorTokens.gray100,
  },
  divider: { marginBottom: 0 },
  list: { paddingBottom: 24 },
})
