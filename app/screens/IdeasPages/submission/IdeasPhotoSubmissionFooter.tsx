/*
 * Holds the end of the submission form: an error line, the upload progress and the submit button.
 * The store says whether an upload is running or has failed, while a subject announces that one
 * has finished. On success the guest is taken to the ideas screen and a toast confirms the upload.
 * Leaving the form for good unmounts this component and cancels the upload.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { AlertText } from 'app/components/text/AlertText'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useSubjectWhileFocused } from 'app/navigation/useSubjectWhileFocused'
import { selectHasUploadError, selectIsUploading } from 'app/screens/IdeasPages/ideasSelectors'
import { cancelUploadPhotos } from 'app/screens/IdeasPages/ideasSlice'
import { IdeasPhotoSubmissionSubject$ } from 'app/screens/IdeasPages/ideasSubjects'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { windowWidth } from 'app/theme/window'
import { IdeasPhotoSubmissionSubmitButton } from './IdeasPhotoSubmissionSubmitButton'
import { IdeasUploadedPhotoMessage } from './IdeasUploadedPhotoMessage'
import { UploadProgress } from './UploadProgress'

const TOAST_TIME = 5000

/** The submit button, and the progress of the upload, which is cancelled on unmount. */
export function IdeasPhotoSubmissionFooter() {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const isUploading = useAppSelector(selectIsUploading)
  const hasError = useAppSelector(selectHasUploadError)
  // The cleanup runs only on unmount, since dispatch is stable. Opening another screen on top
  // keeps this one mounted, so the upload continues. The action is also dispatched when no upload
  // is running.
  useEffect(() => () => void dispatch(cancelUploadPhotos()), [dispatch])

  // During the upload the guest may have opened another screen. The event then waits until they return.
  useSubjectWhileFocused(IdeasPhotoSubmissionSubject$, ({ success }) => {
    // A failure needs no handling here, because the error line above the button follows the store.
    if (!success) return
    // Set before navigating, so that the tap source is in place when the ideas screen opens.
    setTapSource(referrerSources.SubmitButton, undefined, true)
    Navigate('IdeasScreen')
    NotifyUser(<IdeasUploadedPhotoMessage />, 'normal', TOAST_TIME, 'slide-in', 'bottom', {
      style: styles.toast,
    })
  })

  return (
    <ScreenFooter>
      {hasError && (
        <AlertText style={styles.error}>{localized('ideas_pages.submission.error')}</AlertText>
      )}
      {isUploading && <UploadProgress />}
      <IdeasPhotoSubmissionSubmitButton />
    </ScreenFooter>
  )
}

/**
 * The toast's own background is transparent because the message component inside draws the visible
 * card.
 */
const styles = StyleSheet.create({
  error: {
    ...typography.body1Long,
    marginBottom: 12,
    color: colorTokens.feedbackRed,
    textAlign: 'center',
  },
  toast: {
    maxWidth: windowWidth,
    marginBottom: 40,
    paddingBottom: 20,
    backgroundColor: 'transparent',
    // The card inside has its own shadow. A browser would render this one as a frame around it.
    shadowOpacity: 0,
  },
})
