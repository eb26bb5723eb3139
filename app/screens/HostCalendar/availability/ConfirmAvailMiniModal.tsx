/*
 * Draws a card that slides up from below the screen, and ties its buttons to the store. Movement
 * is driven by messages: anyone may publish "show" or "hide" on the subject, and the listener here
 * animates one shared offset. The card's own buttons also go through the subject, publishing
 * "hide" with a callback, so their follow-up work waits for the slide to end. The isShown prop
 * gives the starting position and decides whether the content is inert.
 */
import { useEffect } from 'react'
import { StyleSheet, Text } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useDispatch } from 'react-redux'
import { TrackAvailability } from 'app/analytics/hostCalendarEvents'
import { useSubject } from 'app/basics/useSubject'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { showCalendarAvailabilityRemindLaterToast } from 'app/components/toasts/toastPresets'
import { localized } from 'app/i18n/localized'
import { InertWhenCovered } from 'app/platform/views/focusScope'
import {
  confirmCalendarAvailability,
  setMiniModalDismissed,
} from 'app/screens/HostCalendar/calendarAvailabilitySlice'
import { ConfirmAvailMiniModalSubject$ } from 'app/screens/HostCalendar/hostCalendarSubjects'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { windowHeight } from 'app/theme/window'

const SLIDE_IN = { duration: 300, easing: Easing.out(Easing.exp) }
const SLIDE_OUT = { duration: 200 }

const noop = () => {}

/** Asks the host to confirm the coming dates. It is off screen until `ConfirmAvailMiniModalSubject$` shows it. */
export function ConfirmAvailMiniModal({ isShown }: { isShown: boolean }) {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  // The distance the card is pushed down: 0 is its resting place, and windowHeight puts it below
  // the screen. The prop counts for the first render only, so a later change of isShown doesn't
  // move the card; a message does.
  const offset = useSharedValue(isShown ? 0 : windowHeight)
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  // A sender may leave out onComplete, as the close button of the full screen does. The default
  // gives the end of the animation a function to call in that case too.
  useSubject(ConfirmAvailMiniModalSubject$, ({ action, onComplete = noop }) => {
    const isOpening = action === 'show'
    // The callback also runs when another animation cuts this one short. It doesn't look at the
    // "finished" argument, so onComplete is called then as well.
    offset.set(
      withTiming(isOpening ? 0 : windowHeight, isOpening ? SLIDE_IN : SLIDE_OUT, () => {
        // The end of the animation is reported on the UI thread, while onComplete dispatches to
        // the store and has to run on the React Native one.
        scheduleOnRN(onComplete)
      }),
    )
  })
  useEffect(() => TrackAvailability('miniViewed', ssoId), [ssoId])

  // Takes what should follow the dismissal. Both buttons end here, so the slide, the dismissed
  // flag and the follow-up keep one order.
  const close = (then: () => void) =>
    ConfirmAvailMiniModalSubject$.next({
      action: 'hide',
      onComplete: () => {
        dispatch(setMiniModalDismissed())
        then()
      },
    })
  // Tracked at the press, but dispatched after the slide of 200 ms. It asks for a toast because
  // the card is gone by then and shows no result itself.
  const confirm = () => {
    TrackAvailability('miniConfirmed', ssoId)
    close(() => dispatch(confirmCalendarAvailability({ ssoId, showToast: true })))
  }
  const dismiss = () => {
    TrackAvailability('miniDismissed', ssoId)
    close(showCalendarAvailabilityRemindLaterToast)
  }

  return (
    <InertWhenCovered isOverlay isCovered={!isShown}>
      <Animated.View style={[styles.card, slide]}>
        <Text style={styles.title}>{localized('host_calendar.availability_mini_modal.title')}</Text>
        <PrimaryButton onPress={confirm}>
          {localized('host_calendar.availability_modal.confirm_button_text')}
        </PrimaryButton>
        <LinkButton highlighted={false} containerStyle={styles.dismiss} onPress={dismiss}>
          {localized('host_calendar.availability_mini_modal.dismiss')}
        </LinkButton>
      </Animated.View>
    </InertWhenCovered>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The offset is added to this position, so 0 leaves the card 16 above the bottom edge of its
 * parent. Android draws its shadow from elevation, iOS from the shadow properties.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 16,
    gap: 12,
    padding: 16,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
    shadowColor: colorTokens.gray900,
    shadowOpacity: 0.2,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 2 },
    elevation: 8,
    zIndex: 1,
  },
  title: corvantiaTypography.Medium,
  dismiss: { alignSelf: 'center' },
})
