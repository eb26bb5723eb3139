/*
 * Holds the text field for a new comment and starts the sending. The text lives in a form that is
 * stored by attachment, so each listing has its own draft. Pressing the button dispatches a
 * request, and the worker and this field share the form through its key. The field becomes empty
 * when the form is no longer dirty, not when the button is pressed, so the text isn't lost if
 * sending fails.
 */
import { useDispatch } from 'react-redux'
import { MessageTextInput } from 'app/components/messages/MessageTextInput'
import { SheetFooter, type SheetFooterProps } from 'app/components/sheets/SheetFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectActiveAttachmentId, selectListingOnBoard } from 'app/records/boards/boardsSelectors'
import { submitCommentListingRequest } from 'app/records/boards/listingCommentsSlice'
import { selectActiveBookingId } from 'app/records/bookings/bookingsSelectors'
import { useForm } from 'app/services/forms/useForm'
import { useAttempt } from 'app/services/server/useAttempt'
import { useAppRateTrigger } from 'app/session/useAppRateTrigger'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The text field for a new comment, at the bottom of the sheet. */
export function CommentsBottomSheetFooter({
  externalId,
  ...footer
}: SheetFooterProps & { externalId: string }) {
  const dispatch = useDispatch()
  const { checkBookingAndSendAppRate } = useAppRateTrigger()
  const lastBookingId = useAppSelector(selectActiveBookingId)
  const attachmentId = useAppSelector((state) => selectActiveAttachmentId(state, externalId)) ?? ''
  // While no listing is active, the key below ends in an empty id. `isOpen` tells the form that it
  // isn't in use then.
  const isOpen = attachmentId !== ''
  // Reduces the listing to true or false, so a change to its votes or comments doesn't render the
  // field again.
  const isOnBoard = useAppSelector(
    (state) => selectListingOnBoard(state, externalId, attachmentId) !== undefined,
  )
  // No toast if the listing was removed: the sheet itself shows that.
  const onSubmitError = isOnBoard ? undefined : null
  // The key must be the same as in `commentListingWorker`, which puts text typed during the
  // request back into this form.
  const form = useForm(`comment/${attachmentId}`, { comment: '' }, { isOpen, onSubmitError })
  // A comment that was sent is shown in the list, no longer in the field.
  const text = form.isDirty ? form.values.comment : ''
  const createdBySsoId = useAppSelector(ssoIdSelector) ?? ''
  // Sends the text untrimmed. The worker compares the field with exactly this text to find out
  // what was added since.
  const send = () => dispatch(submitCommentListingRequest({ externalId, attachmentId, text }))
  // Uses the same key and the same `send` as the form and the button. `sent` describes the comment
  // by its text and author, as it has no id before the response.
  useAttempt(`comment/${attachmentId}`, text, { sent: { comment: text, createdBySsoId }, send })
  // Sending is blocked for blank text, during a request, and when the listing has left the board.
  // Three spaces trim to nothing and so can't be sent.
  return (
    <SheetFooter {...footer}>
      <MessageTextInput
        bottomSheetInput
        messageText={text}
        setMessageText={(comment) => form.updateValues({ comment })}
        onPressSendMessage={() => {
          send()
          checkBookingAndSendAppRate(lastBookingId)
        }}
        disabled={!text.trim() || form.isSubmitting || !isOnBoard}
        placeholder={localized('screens.board.comment_board_bottom_sheet.input.placeholder')}
        testID={resolveTestID(testIDs.components.boardsCommentsBottomSheet.addCommentInput)}
      />
    </SheetFooter>
  )
}
