/*
 * Lists the spaces of the host under a heading that tells their number. `useSpacesAndListings`
 * supplies the data and the load status, which decides between a loader, a failure with a retry,
 * and the list. Each card gets the same full array of listings, not only those of its own space.
 * The sheet for renaming a space is mounted beside the list.
 */
import { FlatList, StyleSheet, Text } from 'react-native'
import { FAILURE, LOADING } from 'app/basics/constants'
import { Divider } from 'app/components/layout/Divider'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { isSingular } from 'app/i18n/localizedCount'
import { useTitleOnScroll } from 'app/screens/EditListing/editor/useTitleOnScroll'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { NicknameSheet } from './NicknameSheet'
import { SpaceCard } from './SpaceCard'
import { useSpacesAndListings } from './useSpacesAndListings'

const ids = testIDs.screens.mySpaces

/**
 * One sheet serves all cards: it takes the id of the space to rename from the store. The names are
 * limited to 24 letters, so with 10 here the counter appears from the 14th letter on.
 */
const SpaceEditNicknameBottomModal = () => (
  <NicknameSheet
    name={BottomSheetNames.SpaceEditNickname}
    remainingShowLimit={10}
    inputTestID={ids.editSpaceModalEditSpaceNicknameInput}
    submitTestID={ids.editSpaceModalEditSpaceNicknameSaveButton}
  />
)

/** The host's spaces, each with its listings. */
export function MySpacesScreen() {
  const { mySpaces, myListings, status, retry } = useSpacesAndListings()

  const count = mySpaces.length
  const title = `${count} ${localized(`screens.my_spaces.title.${isSingular(count) ? 'singular' : 'plural'}`)}`
  // Needs both of its results attached below: `measureHeading` to the heading and `scrollProps` to
  // the list. It is called before the early returns because React requires the same hooks in each
  // render.
  const { measureHeading, scrollProps } = useTitleOnScroll(title)

  // Neither the list nor the sheet is mounted while the spaces load or after a failure.
  if (status === LOADING) return <ScreenLoader />
  if (status === FAILURE) return <LoadFailure onRetry={retry} style={styles.failure} />
  return (
    <>
      <FlatList
        data={mySpaces}
        keyExtractor={({ _id }) => `space-${_id}`}
        renderItem={({ item }) => <SpaceCard space={item} listings={myListings} />}
        ItemSeparatorComponent={LargeDivider}
        // A space is nearly half a screen high.
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        windowSize={7}
        ListHeaderComponent={
          <Text
            role="heading"
            aria-level={1}
            onLayout={measureHeading}
            style={styles.heading}
            testID={resolveTestID(ids.title)}
          >
            {title}
          </Text>
        }
        {...scrollProps}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
      <SpaceEditNicknameBottomModal />
    </>
  )
}

/**
 * Defined outside the screen to stay the same component between renders. One created during a
 * render would make React mount the dividers anew.
 */
const LargeDivider = () => <Divider variant="large" />

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center' },
  list: { backgroundColor: colorTokens.baseWhite },
  content: { paddingHorizontal: 16, paddingBottom: 40 },
  heading: { ...legacyTheme.corvantiaHeadlines.H3, marginTop: 8, marginBottom: 24 },
})
