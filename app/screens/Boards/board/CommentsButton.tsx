import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { AttachedListingRecord } from 'app/records/boards/boardAttachments'
import { setActiveAttachment } from 'app/records/boards/listingCommentsSlice'
import { getCommentsLabel } from 'app/screens/Boards/comments/getCommentsLabel'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.board

/** Lets the sheet render the listing's comments before it opens, in milliseconds. */
const RENDER_DELAY = 100

type Props = {
  externalId: string
  attachment: AttachedListingRecord
  /** Only for invited users, who can't comment yet: called instead of opening the comments. */
  askToJoin?: () => void
}

/** Shows the number of comments on a listing, and opens them. */
export function CommentsButton({ externalId, attachment, askToJoin }: Props) {
  const dispatch = useDispatch()
  const { snapToIndexBottomSheet } = useBottomSheet()
  const count = attachment.comments.length

  const openComments = () => {
    dispatch(setActiveAttachment({ externalId, attachmentId: attachment.id }))
    setTimeout(() => snapToIndexBottomSheet(BottomSheetNames.BoardComments, 0), RENDER_DELAY)
  }
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      hitSlop={10}
      onPress={askToJoin ?? openComments}
      testID={resolveTestID(ids.commentListingButton)}
    >
      <Text
        style={[styles.label, !count && styles.none]}
        testID={resolveTestID(ids.listingCommentsContainer)}
      >
        {getCommentsLabel(count, true)}
      </Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  label: { ...typography.body1MLong, color: colorTokens.purple800 },
  none: { color: colorTokens.gray600, textTransform: 'capitalize' },
})
