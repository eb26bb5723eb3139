import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import {
  selectIsUploading,
  selectPhotoSubmissionHasKids,
} from 'app/screens/IdeasPages/ideasSelectors'
import { updatePhotoSubmissionHasKids } from 'app/screens/IdeasPages/ideasSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const question = 'ideas_pages.submission.kids_question'

export function IdeasPhotoSubmissionKidsQuestion() {
  const dispatch = useDispatch()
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
            <View style={[styles.ring, answer === hasKids && styles.selected]}>
              {answer === hasKids && <View style={styles.dot} />}
            </View>
            <Text style={typography.body2}>
              {localized(`${question}.${answer ? 'yes' : 'no'}`)}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 16 },
  options: { flexDirection: 'row', gap: 24 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, minWidth: 44 },
  ring: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.roundedCircular,
  },
  selected: { borderColor: colorTokens.gray900 },
  dot: {
    width: 12,
    height: 12,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray900,
  },
})
