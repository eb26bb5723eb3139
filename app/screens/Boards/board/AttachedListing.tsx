import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { originTypes } from 'app/analytics/analyticsSlice'
import { Divider } from 'app/components/layout/Divider'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import type { AttachedListingRecord } from 'app/records/boards/boardAttachments'
import {
  submitDislikeListingRequest,
  submitLikeListingRequest,
  submitRemoveReactionRequest,
} from 'app/records/boards/reactionsSlice'
import { JoinBoardBottomSheet } from 'app/screens/Boards/sharing/JoinBoardBottomSheet'
import { boardsAccessLevel, type BoardsAccessLevel } from 'app/screens/Boards/useBoardState'
import { ListingCard } from 'app/screens/ListingCards/ListingCard'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { CommentsButton } from './CommentsButton'
import { openListingOfBoard } from './openListingOfBoard'
import { ReactionButton, VARIANT_DOWNVOTE, VARIANT_UPVOTE } from './ReactionButton'

const ids = testIDs.screens.board

type Props = {
  item: AttachedListingRecord
  externalId: string
  accessLevel?: BoardsAccessLevel
}

/** The id of the user's own reaction. */
const findReactionId = (reactions: AttachedListingRecord['likes'], ssoId: string) =>
  reactions.find(({ createdBySsoId }) => createdBySsoId === ssoId)?.id ?? null

/** A listing on a board, with its comments and votes. */
export function AttachedListing({
  item,
  externalId,
  accessLevel = boardsAccessLevel.viewOnly,
}: Props) {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const { id: attachmentId, listing, likes, dislikes } = item
  const openJoinSheet = () => openGenericSheet(<JoinBoardBottomSheet externalId={externalId} />)
  /** Invited users can't comment or vote yet: a tap asks them to sign up or to join the board. */
  const joinPrompts: Partial<Record<BoardsAccessLevel, () => void>> = {
    [boardsAccessLevel.limitedUnauthorizedInvite]: () => Navigate('SignUpScreen'),
    [boardsAccessLevel.limitedAuthorizedInvite]: openJoinSheet,
  }
  const askToJoin = joinPrompts[accessLevel]
  const target = { externalId, attachmentId, ssoId, listingId: listing.id ?? '' }

  const removeReaction = (type: 'like' | 'dislike') => {
    const reactionId = findReactionId(type === 'like' ? likes : dislikes, ssoId)
    dispatch(submitRemoveReactionRequest({ ...target, type, reactionId }))
  }
  const like = () =>
    item.likedByMe ? removeReaction('like') : dispatch(submitLikeListingRequest(target))
  const dislike = () =>
    item.dislikedByMe ? removeReaction('dislike') : dispatch(submitDislikeListingRequest(target))

  return (
    <View testID={resolveTestID(ids.boardListingCardContainer)}>
      <ListingCard
        listing={listing}
        origin={originTypes.BoardScreen}
        onPress={() => openListingOfBoard(externalId, listing.id)}
        beforeFavoritePress={
          accessLevel === boardsAccessLevel.limitedAuthorizedInvite ? openJoinSheet : undefined
        }
      />
      {accessLevel !== boardsAccessLevel.viewOnly && (
        <>
          <Divider style={styles.line} />
          <View style={styles.footer} testID={resolveTestID(ids.likeDislikeCommentContainer)}>
            <CommentsButton externalId={externalId} attachment={item} askToJoin={askToJoin} />
            <View style={styles.votes}>
              <ReactionButton
                variant={VARIANT_UPVOTE}
                count={item.likesCount}
                isSelected={item.likedByMe}
                onPress={askToJoin ?? like}
                testID={resolveTestID(ids.likeListingButton)}
                numberOfReactionsTestID={resolveTestID(ids.numberOfLikesLabel)}
              />
              <ReactionButton
                variant={VARIANT_DOWNVOTE}
                count={item.dislikesCount}
                isSelected={item.dislikedByMe}
                onPress={askToJoin ?? dislike}
                testID={resolveTestID(ids.dislikeListingButton)}
                numberOfReactionsTestID={resolveTestID(ids.numberOfDislikesLabel)}
              />
            </View>
          </View>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { marginVertical: 12 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  votes: { flexDirection: 'row', gap: 20 },
})
