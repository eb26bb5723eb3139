/*
 * Renders a close button that records the dismissal, goes back and then publishes "show", which
 * ConfirmAvailMiniModal answers by sliding its card in.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { TrackAvailability } from 'app/analytics/hostCalendarEvents'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { ConfirmAvailMiniModalSubject$ } from 'app/screens/HostCalendar/hostCalendarSubjects'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** Closes the screen without an answer, and shows the small modal over the calendar instead. */
export function ConfirmAvailabilityCloseButton() {
  const navigation = useNavigation()
  const ssoId = useAppSelector(ssoIdSelector) ?? undefined
  const close = () => {
    TrackAvailability('dismissed', ssoId)
    navigation.goBack()
    // Sent after goBack, so the calendar is on its way back when the card starts to move. With
    // nothing to do afterwards, it passes no onComplete.
    ConfirmAvailMiniModalSubject$.next({ action: 'show' })
  }
  return <CloseButton onPress={close} style={styles.button} />
}

const styles = StyleSheet.create({ button: { padding: 16 } })
