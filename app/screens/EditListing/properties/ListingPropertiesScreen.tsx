/*
 * Shows an edited listing as a scrolling list of sections, whose rows open the editors. The outer
 * part loads the listing and decides between a loader, a failure message and the list; the inner
 * part finds the listing's space, builds the sections from both and draws them. The scroll offset
 * is shared between the two through a ref, because the list is unmounted whenever the loader takes
 * its place. The nickname sheet sits beside all this, so none of these states removes it.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { Fragment, useLayoutEffect, useRef, type RefObject } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import {
  selectAreSpacesStale,
  selectSpaceOfListing,
  getProfileSpacesRequest,
} from 'app/records/spaces/spacesSlice'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { useTitleOnScroll } from 'app/screens/EditListing/editor/useTitleOnScroll'
import { NicknameSheet } from 'app/screens/EditListing/spaces/NicknameSheet'
import { useEditedListing } from 'app/screens/EditListing/useEditedListing'
import type { Space } from 'app/services/profile/profile'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { ListingSectionRow } from './ListingSectionRow'
import { useEditListingSections } from './useEditListingSections'

const ids = testIDs.screens.editListingScreen

type Route = RouteProp<EditListingParams, 'ListingPropertiesScreen'>

/**
 * Has to carry the name that ListingMenuBottomModal passes to openBottomSheet, or the menu's first
 * button would find no sheet here.
 */
const SpaceEditNicknameBottomModal = () => (
  <NicknameSheet
    name={BottomSheetNames.ListingEditNickname}
    inputTestID={ids.editActivityModalEditSpaceNicknameInput}
  />
)

/** Everything that can be edited of a listing. */
export const ListingPropertiesScreen = () => (
  <>
    <ListingProperties />
    {/* The menu in the header can open it while the listing is still loading. */}
    <SpaceEditNicknameBottomModal />
  </>
)

function ListingProperties() {
  const dispatch = useDispatch()
  const { listingType, listingId } = useRoute<Route>().params
  const { listing, isLoaded, isLoading, hasFailed, load } = useEditedListing(listingId, {
    refetchOnOpen: true,
  })
  const areSpacesStale = useAppSelector(selectAreSpacesStale)
  // Keeps the scroll position of the list, which remounts after each save.
  const offsetRef = useRef(0)

  // Before the first request starts, all three flags can be false. That counts as loading too,
  // otherwise the failure message would flash up before anything was tried.
  if (isLoading || !(isLoaded || hasFailed)) return <ScreenLoader />
  // Both the listing and the spaces are requested again, because the message can be shown for
  // either of them and the rows use values from both.
  const retry = () => {
    load()
    dispatch(getProfileSpacesRequest())
  }
  // Past the loader, a listing that isn't loaded means that the request failed. If an earlier load
  // succeeded and only the latest failed, the code goes on and shows the stored listing below the
  // message.
  if (!isLoaded) return <LoadFailure onRetry={retry} style={styles.failure} />
  return (
    <>
      {/* The list below may lack the last change. */}
      {(hasFailed || areSpacesStale) && <LoadFailure onRetry={retry} style={styles.list} />}
      <PropertiesList listing={listing} listingType={listingType} offsetRef={offsetRef} />
    </>
  )
}

type ListProps = { listing: ListingDetails; listingType: string; offsetRef: RefObject<number> }

function PropertiesList({ listing, listingType, offsetRef }: ListProps) {
  // May be undefined, for instance while the spaces are missing. The address line is then empty
  // and the rows fall back to their default texts.
  const space = useAppSelector((state) => selectSpaceOfListing(state, listing))
  const sections = useEditListingSections(listing, space)
  const { measureHeading, scrollProps } = useTitleOnScroll(listingType)
  const list = useRef<ScrollView>(null)
  // Runs when the list mounts, as the ref object never changes. A layout effect moves the list
  // before it is painted at the top; on the first visit the offset is 0 and nothing moves.
  useLayoutEffect(
    () => list.current?.scrollTo({ y: offsetRef.current, animated: false }),
    [offsetRef],
  )

  return (
    <ScrollView
      ref={list}
      showsVerticalScrollIndicator={false}
      {...scrollProps}
      onScroll={(event) => {
        // This handler stands after the spread of scrollProps and so replaces the one in there. It
        // has to pass the event on, or the title in the header would no longer follow the
        // scrolling.
        offsetRef.current = event.nativeEvent.contentOffset.y
        scrollProps.onScroll(event)
      }}
      style={styles.list}
    >
      <View onLayout={measureHeading} style={styles.heading}>
        <Text
          role="heading"
          aria-level={1}
          style={corvantiaHeadlines.H3}
          testID={resolveTestID(ids.editListingTitle)}
        >
          {listingType}
        </Text>
        <Text style={styles.address} testID={resolveTestID(ids.titleSpaceNameAddressLabel)}>
          {buildSpaceAddress(space)}
        </Text>
      </View>
      {sections.map(({ id, title, data }) => (
        <Fragment key={id}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
          <View style={styles.rows}>
            {data.map(({ id: row, ...properties }) => (
              <ListingSectionRow key={row} {...properties} />
            ))}
          </View>
          <View style={styles.line} />
        </Fragment>
      ))}
    </ScrollView>
  )
}

/** The host's name for the space, and where it is. */
const buildSpaceAddress = (space?: Pick<Space, 'title' | 'street'>) =>
  [space?.title, space?.street].filter(Boolean).join(' | ')

/**
 * The components above read this only when they render, but the style sheet below reads it as the
 * module loads, so it has to stay above `styles`.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center' },
  list: { backgroundColor: colorTokens.baseWhite },
  heading: { marginVertical: 24, paddingBottom: 10, paddingHorizontal: 16 },
  address: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
  title: { ...corvantiaHeadlines.H6, marginLeft: 16, marginBottom: 16 },
  rows: { gap: 32 },
  line: {
    height: 1,
    marginVertical: 32,
    marginHorizontal: 16,
    backgroundColor: colorTokens.gray200,
  },
})
