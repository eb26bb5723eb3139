/*
 * Leads the user through the pending reviews, with a new screen for each. The list lives in the
 * store, the position in the route params, and the answers in a form named after the review.
 * Submitting or snoozing dispatches an action that carries `askedBy`; `ReviewDoneSubject$` later
 * reports the outcome, and the screen replaces itself or closes. The list is loaded only when
 * there is none, and is cleared when the screen goes away for good.
 */
import {
  StackActions,
  useIsFocused,
  useNavigation,
  useRoute,
  type NavigationAction,
  type RouteProp,
} from '@react-navigation/native'
import { useEffect, useEffectEvent, useId, useLayoutEffect, useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { TrackTransactableBlockerViewed } from 'app/analytics/bookingEvents'
import { FAILURE, SUCCESS } from 'app/basics/constants'
import { useSubject } from 'app/basics/useSubject'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { titled } from 'app/navigation/screenPresets'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import {
  selectProfileReviews,
  selectProfileReviewsStatus,
  getProfileReviews,
  resetProfileReviews,
  submitProfileReview,
} from 'app/screens/Account/reviewsSlice'
import type { UpdateBookingParams } from 'app/screens/UpdateBooking/updateBookingParams'
import { useForm } from 'app/services/forms/useForm'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { ReviewDoneSubject$ } from 'app/session/ReviewDoneSubject'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { CreateReview } from './CreateReview'

/**
 * Typed as plain strings so that `includes` accepts whatever state the route params hold.
 */
const statesBeforeBooking: string[] = [BookingStatus.Requested, BookingStatus.Inquired]

const initialAnswers = { stars: 5, would_you_book_again: true, review_text: '' }

/** Asks for all the reviews that the user owes, that of `bookingId` first. Each has a screen of its own. */
export function CreateReviewScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const currentLocale = useUserLocale()
  const { key, params } = useRoute<RouteProp<UpdateBookingParams, 'CreateReviewScreen'>>()
  const {
    bookingId,
    activeReviewIndex = 0,
    transactabilityBlocker = false,
    from,
    bookingState,
  } = params ?? {}
  const ssoId = useAppSelector(profilesSsoIdSelector) ?? ''
  const status = useAppSelector(selectProfileReviewsStatus)
  const current = useAppSelector((state) =>
    selectProfileReviews(state, ssoId, activeReviewIndex, bookingId),
  )
  // Keeps the review visible: the list in the store is cleared as soon as the screen starts to close.
  const [shown, setShown] = useState(current)
  // Setting state while rendering makes React render again at once with the new value. This
  // settles only if the selector returns the same object as long as nothing has changed; a fresh
  // object each time would loop.
  if (current.activeReview && current !== shown) setShown(current)
  const { reviews, activeReview } = shown
  const [isTextValid, setIsTextValid] = useState(true)

  const reviewId = activeReview?._id ?? ''
  const isOpen = reviewId !== ''
  const {
    values: answers,
    updateValues,
    isSaved,
  } = useForm(`review/${reviewId}`, initialAnswers, { isOpen })
  const isHost = activeReview?.reviewer_type === 'host'
  // The index counts from 0: of 3 reviews, 0 and 1 lead on to another and 2 is the last. An empty
  // list also counts as being at the end.
  const isLastReview = activeReviewIndex >= reviews.length - 1
  const isCloseButtonHidden =
    isHost && from === 'messages' && statesBeforeBooking.includes(bookingState ?? '')

  const load = () => void dispatch(getProfileReviews({ reviewType: 'user' }))
  // An effect event reads the latest list without making it a dependency, so the check runs when
  // the user id changes and not whenever the list does. The next screen finds the list filled and
  // doesn't load it again.
  const loadMissing = useEffectEvent(() => {
    if (reviews.length === 0) load()
  })
  useEffect(() => {
    if (ssoId) loadMissing()
  }, [ssoId])

  // `addListener` returns the function that unsubscribes, which the effect hands on as its
  // cleanup.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // A replacement opens another review, which still needs the list. Other removals clear it,
        // so that a later visit loads a new one.
        if (data.action.type !== 'REPLACE') dispatch(resetProfileReviews())
      }),
    [dispatch, navigation],
  )

  // Matters only to hosts: one with 3 reviews gets the plural title, while a guest gets the `host`
  // title however many there are.
  const guests = reviews.length > 1 ? 'guests' : 'guest'
  const title =
    activeReview && localized(`booking_review.titles.review.${isHost ? guests : 'host'}`)
  // A layout effect sets the header before the screen is painted, so the user doesn't see it
  // change. Until a review is known there is no title to set.
  useLayoutEffect(() => {
    if (title) navigation.setOptions(titled(title))
    if (isCloseButtonHidden) navigation.setOptions({ headerLeft: () => null })
  }, [navigation, title, isCloseButtonHidden])

  // Focus is a dependency, so coming back to the screen tracks another view.
  useEffect(() => {
    if (isFocused && transactabilityBlocker && reviewId) {
      TrackTransactableBlockerViewed(reviewId, isHost)
    }
  }, [isFocused, transactabilityBlocker, reviewId, isHost])

  /** Replaces or closes this screen, even below another one. By then the user may have closed it already. */
  function leave(action: NavigationAction) {
    // The key of this route is looked up first, because a late answer may arrive after the screen
    // has left the stack.
    const stack = navigation.getState()
    if (!stack?.routes.some((route) => route.key === key)) return
    // `target` and `source` tie the action to this route. Without them it would hit whichever
    // screen is on top.
    navigation.dispatch({ ...action, target: stack.key, source: key })
  }
  // Keeps the current params apart from those in `next`. An explicit undefined overrides too,
  // which is how `bookingId` gets dropped.
  const open = (next: typeof params) =>
    leave(StackActions.replace('CreateReviewScreen', { ...params, ...next }))
  const openNext = () => open({ activeReviewIndex: activeReviewIndex + 1 })
  // Differs between mounted screens, so each reacts only to the reviews it sent itself.
  const askedBy = useId()
  useSubject(ReviewDoneSubject$, (done) => {
    if (done.askedBy !== askedBy) return
    if (done.goTo === 'end') leave(StackActions.pop())
    else if (done.goTo === 'next') openNext()
    // The list is a new one, without the review of the booking.
    else open({ activeReviewIndex: 0, bookingId: undefined })
  })
  // If the user has left while the review was pending, and come back, the event above is for the previous screen.
  useRunWhileFocused(() => {
    if (!isSaved) return
    if (isLastReview) leave(StackActions.pop())
    else openNext()
  }, [isSaved])
  const step = { isLastReview, askedBy }

  function submit() {
    // Text of nothing but spaces is refused. The trimming is for this check alone; the text is
    // sent as typed.
    const isValid = answers.review_text.trim() !== ''
    setIsTextValid(isValid)
    if (isValid && reviewId) {
      dispatch(submitProfileReview({ ...answers, review_id: reviewId, ...step }))
    }
  }

  // Hooks must stay above this return, or their number would vary between renders. Success without
  // a review means there is nothing to write, failure offers another try, and any other status
  // shows the spinner.
  if (!activeReview) {
    return (
      <ScreenContainer edges={['bottom']} style={styles.center}>
        {status === FAILURE && <LoadFailure onRetry={load} />}
        {status === SUCCESS && (
          <Text role="heading" aria-level={1} style={styles.message}>
            {localized(`booking_review.sections.no_review${bookingId ? '_of_booking' : 's'}`)}
          </Text>
        )}
        {status !== FAILURE && status !== SUCCESS && <Spinner />}
      </ScreenContainer>
    )
  }
  return (
    <CreateReview
      reviewObject={activeReview}
      reviewForGuest={isHost}
      currentLocale={currentLocale}
      answers={answers}
      isTextValid={isTextValid}
      activeReviewNumber={activeReviewIndex + 1}
      reviewsCount={reviews.length}
      isCloseButtonHidden={isCloseButtonHidden}
      onAnswer={updateValues}
      onSubmitReview={submit}
      step={step}
    />
  )
}

const styles = StyleSheet.create({
  center: { justifyContent: 'center' },
  message: { ...legacyTheme.corvantiaTypography.Regular, padding: 24, textAlign: 'center' },
})
