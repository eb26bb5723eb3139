/*
 * Renders one text field for each of three social media handles, driven by a table that pairs a
 * label with a selector, an update action and a validator. The store holds the text: an edit
 * passes through `prependAt` and is dispatched, and the selector brings the result back as the
 * field's value. `validateSubmission` uses the same validators, so a handle marked as wrong here
 * also disables the submit button.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { localized } from 'app/i18n/localized'
import {
  selectIsUploading,
  selectPhotoSubmissionInstagramHandle,
  selectPhotoSubmissionTikTokHandle,
  selectPhotoSubmissionXHandle,
} from 'app/screens/IdeasPages/ideasSelectors'
import {
  updatePhotoSubmissionInstagramHandle,
  updatePhotoSubmissionTikTokHandle,
  updatePhotoSubmissionXHandle,
} from 'app/screens/IdeasPages/ideasSlice'
import {
  validateInstagramHandle,
  validateTikTokHandle,
  validateXHandle,
} from 'app/screens/IdeasPages/submissionChecks'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { prependAt } from './prependAt'

const texts = 'ideas_pages.submission.shoutout'

/**
 * `name` is part of the text keys: "tiktok" leads to `tiktok_placeholder` and `tiktok_error` below
 * `texts`, so a new entry needs both.
 */
const services = [
  {
    name: 'instagram',
    label: 'Instagram',
    select: selectPhotoSubmissionInstagramHandle,
    update: updatePhotoSubmissionInstagramHandle,
    isValid: validateInstagramHandle,
  },
  {
    name: 'tiktok',
    label: 'TikTok',
    select: selectPhotoSubmissionTikTokHandle,
    update: updatePhotoSubmissionTikTokHandle,
    isValid: validateTikTokHandle,
  },
  {
    name: 'x',
    label: 'X',
    select: selectPhotoSubmissionXHandle,
    update: updatePhotoSubmissionXHandle,
    isValid: validateXHandle,
  },
] as const

/** The social media handles under which the guest wants to be credited. */
export const IdeasPhotoSubmissionShoutout = () => (
  <View style={styles.block}>
    <Text style={typography.body2M}>{localized(texts)}</Text>
    {services.map((service) => (
      <HandleField key={service.name} service={service} />
    ))}
  </View>
)

function HandleField({ service }: { service: (typeof services)[number] }) {
  const dispatch = useDispatch()
  const handle = useAppSelector(service.select)
  // The upload worker reads the handles when it starts, so edits made during an upload would not
  // be sent.
  const isUploading = useAppSelector(selectIsUploading)
  return (
    <Input
      aria-label={service.label}
      value={handle}
      onChange={(text) => dispatch(service.update(prependAt(text)))}
      placeholder={`@${localized(`${texts}.${service.name}_placeholder`)}`}
      autoCapitalize="none"
      autoCorrect={false}
      editable={!isUploading}
      hasError={!service.isValid(handle)}
      errorMessage={localized(`${texts}.${service.name}_error`)}
    />
  )
}

const styles = StyleSheet.create({ block: { gap: 12, paddingHorizontal: 16 } })
