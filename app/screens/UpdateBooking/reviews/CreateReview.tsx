/*
 * Draws the form for one review without keeping the answers: they come in as props, and each edit
 * goes back through `onAnswer`. Submitting is left to the parent, whereas snoozing is dispatched
 * from here. `reviewForGuest` picks the person under review, and the permission to skip decides
 * between the snooze link and, for hosts, the banner. The loading flag in the store disables both
 * footer actions.
 */
import { StyleSheet, Text, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { TextArea } from 'app/components/fields/TextArea'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { selectIsReviewLoading, snoozeProfileReview } from 'app/screens/Account/reviewsSlice'
import type { PendingReview } from 'app/services/profile/profile'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { BookingInfo } from './BookingInfo'
import { RateExperience } from './RateExperience'
import { SnoozeBlockerBanner } from './SnoozeBlockerBanner'
import { UserInfo } from './UserInfo'

const ids = testIDs.screens.createReview

/**
 * `CreateReviewScreen` spreads these fields unchanged into `submitProfileReview`, so renaming one
 * here also changes what that action carries.
 */
type Answers = { stars: number; would_you_book_again: boolean; review_text: string }

type Props = {
  reviewObject: PendingReview
  /** The user is the host, and reviews a guest. */
  reviewForGuest: boolean
  currentLocale: string
  answers: Answers
  /**
   * The result of the parent's check at the last attempt to submit. It isn't worked out again
   * while the user types, so the error stays until the next attempt.
   */
  isTextValid: boolean
  /** Counted from 1. */
  activeReviewNumber: number
  /**
   * The counter is shown from 2 reviews on; a single review has none.
   */
  reviewsCount: number
  /**
   * Concerns the button in the header. When that is hidden, the snooze link takes its place as a
   * way out, but only if the review may be skipped. With the button visible there is no link.
   */
  isCloseButtonHidden: boolean
  /**
   * Gets just the changed field, such as `{ stars: 4 }`, and must leave the other answers as they
   * are.
   */
  onAnswer: (answer: Partial<Answers>) => void
  onSubmitReview: () => void
  /** Sent with the actions of a review: determines which screen comes next. */
  step: { isLastReview: boolean; askedBy: string }
}

/** Asks the user to review the other party of a past booking. */
export function CreateReview({
  reviewObject,
  reviewForGuest,
  currentLocale,
  answers,
  isTextValid,
  activeReviewNumber,
  reviewsCount,
  isCloseButtonHidden,
  onAnswer,
  onSubmitReview,
  step,
}: Props) {
  const dispatch = useDispatch()
  const isBusy = useAppSelector(selectIsReviewLoading)
  // The defaults replace undefined only. A review without `allowed_to_skip` may be skipped, but
  // one where it is null may not.
  const { _id: reviewId, allowed_to_skip: maySkip = true, times_skipped = null } = reviewObject
  // May be undefined, so the first name further down needs a fallback.
  const reviewee = reviewForGuest ? reviewObject.guest : reviewObject.host

  // `times_skipped` is passed on as it came, without adding this snooze. `step` has to go along,
  // because `CreateReviewScreen` ignores a finished review whose `askedBy` isn't its own.
  const snooze = () =>
    dispatch(snoozeProfileReview({ reviewId, timesSkipped: times_skipped, ...step }))

  // With `keyboardShouldPersistTaps` set to "handled", a tap on a button works at once while the
  // keyboard is open; by default the first tap would only close the keyboard.
  return (
    <KeyboardAvoidingScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      renderHeader={() => reviewForGuest && !maySkip && <SnoozeBlockerBanner />}
      renderFooter={() => (
        <SafeAreaView edges={['bottom']}>
          <ScreenFooter style={styles.footer}>
            <PrimaryButton
              onPress={onSubmitReview}
              disabled={isBusy}
              testID={resolveTestID(ids.submitButton)}
            >
              {localized('booking_review.actions.submit')}
            </PrimaryButton>
            {isCloseButtonHidden && maySkip && (
              <LinkButton
                onPress={snooze}
                disabled={isBusy}
                containerStyle={styles.snooze}
                testID={resolveTestID(ids.snoozeLink)}
              >
                {localized('booking_review.actions.snooze')}
              </LinkButton>
            )}
          </ScreenFooter>
        </SafeAreaView>
      )}
    >
      {reviewsCount > 1 && (
        <Text style={styles.counter}>
          {localizedWithArgs(
            'booking_review.sections.reviews_counter',
            activeReviewNumber,
            reviewsCount,
          )}
        </Text>
      )}
      <UserInfo reviewee={reviewee} />
      <BookingInfo reviewData={reviewObject} currentLocale={currentLocale} />
      <TextArea
        title={localized('booking_review.sections.share_experience')}
        value={answers.review_text}
        onChange={(text) => onAnswer({ review_text: text })}
        hasError={!isTextValid}
        errorMessage={localized('booking_review.sections.share_experience.error_message')}
      />
      <View style={styles.gap} />
      <RateExperience
        revieweeFirstName={reviewee?.name?.first ?? ''}
        handleRate={(stars) => onAnswer({ stars })}
        handleYesOrNoBookingRepeat={(again) => onAnswer({ would_you_book_again: again })}
        starsCount={answers.stars}
        bookAgain={answers.would_you_book_again}
      />
    </KeyboardAvoidingScrollView>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * `paddingBottom` wins over `padding`, so the content has 32 below it and 16 on the other sides.
 */
const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 32 },
  counter: {
    ...corvantiaTypography.SmallBold,
    marginBottom: 16,
    color: colorTokens.purple600,
    textAlign: 'center',
  },
  gap: { height: 24 },
  footer: { gap: 16, paddingBottom: 16 },
  snooze: { alignSelf: 'center' },
})
