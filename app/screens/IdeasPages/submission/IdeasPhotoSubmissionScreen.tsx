/*
 * Assembles the last form of the submission. The sections take no props: each reads and writes its
 * part of the store, and the footer's submit button works from there too. Only the booking is read
 * here, for the card that stays above the scrolling content.
 */
import { StyleSheet } from 'react-native'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { selectSelectedUgcBooking } from 'app/screens/IdeasPages/ideasSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ChosenBooking } from './ChosenBooking'
import { IdeasPhotoSubmissionCaption } from './IdeasPhotoSubmissionCaption'
import { IdeasPhotoSubmissionCarousel } from './IdeasPhotoSubmissionCarousel'
import { IdeasPhotoSubmissionFooter } from './IdeasPhotoSubmissionFooter'
import { IdeasPhotoSubmissionKidsQuestion } from './IdeasPhotoSubmissionKidsQuestion'
import { IdeasPhotoSubmissionShoutout } from './IdeasPhotoSubmissionShoutout'
import { useTapSourceOnBack } from './useTapSourceOnBack'

/** The selected photos, the guest's answers and texts about them, and the submit button. */
export function IdeasPhotoSubmissionScreen() {
  const booking = useAppSelector(selectSelectedUgcBooking)
  useTapSourceOnBack('ideas submission details back button')
  // Placed after the hooks so that their order stays the same. Without a booking the footer isn't
  // mounted either, and its unmounting cancels a running upload.
  if (!booking) return null
  return (
    <ScreenContainer edges={['left', 'right', 'bottom']}>
      <ChosenBooking booking={booking} />
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        renderFooter={() => <IdeasPhotoSubmissionFooter />}
      >
        <IdeasPhotoSubmissionCarousel />
        <IdeasPhotoSubmissionKidsQuestion />
        <IdeasPhotoSubmissionShoutout />
        <IdeasPhotoSubmissionCaption />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

/**
 * The content has no horizontal padding because the sections bring their own 16, which lets the
 * carousel scroll from edge to edge.
 */
const styles = StyleSheet.create({ content: { gap: 24, paddingVertical: 16 } })
