import { useDispatch } from 'react-redux'
import { MessageTextInput } from 'app/components/messages/MessageTextInput'
import { SheetFooter, type SheetFooterProps } from 'app/components/sheets/SheetFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectActiveBookingId } from 'app/records/bookings/bookingsSelectors'
import { selectActiveAttachmentId, selectComment } from 'app/records/boards/boardsSelectors'
import { changeComment, submitCommentListingRequest } from 'app/records/boards/listingCommentsSlice'
import { useAppRateTrigger } from 'app/session/useAppRateTrigger'
import { useAppSelector } from 'app/session/useAppSelector'

/** Where a comment is written, at the foot of the sheet. */
export function CommentsBottomSheetFooter({
  externalId,
  ...footer
}: SheetFooterProps & { externalId: string }) {
  const dispatch = useDispatch()
  const { checkBookingAndSendAppRate } = useAppRateTrigger()
  const lastBookingId = useAppSelector(selectActiveBookingId)
  const attachmentId = useAppSelector((state) => selectActiveAttachmentId(state, externalId)) ?? ''
  const { comment, isValid, isLoading } = useAppSelector((state) =>
    selectComment(state, attachmentId),
  )
  return (
    <SheetFooter {...footer}>
      <MessageTextInput
        bottomSheetInput
        messageText={comment}
        setMessageText={(text) => dispatch(changeComment({ attachmentId, comment: text }))}
        onPressSendMessage={() => {
          dispatch(submitCommentListingRequest({ externalId, attachmentId }))
          checkBookingAndSendAppRate(lastBookingId)
        }}
        disabled={!isValid || isLoading}
        placeholder={localized('screens.board.comment_board_bottom_sheet.input.placeholder')}
        testID={resolveTestID(testIDs.components.boardsCommentsBottomSheet.addCommentInput)}
      />
    </SheetFooter>
  )
}
