/*
 * Lists the coming dates with their availability and offers two ways on. Confirming dispatches the
 * confirmation and goes back; viewing the calendar leaves the question open, chooses the space,
 * navigates there and has the small modal ask again. Dates and space id come from the store, and
 * showing the screen is itself recorded there.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { TrackAvailability } from 'app/analytics/hostCalendarEvents'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import {
  selectAvailabilitySpaceId,
  selectDates,
} from 'app/screens/HostCalendar/calendarAvailabilitySelectors'
import {
  confirmCalendarAvailability,
  updateLastShownTimestamp,
} from 'app/screens/HostCalendar/calendarAvailabilitySlice'
import { postChoseSpace } from 'app/screens/HostCalendar/hostCalendarSlice'
import { ConfirmAvailMiniModalSubject$ } from 'app/screens/HostCalendar/hostCalendarSubjects'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AvailabilityBlock } from './AvailabilityBlock'

/**
 * The common start of the text keys: `${texts}.title` becomes
 * "host_calendar.availability_modal.title".
 */
const texts = 'host_calendar.availability_modal'

/** Asks the host whether the coming dates are right. */
export function ConfirmAvailabilityScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const spaceId = useAppSelector(selectAvailabilitySpaceId)
  const dates = useAppSelector(selectDates)

  // Runs after the first render, and again if ssoId changes while the screen is open.
  useEffect(() => {
    TrackAvailability('viewed', ssoId)
    // Stored in milliseconds when the screen appears, not when the host answers, so leaving
    // without an answer counts as shown too.
    dispatch(updateLastShownTimestamp({ lastShownTimestamp: Date.now() }))
  }, [dispatch, ssoId])

  // Goes back at once, without waiting for the confirmation to finish. Unlike the small modal, it
  // doesn't pass showToast.
  const confirm = () => {
    TrackAvailability('confirmed', ssoId)
    dispatch(confirmCalendarAvailability({ ssoId }))
    navigation.goBack()
  }
  const viewCalendar = () => {
    TrackAvailability('calendarOpened', ssoId)
    // Comes before the navigation, so the calendar opens with the choice of this space already
    // dispatched and not with the one chosen earlier.
    dispatch(postChoseSpace({ spaceId }))
    Navigate('HostCalendarScreen')
    // Viewing is not an answer, so confirmCalendarAvailability isn't dispatched here. The small
    // modal takes over the question on top of the calendar.
    ConfirmAvailMiniModalSubject$.next({ action: 'show' })
  }

  // The buttons stand outside the ScrollView and stay in reach however many dates there are. The
  // date is the React key, so the list must not hold the same date twice. With no dates, the
  // heading and the buttons remain.
  return (
    <ScreenContainer edges={['bottom']} style={styles.screen}>
      <ScrollView
        // Nothing inside is focusable, and the keyboard can't scroll without a focus.
        tabIndex={0}
        contentContainerStyle={styles.content}
      >
        <Text role="heading" aria-level={1} style={styles.title}>
          {localized(`${texts}.title`)}
        </Text>
        <Text style={styles.subtitle}>{localized(`${texts}.subtitle`)}</Text>
        {dates.map(({ date, availability }) => (
          <AvailabilityBlock key={date} date={date} availability={availability} />
        ))}
      </ScrollView>
      <PrimaryButton onPress={confirm} containerStyle={styles.confirm}>
        {localized(`${texts}.confirm_button_text`)}
      </PrimaryButton>
      <OutlinedButton onPress={viewCalendar} containerStyle={styles.view}>
        {localized(`${texts}.view_cal_button_text`)}
      </OutlinedButton>
    </ScreenContainer>
  )
}

/**
 * Read by the styles below while the module loads, so it can't move beneath them.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  screen: { padding: 16 },
  content: { paddingBottom: 8 },
  title: { ...corvantiaHeadlines.H4, textAlign: 'center' },
  subtitle: {
    ...corvantiaTypography.Regular,
    marginTop: 12,
    marginBottom: 12,
    textAlign: 'center',
  },
  confirm: { marginTop: 24 },
  view: { marginTop: 8, borderColor: colorTokens.gray400 },
})
