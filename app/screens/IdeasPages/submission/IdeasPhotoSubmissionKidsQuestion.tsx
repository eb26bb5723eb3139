/*
 * Asks a yes or no question with two radio buttons. The answer is kept in the store as a boolean,
 * and each button compares its own value with it, so the two can't both be selected. Both are
 * disabled while an upload runs.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { RadioMark } from 'app/components/selection/RadioMark'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import {
  selectIsUploading,
  selectPhotoSubmissionHasKids,
} from 'app/screens/IdeasPages/ideasSelectors'
import { updatePhotoSubmissionHasKids } from 'app/screens/IdeasPages/ideasSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'

/**
 * Used as the text key of the question and as the prefix for its answers, which end in .yes and
 * .no.
 */
const question = 'ideas_pages.submission.kids_question'

export function IdeasPhotoSubmissionKidsQuestion() {
  const dispatch = useDispatch()
  // Compared strictly with true and false below. A value that is neither, such as undefined,
  // leaves both buttons unmarked instead of counting as no.
  const hasKids = useAppSelector(selectPhotoSubmissionHasKids)
  const isUploading = useAppSelector(selectIsUploading)
  return (
    <View style={styles.block}>
      <Text style={typography.body2M}>{localized(question)}</Text>
      <View role="radiogroup" aria-label={localized(question)} style={styles.options}>
        {[true, false].map((answer) => (
          <TouchableOpacity
            key={String(answer)}
            role="radio"
            aria-checked={answer === hasKids}
            disabled={isUploading}
            hitSlop={{ top: 12, bottom: 12 }}
            onPress={() => dispatch(updatePhotoSubmissionHasKids(answer))}
            style={styles.option}
          >
            <RadioMark isSelected={answer === hasKids} />
            <Text style={typography.body2}>
              {localized(`${question}.${answer ? 'yes' : 'no'}`)}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  )
}

/**
 * The minimum width keeps a short answer wide enough to tap, and the hit slop of 12 above and
 * below does the same for its height.
 */
const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 16 },
  options: { flexDirection: 'row', gap: 24 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, minWidth: 44 },
})
