/*
 * A labelled text area whose text lives in the store, with a character count below it. Only the
 * blurred flag is local, and it decides when a validation error may show. Editing is blocked while
 * an upload runs.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { TextArea } from 'app/components/fields/TextArea'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import {
  selectIsUploading,
  selectPhotoSubmissionCaption,
} from 'app/screens/IdeasPages/ideasSelectors'
import { updatePhotoSubmissionCaption } from 'app/screens/IdeasPages/ideasSlice'
import { validateCaption } from 'app/screens/IdeasPages/submissionChecks'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const texts = 'ideas_pages.submission.shoutout'
/**
 * Caps what can be typed. Whether a shorter text is acceptable is decided separately by
 * validateCaption.
 */
const MAX_LENGTH = 200

/** The guest's text about the booking. Its length is validated on blur. */
export function IdeasPhotoSubmissionCaption() {
  const dispatch = useDispatch()
  // The count below uses the string's length, which is in UTF-16 units, so a single emoji such as
  // a smiley adds 2.
  const caption = useAppSelector(selectPhotoSubmissionCaption)
  const isUploading = useAppSelector(selectIsUploading)
  // The error needs both a blur and an invalid caption. Typing resets the flag, so the message
  // disappears at the first change and can return only after the next blur.
  const [isBlurred, setIsBlurred] = useState(false)
  return (
    <View style={styles.block}>
      <Text style={typography.body2M}>{localized(`${texts}.caption_label`)}</Text>
      <TextArea
        aria-label={localized(`${texts}.caption_label`)}
        value={caption}
        onChange={(text) => {
          dispatch(updatePhotoSubmissionCaption(text))
          setIsBlurred(false)
        }}
        onBlur={() => setIsBlurred(true)}
        maxLength={MAX_LENGTH}
        placeholder={localized(`${texts}.caption_placeholder`)}
        editable={!isUploading}
        hasError={isBlurred && !validateCaption(caption)}
        errorMessage={localized(`${texts}.caption_error`)}
      />
      <Text style={styles.count}>
        {localizedWithArgs(`${texts}.caption_count`, caption.length)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 16 },
  count: { ...typography.caption2, color: colorTokens.gray600 },
})
