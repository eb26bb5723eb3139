/*
 * Shows the comments on one listing in a bottom sheet, grouped by day, with the text field as the
 * footer. The active attachment in the state decides which listing that is, so the sheet itself
 * only needs the board. The comments come from the selector in sections, which are flattened into
 * rows for the list. Closing takes two steps: the list and the keyboard are handled when the
 * animation starts, and the state is reset once the sheet has closed.
 */
import { type ReactNode, useCallback, useRef } from 'react'
import { Keyboard, StyleSheet, Text, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { TrackBoardCommentFormViewed } from 'app/analytics/boardEvents'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { ConversationDate } from 'app/components/messages/ConversationDate'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import {
  bottomSheetStyles,
  CLOSED_BOTTOM_SHEET_INDEX,
  resolvePaddingBottom,
} from 'app/components/sheets/bottomSheetStyles'
import { Sheet } from 'app/components/sheets/Sheet'
import type { SheetFooterProps } from 'app/components/sheets/SheetFooter'
import { useVisibleHeightStyle } from 'app/components/sheets/sheetPackageState'
import { SheetFlatList, type SheetFlatListMethods } from 'app/components/sheets/sheetScrollables'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { AlertText } from 'app/components/text/AlertText'
import { localized } from 'app/i18n/localized'
import type { CommentAttachmentModel } from 'app/records/boards/boardAttachments'
import {
  selectActiveAttachmentId,
  selectComments,
  selectIsBoardsLoading,
  selectListingOnBoard,
} from 'app/records/boards/boardsSelectors'
import { resetListingComments } from 'app/records/boards/listingCommentsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { Comment } from './Comment'
import { CommentsBottomSheetFooter } from './CommentsBottomSheetFooter'
import { getCommentsLabel } from './getCommentsLabel'

const ids = testIDs.components.boardsCommentsBottomSheet
/**
 * The sheet opens to less than half of the screen or nearly all of it. `onChange` reports the
 * position in this array, so 0 means 45%.
 */
const snapPoints = ['45%', '87%']
/** Padding, so that the last comment can be scrolled above the text field. */
const FOOTER = 48
/** An offset beyond the end of any list, where scrolling stops. */
const PAST_END = 1e6

/** The heading of a day, or a comment of that day. */
type Row = string | CommentAttachmentModel

/**
 * A heading is its own key, which requires that no two days have the same title. Comments need
 * different ids for the same reason, as those without one share the empty key.
 */
const keyOf = (row: Row) => (typeof row === 'string' ? row : (row.id ?? ''))

/**
 * The type of the row decides: a string is a heading, an object a comment. It is a plain function
 * that returns elements, so it must not call hooks.
 */
const renderRow = (externalId: string, item: Row) =>
  typeof item === 'string' ? (
    <ConversationDate conversationDate={item} testID={resolveTestID(ids.commentsDateLabel)} />
  ) : (
    <View style={styles.comment}>
      <Comment
        externalId={externalId}
        comment={item.comment}
        createdBySsoId={item.createdBySsoId}
        created={String(item.created)}
      />
    </View>
  )

/**
 * A component of its own, because the hook then runs below `Sheet` in the tree, and not in the
 * component that renders the sheet. A change of the style also renders only this frame again, not
 * the header and the footer.
 */
function ListFrame({ children }: { children: ReactNode }) {
  return <Animated.View style={[styles.frame, useVisibleHeightStyle()]}>{children}</Animated.View>
}

/** The comments on a listing, with a text field for a new one. */
export function CommentsBottomSheet({ externalId }: { externalId: string }) {
  const dispatch = useDispatch()
  const { bottom } = useSafeAreaInsets()
  const { closeBottomSheet } = useBottomSheet()
  const list = useRef<SheetFlatListMethods>(null)
  // The empty string means that no listing is active. The selectors below then get an id that
  // matches nothing, and `isRemoved` tests for it, so that a closed sheet isn't taken for a
  // removed listing.
  const attachmentId = useAppSelector((state) => selectActiveAttachmentId(state, externalId)) ?? ''
  // `comments` holds a section for each day, so its length is the number of days. The title needs
  // `commentsLength`.
  const { comments, commentsLength } = useAppSelector((state) => selectComments(state, externalId))
  // Undefined if the attachment isn't on the board. The tracking and the message about a removed
  // listing both depend on it.
  const listingOnBoard = useAppSelector((state) =>
    selectListingOnBoard(state, externalId, attachmentId),
  )
  // Matters only while there are no rows: during a refetch, the comments that are already known
  // stay visible.
  const isLoading = useAppSelector(selectIsBoardsLoading)
  /** Another member has removed the listing from the board. The text field keeps its text. */
  const isRemoved = attachmentId !== '' && !listingOnBoard

  // `scrollToEnd` estimates the height of a new comment, and ignores the padding.
  const scrollToBottom = () => list.current?.scrollToOffset({ offset: PAST_END, animated: false })

  // Must be stable: a new function is a new component type, which remounts the text field, and it loses the focus.
  const Footer = useCallback(
    (footer: SheetFooterProps) => <CommentsBottomSheetFooter externalId={externalId} {...footer} />,
    [externalId],
  )

  // The rows are each day's title followed by its comments: two days with two comments and one
  // comment give five rows. If there are none, the message about a removed listing comes before
  // the loader, as no loading would bring its comments back. The new size after each added row
  // triggers `scrollToBottom`, so sending needs no scrolling of its own.
  return (
    <Sheet
      name={BottomSheetNames.BoardComments}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      keyboardBehavior="extend"
      keyboardBlurBehavior="restore"
      handleIndicatorStyle={bottomSheetStyles.indicator()}
      footerComponent={Footer}
      onChange={(index) => {
        // Counts a view when the sheet settles at the lower height. Without the listing there is
        // nothing to report, so a removed one isn't tracked.
        if (index === 0 && listingOnBoard) TrackBoardCommentFormViewed(listingOnBoard)
      }}
      onAnimate={(_from, to) => {
        // `onAnimate` runs at the start of a movement, and `to` is where it will end. Movements
        // between the two heights are ignored, so that dragging the sheet keeps the scroll
        // position and the keyboard.
        if (to !== CLOSED_BOTTOM_SHEET_INDEX) return
        scrollToBottom()
        // Done here and not in `onClose`, which runs after the animation, so that the keyboard
        // leaves together with the sheet.
        Keyboard.dismiss()
      }}
      onClose={() => dispatch(resetListingComments(externalId))}
    >
      <View style={styles.header}>
        <View style={styles.side} />
        <Text
          role="heading"
          aria-level={2}
          style={styles.title}
          testID={resolveTestID(ids.boardsCommentsBottomSheetTitle)}
        >
          {getCommentsLabel(commentsLength)}
        </Text>
        <View style={styles.side}>
          <CloseButton
            onPress={() => closeBottomSheet(BottomSheetNames.BoardComments)}
            testID={resolveTestID(ids.boardsCommentsBottomSheetCloseButton)}
          />
        </View>
      </View>
      <ListFrame>
        <SheetFlatList<Row>
          ref={list}
          data={comments.flatMap(({ title, data }): Row[] => [title, ...data])}
          keyExtractor={keyOf}
          // The list contains nothing focusable. With the focus on the list itself, the arrow keys scroll it.
          tabIndex={0}
          renderItem={({ item }) => renderRow(externalId, item)}
          // Keeps the latest comment visible, including one that was just sent.
          onContentSizeChange={scrollToBottom}
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{
            paddingHorizontal: 16,
            paddingBottom: resolvePaddingBottom(bottom) + FOOTER,
          }}
          ListEmptyComponent={
            isRemoved ? (
              <AlertText style={styles.gone}>{localized('screens.board.space_gone')}</AlertText>
            ) : isLoading ? (
              <ScreenLoader />
            ) : null
          }
          testID={resolveTestID(ids.boardsCommentsBottomSheetList)}
        />
      </ListFrame>
    </Sheet>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The two sides of the header take equal shares of the free width, which keeps the title in the
 * centre although only the right one has a button. The frame fills the height below the header.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray300,
  },
  side: { flex: 1, alignItems: 'flex-end' },
  title: corvantiaTypography.Medium,
  frame: { flex: 1 },
  comment: { paddingBottom: 24 },
  gone: { ...corvantiaTypography.Regular, paddingTop: 24, textAlign: 'center' },
})
