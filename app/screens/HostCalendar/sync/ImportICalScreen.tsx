/*
 * Takes a name and a URL for an ICS feed and hands them to the store to import. The fields live in
 * a form whose key contains the space id, and its `isSubmitting` and `isSaved` flags report how
 * the import goes. Pressing Done tracks the press, validates, remembers the values as sent and
 * then dispatches. Success isn't read from the dispatch: the screen closes once `isSaved` is set
 * while it has focus.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import {
  analyticsCalSyncCurrentStep as steps,
  TrackSyncContinueButtonPressed,
} from 'app/analytics/hostCalendarEvents'
import { isEqual } from 'app/basics/isEqual'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectSpaceId } from 'app/screens/HostCalendar/connectCalendarSelectors'
import { syncIcsCalendar } from 'app/screens/HostCalendar/connectCalendarSlice'
import { postChoseSpace } from 'app/screens/HostCalendar/hostCalendarSlice'
import { useForm } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { SyncFrame } from './SyncFrame'
import { useLeaveSync } from './useLeaveSync'

const ids = testIDs.screens.hostCalendar.importICal
const texts = 'host_calendar.sync.import_i_cal'

/** Connects a calendar by the URL of its ICS feed. */
export function ImportICalScreen() {
  const dispatch = useDispatch()
  const leave = useLeaveSync()
  const ssoId = useAppSelector(ssoIdSelector) ?? undefined
  const spaceId = useAppSelector(selectSpaceId)
  const isFocused = useIsFocused()
  // The key differs for each space, so what is typed for one space isn't filed under another.
  const { values, updateValues, isSubmitting, isSaved } = useForm(`importedCalendar/${spaceId}`, {
    calendarName: '',
    icsUrl: '',
  })
  const { calendarName, icsUrl } = values
  // Changed only by `validateForm`, so an error stays under its field while the host types, until
  // Done is pressed again.
  const [errors, setErrors] = useState({ name: false, ical: false })
  // The values of the last submit. If a URL is sent and then corrected during the import, `values`
  // no longer equals `sent`, the spinner goes and Done can be pressed again.
  const [sent, setSent] = useState(values)

  // Makes the store's chosen space the one being connected, since `SyncedCalScreen` reads that one
  // after a success.
  useEffect(() => {
    if (spaceId) dispatch(postChoseSpace({ spaceId }))
  }, [dispatch, spaceId])

  // Doesn't navigate if the host is on another screen by then.
  const isDone = isSaved && isFocused
  // `leave` is a new function on each render. As a dependency of the effect below it would run the
  // effect again on every render while `isDone` holds.
  const onSaved = useEffectEvent(() => leave(true))
  useEffect(() => {
    if (isDone) onSaved()
  }, [isDone])

  // Checks both fields before it returns, so both errors can show at once. A value of only spaces
  // counts as empty, and the form of the URL isn't checked here.
  const validateForm = () => {
    const found = { name: !calendarName.trim(), ical: !icsUrl.trim() }
    setErrors(found)
    return !found.name && !found.ical
  }
  // The press is tracked before validation, so a press with an empty field counts too.
  async function onPressDone() {
    TrackSyncContinueButtonPressed(ssoId, steps.ICal)
    if (!validateForm()) return
    // Set only for a valid form, and before the dispatch, so that the spinner can show as soon as
    // `isSubmitting` turns true.
    setSent(values)
    // After an `await` the lock of the button doesn't wait for the import: a correction can be sent meanwhile.
    await Promise.resolve()
    // Sends the name and URL as they were at the press, because the closure keeps the values of
    // that render.
    dispatch(syncIcsCalendar({ spaceId, icsUrl, calendarName }))
  }

  return (
    <SyncFrame
      title={localized(`${texts}.title`)}
      overview={localized(`${texts}.overview`)}
      button={
        <PrimaryButton
          loading={isSubmitting && isEqual(values, sent)}
          spinnerColor={colorTokens.baseWhite}
          containerStyle={styles.done}
          onPress={onPressDone}
          testID={resolveTestID(ids.doneBtn)}
        >
          {localized('common.done')}
        </PrimaryButton>
      }
    >
      <Text style={styles.label}>{localized(`${texts}.input_title_cal_name`)}</Text>
      <Input
        aria-label={localized(`${texts}.input_title_cal_name`)}
        value={calendarName}
        onChange={(text) => updateValues({ calendarName: text })}
        placeholder={localized(`${texts}.input_placeholder_cal_name`)}
        hasError={errors.name}
        errorMessage={localized(`${texts}.input_err_cal_name`)}
        testID={ids.nameInput}
      />
      <Text style={styles.label}>{localized(`${texts}.input_title_cal_url`)}</Text>
      <Input
        aria-label={localized(`${texts}.input_title_cal_url`)}
        value={icsUrl}
        onChange={(text) => updateValues({ icsUrl: text })}
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="url"
        placeholder={localized(`${texts}.input_placeholder_cal_url`)}
        hasError={errors.ical}
        errorMessage={localized(`${texts}.input_err_cal_url`)}
        testID={ids.urlInput}
      />
    </SyncFrame>
  )
}

const styles = StyleSheet.create({
  label: { ...typography.body2M, marginTop: 24, marginBottom: 8 },
  done: { backgroundColor: colorTokens.purple600 },
})
