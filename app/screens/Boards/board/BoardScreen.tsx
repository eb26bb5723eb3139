import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { FlatList, StyleSheet, type FlatListProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { TrackMapButtonClick } from 'app/analytics/mapEvents'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { useIsScrolled } from 'app/components/layout/useIsScrolled'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { NotFound } from 'app/components/text/NotFound'
import { localized } from 'app/i18n/localized'
import { getMapButtonBottom, getRoomForButton } from 'app/navigation/hoveringButtonLayout'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useClearOfBar } from 'app/platform/views/useClearOfBar'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import {
  selectBoardSuccess,
  selectIsBoardNotFound,
  selectHasBoardFailed,
} from 'app/records/boards/boardsSelectors'
import { useBoard } from 'app/records/boards/useBoard'
import { BoardsNoContent } from 'app/screens/Boards/BoardsNoContent'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import { CommentsBottomSheet } from 'app/screens/Boards/comments/CommentsBottomSheet'
import { useBoardState } from 'app/screens/Boards/useBoardState'
import { useBackToList } from 'app/screens/ListingMap/useBackToList'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { AttachedListing } from './AttachedListing'
import { BoardHeader, useLeaveBoard } from './BoardHeader'
import { BoardMap } from './BoardMap'
import { BoardsMapButton } from './BoardsMapButton'
import { BoardSummary } from './BoardSummary'
import { MoreSpacesButton } from './MoreSpacesButton'
import { useBoardFocus } from './useBoardFocus'

/** A component of its own because it unmounts while the map is shown: `useClearOfBar` has to start with it. */
function ListUnderButton<Item>(props: FlatListProps<Item>) {
  const room = getRoomForButton(getMapButtonBottom(useSafeAreaInsets().bottom))
  const clearOfButton = useClearOfBar(room, styles.list)
  return (
    <FlatList
      {...props}
      // Browsers scroll a focused element into view. This keeps it clear of the map button.
      style={{ scrollPaddingBottom: room } as object}
      {...clearOfButton}
    />
  )
}

/** A board with the listings that are saved to it. */
export function BoardScreen() {
  const dispatch = useDispatch()
  const {
    externalId,
    projectInviteId,
    fromSearch = false,
  } = useRoute<RouteProp<BoardsParams, 'BoardScreen'>>().params
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const { board, isLoading, attachedListings, accessLevel } = useBoardState(externalId)
  const hasFailed = useAppSelector((state) => selectHasBoardFailed(state, externalId))
  const isNotFound = useAppSelector((state) => selectIsBoardNotFound(state, externalId))
  const [showMap, setShowMap] = useState(false)
  const { isScrolled, setIsScrolled, scrollProps } = useIsScrolled()
  const leave = useLeaveBoard()
  const load = () => void dispatch(getBoardRequest({ externalId }))
  useBoard(externalId)
  useBoardFocus(externalId, projectInviteId)

  const isDeleted = useAppSelector((state) => selectBoardSuccess(state, externalId))
  useRunWhileFocused(() => {
    if (isDeleted) closeGenericSheet(leave)
  }, [isDeleted])

  const toggleMap = () => {
    setShowMap(!showMap)
    // The list unmounts while the map is shown, and starts at the top again.
    setIsScrolled(false)
    TrackMapButtonClick({ shown: !showMap, source: 'boards', ssoId })
  }

  const isMapOnTop = showMap && !isNotFound
  useBackToList(isMapOnTop, toggleMap)

  const list = (
    <ListUnderButton
      data={attachedListings}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <AttachedListing item={item} externalId={externalId} accessLevel={accessLevel} />
      )}
      bounces={false}
      showsVerticalScrollIndicator={false}
      testID={resolveTestID(testIDs.screens.board.boardContentContainer)}
      {...scrollProps}
      ListHeaderComponent={
        <>
          <BoardSummary externalId={externalId} />
          {hasFailed && <LoadFailure onRetry={load} isRetrying={isLoading} />}
        </>
      }
      ListEmptyComponent={
        isLoading || hasFailed ? null : (
          <BoardsNoContent title={localized('screens.board.no_list_content.title')} />
        )
      }
      ListFooterComponent={
        board && attachedListings.length > 0 ? (
          <MoreSpacesButton board={board} fromSearch={fromSearch} />
        ) : null
      }
    />
  )

  const content = showMap ? <BoardMap externalId={externalId} /> : list

  return (
    <ScreenContainer edges={['top', 'left', 'right']}>
      {isLoading && !board && !hasFailed ? (
        <ScreenLoader goBack={leave} />
      ) : (
        <>
          <BoardHeader
            externalId={externalId}
            isScrolled={isScrolled}
            goBack={isMapOnTop ? toggleMap : leave}
          />
          {isNotFound ? (
            <NotFound message={localized('screens.board.gone')} goBack={leave} />
          ) : (
            content
          )}
          {board && <BoardsMapButton showMap={showMap} onToggle={toggleMap} />}
        </>
      )}
      {!isNotFound && <CommentsBottomSheet externalId={externalId} />}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  list: {
    flexGrow: 1,
    gap: 24,
    padding: 16,
  },
})
