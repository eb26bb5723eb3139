/*
 * Shows one comment as a chat message, with the name and picture of its author. The comment holds
 * only the author's id, so the rest is looked up among the members of the board.
 */
import { Message } from 'app/components/messages/Message'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { joinNames } from 'app/i18n/labels'
import { selectCollaboratorBySsoId } from 'app/records/boards/boardsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

type Props = {
  /**
   * Serves only to find the author, since members are stored by board.
   */
  externalId: string
  comment: string
  /**
   * Null if the author isn't known, which is shown like an author who has left.
   */
  createdBySsoId: string | null
  created: string
}

/** Shows no name and no picture if the author has left the board. */
export function Comment({ externalId, comment, createdBySsoId, created }: Props) {
  const author = useAppSelector((state) =>
    selectCollaboratorBySsoId(state, externalId, createdBySsoId),
  )
  return (
    <Message
      message={comment}
      avatarId={author?.avatarImageId}
      username={joinNames(author?.firstName, author?.lastName)}
      sentTime={created}
      testID={resolveTestID(testIDs.components.boardsCommentsBottomSheet.commentContainer)}
    />
  )
}
