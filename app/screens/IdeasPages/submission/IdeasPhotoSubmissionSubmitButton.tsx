/*
 * Offers one of two buttons, depending on the photos in the store. If at least one has a valid
 * size, the button dispatches `uploadPhotos`, and is enabled while no upload runs and the handles
 * are valid. Otherwise a red caption and a button that opens the picker take its place. A new
 * choice goes to the store, whose selector then decides again which button is shown.
 */
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { AlertText } from 'app/components/text/AlertText'
import { localized } from 'app/i18n/localized'
import {
  selectIsUploading,
  selectPhotosToUpload,
  selectPhotoSubmissionInstagramHandle,
  selectPhotoSubmissionTikTokHandle,
  selectPhotoSubmissionXHandle,
} from 'app/screens/IdeasPages/ideasSelectors'
import { setAndValidatePhotosToUpload, uploadPhotos } from 'app/screens/IdeasPages/ideasSlice'
import { validateSubmission } from 'app/screens/IdeasPages/submissionChecks'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { IdeasPhotoSubmissionDisclaimer } from './IdeasPhotoSubmissionDisclaimer'
import { pickSubmissionPhotos } from './pickSubmissionPhotos'

/** Submits the photos. If all of them are too large, the guest can only select others. */
export function IdeasPhotoSubmissionSubmitButton() {
  const dispatch = useDispatch()
  // One valid photo is enough: of two with 12,000,000 and 3,000,000 bytes, `validateImageSize`
  // accepts the second, and the upload worker leaves out the first. An empty list gives false.
  const hasPhoto = useAppSelector(selectPhotosToUpload).some(({ isValidSize }) => isValidSize)
  // These selectors are hooks, so they have to run in every render, before the early return for
  // `!hasPhoto`.
  const isReady = validateSubmission({
    isUploading: useAppSelector(selectIsUploading),
    instagramHandle: useAppSelector(selectPhotoSubmissionInstagramHandle),
    tikTokHandle: useAppSelector(selectPhotoSubmissionTikTokHandle),
    xHandle: useAppSelector(selectPhotoSubmissionXHandle),
  })

  const onReselect = async () => {
    const photos = await pickSubmissionPhotos()
    // The list is empty after a cancelled or failed selection. The photos in the store then stay
    // as they are.
    if (photos.length) dispatch(setAndValidatePhotosToUpload(photos))
  }

  if (!hasPhoto) {
    return (
      <>
        <AlertText style={styles.caption}>
          {localized('ideas_pages.submission.reselect_caption')}
        </AlertText>
        <PrimaryButton onPress={onReselect}>
          {localized('ideas_pages.submission.reselect_button')}
        </PrimaryButton>
      </>
    )
  }
  return (
    <>
      <PrimaryButton
        disabled={!isReady}
        onPress={() => dispatch(uploadPhotos())}
        containerStyle={styles.submit}
      >
        {localized('ideas_pages.submission.shoutout.submit')}
      </PrimaryButton>
      <IdeasPhotoSubmissionDisclaimer />
    </>
  )
}

const styles = StyleSheet.create({
  caption: {
    ...typography.body1Long,
    marginBottom: 12,
    color: colorTokens.feedbackRed,
    textAlign: 'center',
  },
  submit: { backgroundColor: colorTokens.purple600 },
})
