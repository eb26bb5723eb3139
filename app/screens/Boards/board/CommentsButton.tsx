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

/** The sheet is drawn for the listing before it rises. */
const DRAWING = 100

type Properties = {
  externalId: string
  attachment: AttachedListingRecord
  /** Takes the place of the comments for who may not write any. */
  onInvited?: () => void
}

/** Tells how much was said of a listing, and opens it. */
export function CommentsButton({ externalId, attachment, onInvited }: Properties) {
  const dispatch = useDispatch()
  const { snapToIndexBottomSheet } = useBottomSheet()
  const count = attachment.comments.length

  const openComments = () => {
    dispatch(setActiveAttachment({ externalId, attachmentId: attachment.id }))
    setTimeout(() => snapToIndexBottomSheet(BottomSheetNames.BoardComments, 0), DRAWING)
  }
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      hitSlop={10}
      onPress={onInvited ?? openComments}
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
