import { useRef } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch, useStore } from 'react-redux'
import { TrackBoardListViewed } from 'app/analytics/boardEvents'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { useSubject } from 'app/basics/useSubject'
import { Spinner } from 'app/components/buttons/Spinner'
import { Checkbox } from 'app/components/selection/Checkbox'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { bottomSheetStyles, resolvePaddingBottom } from 'app/components/sheets/bottomSheetStyles'
import { Sheet } from 'app/components/sheets/Sheet'
import { SheetFlatList, type SheetFlatListMethods } from 'app/components/sheets/sheetScrollables'
import { SheetScrollLine } from 'app/components/sheets/SheetScrollLine'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { SquareCell } from 'app/components/SquareCell'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { PlusIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import {
  getAllBoardsRequest,
  submitListingInBoardsRequest,
  toggleSelectedBoard,
} from 'app/records/boards/allBoardsSlice'
import type { BoardRecord } from 'app/records/boards/boardRecord'
import {
  selectBoards,
  selectBoardsActiveListingId,
  selectBoardsOrigin,
  selectIsBoardsLoading,
  selectLastBoardsLoad,
  selectSelectedBoardsByListing,
} from 'app/records/boards/boardsSelectors'
import { findNewKey } from 'app/services/forms/useNewKey'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { Board } from './Board'
import { BoardsSheetSubject$ } from './BoardsSheetSubject'

const ids = testIDs.components.boardsBottomSheet
const snapPoints = ['45%', '80%']
const TITLE_SCROLL = 34

const renderBoard = ({ item }: { item: BoardRecord }) => <SelectableBoard board={item} />

/** The user's boards, each with a checkbox that is ticked if it contains the listing. Closing the sheet saves. */
export function BoardsBottomSheet() {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const { bottom } = useSafeAreaInsets()
  const { changeReferrerSource } = useScreenTracking()
  const sheets = useBottomSheet()
  const boards = useAppSelector(selectBoards)
  const isLoading = useAppSelector(selectIsBoardsLoading)
  const lastLoad = useAppSelector(selectLastBoardsLoad)
  const listingId = useAppSelector(selectBoardsActiveListingId)
  const origin = useAppSelector(selectBoardsOrigin)
  const isCreating = useRef(false)
  const list = useRef<SheetFlatListMethods>(null)

  useSubject(BoardsSheetSubject$, ({ id, index }) => sheets.snapToIndexBottomSheet(id, index))

  const loadOnOpen = (index: number) => {
    if (index !== 0) return
    dispatch(getAllBoardsRequest())
    TrackBoardListViewed({ origin, listingId, boardsCount: boards.length })
  }
  const saveOnClose = () => {
    if (!isCreating.current) dispatch(submitListingInBoardsRequest())
    isCreating.current = false
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }
  const createBoard = () => {
    isCreating.current = true
    changeReferrerSource(referrerSources.BoardsBtmShtCreateBoardButton, true)
    sheets.closeBottomSheet(BottomSheetNames.Boards, () =>
      Navigate('CreateBoardScreen', {
        listingId: listingId ?? '',
        form: findNewKey(getState(), 'newBoard', ''),
      }),
    )
  }

  return (
    <Sheet
      name={BottomSheetNames.Boards}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enablePanDownToClose={false}
      handleIndicatorStyle={bottomSheetStyles.indicator()}
      onChange={loadOnOpen}
      onClose={saveOnClose}
    >
      <View style={styles.header}>
        <Text role="heading" aria-level={1} style={bottomSheetStyles.title}>
          {localized('components.boards_bottom_sheet.title')}
        </Text>
      </View>
      <SheetScrollLine offset={TITLE_SCROLL} />
      <SheetFlatList<BoardRecord>
        ref={list}
        data={boards}
        keyExtractor={({ id }: BoardRecord) => id ?? ''}
        renderItem={renderBoard}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: resolvePaddingBottom(bottom) }]}
        testID={resolveTestID(ids.boardsBottomSheetList)}
        ListEmptyComponent={
          isLoading ? (
            <Spinner />
          ) : lastLoad === 'failed' ? (
            <LoadFailure onRetry={() => void dispatch(getAllBoardsRequest())} />
          ) : null
        }
        ListHeaderComponent={
          <>
            {isLoading && boards.length > 0 && <Spinner />}
            <Pressable role="button" onPress={createBoard} style={styles.create}>
              <SquareCell
                Icon={PlusIcon}
                heightVariant="small"
                widthVariant="small"
                disabled
                testID={resolveTestID(ids.createBoardButton)}
              />
              <Text style={legacyTheme.corvantiaTypography.Medium}>
                {localized('components.boards_bottom_sheet.create_new_board')}
              </Text>
            </Pressable>
          </>
        }
      />
    </Sheet>
  )
}

/** Selects its own state, so that a tap re-renders one row, not the whole list. */
function SelectableBoard({ board }: { board: BoardRecord }) {
  const dispatch = useDispatch()
  const id = board.id ?? ''
  const isSelected = useAppSelector((state) =>
    selectSelectedBoardsByListing(state).some(({ boardId }) => boardId === id),
  )
  const toggle = () => void dispatch(toggleSelectedBoard(id))
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={toggle}
      style={styles.row}
      testID={resolveTestID(ids.boardsBottomSheetListItem)}
    >
      <View style={styles.board} testID={resolveTestID(ids.boardItemBoardContainer)}>
        <Board
          externalId={board.externalId ?? ''}
          name={board.name}
          location={board.location}
          coverImageId={board.coverImageId}
          activity={board.activity}
          disabled
        />
      </View>
      <View style={styles.box} testID={resolveTestID(ids.boardItemCheckboxContainer)}>
        <Checkbox
          value={isSelected}
          name={board.name}
          aria-label={board.name}
          onToggle={toggle}
          size={24}
          testID={resolveTestID(ids.boardItemCheckbox)}
        />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingVertical: 12 },
  list: { gap: 24, paddingHorizontal: 16, paddingTop: 8 },
  create: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  board: { flex: 4 },
  box: { flex: 1, alignItems: 'flex-end' },
})
