/*
 * Loads the buffer time of the chosen space, lets the host pick another one from a list of radio
 * buttons, and closes after it is saved. The loaded value comes from the store and seeds a form,
 * whose `minutes` the list shows and changes. The header button dispatches the save, while the
 * form here reacts to its outcome: success goes back, failure opens a dialog. Null stands for an
 * unknown value throughout, so it must not be confused with 0.
 */
import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { Separator } from 'app/components/layout/Separator'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useErrorDialog } from 'app/navigation/useErrorDialog'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { getSpaceBufferTime } from 'app/screens/HostCalendar/hostCalendarEventsSlice'
import {
  selectBufferTimeEvent,
  selectChosenSpace,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { useForm } from 'app/services/forms/useForm'
import { useLinking } from 'app/services/links/useLinking'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { BufferTimeSaveButton } from './BufferTimeSaveButton'
import { getBufferTimeOptions } from './getBufferTimeOptions'

const ids = testIDs.screens.hostCalendar.bufferTime
/**
 * The common prefix of the text keys below.
 */
const texts = 'host_calendar.buffer_time'

/** How long a space stays free around each booking. */
export function BufferTimeScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { openBufferTimeInfo } = useLinking()
  const spaceId = useAppSelector(selectChosenSpace)
  // `selectedBufferTime` is the value in the store, not the host's current choice, which is
  // `minutes` in the form.
  const { selectedBufferTime, isLoading } = useAppSelector(selectBufferTimeEvent)

  // Keeps its identity between renders, so the two hooks below get a new function only when the
  // space changes.
  const load = useCallback(
    () => void dispatch(getSpaceBufferTime({ spaceId })),
    [dispatch, spaceId],
  )
  // Asks again when the screen gets the focus, even if a value is there already. The spinner then
  // stays away, as it needs `minutes` to be null.
  useOnScreenFocus(load)
  // Retries only while there is no value and no request is running. Once a value has loaded, a
  // regained connection doesn't request it again.
  useRetryOnReconnect(selectedBufferTime === null && !isLoading, load)

  const showErrorDialog = useErrorDialog()
  // The space id in the key keeps the choices for different spaces apart.
  const { values, updateValues, isSubmitting } = useForm(
    `bufferTime/${spaceId}`,
    { minutes: selectedBufferTime },
    {
      // Unlike the form for blocked times, this screen waits for the result before it closes.
      // After an error it stays open, and the dialog shows the reason with a single button to
      // close it.
      onSaved: () => navigation.goBack(),
      onSubmitError: (reason) =>
        showErrorDialog('', reason, [
          { text: localized('account_edit_screen.navigation_header.close') },
        ]),
    },
  )
  // While this is null, the spinner shows during loading. If loading has ended without a value,
  // the list appears with nothing selected, and the save button stays disabled until the host
  // picks an option.
  const { minutes } = values

  // During a save the button gets null instead of the minutes, which disables it against a second
  // press, while the list goes on showing the real choice beneath the loader. The list works with
  // strings, so 30 goes in as "30" and is parsed back on a change.
  return (
    <ScreenContainer edges={['bottom']} style={styles.screen}>
      <View style={styles.header}>
        <CloseButton onPress={() => navigation.goBack()} testID={resolveTestID(ids.backBtn)} />
        <BufferTimeSaveButton minutes={isSubmitting ? null : minutes} />
      </View>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Text role="heading" aria-level={1} style={legacyTheme.corvantiaHeadlines.H4}>
          {localized(`${texts}.title`)}
        </Text>
        <Separator size={8} />
        <Text style={styles.text}>{localized(`${texts}.description`)}</Text>
        <LinkButton
          highlighted={false}
          textStyle={styles.learnMore}
          onPress={openBufferTimeInfo}
          testID={resolveTestID(ids.learnMoreBtn)}
        >
          {localized('components.learn_more_button')}
        </LinkButton>
        <Separator size={40} />
        {isLoading && minutes === null ? (
          <Spinner />
        ) : (
          <RadioButtonList
            hideDividers
            items={getBufferTimeOptions()}
            value={minutes === null ? null : String(minutes)}
            onChange={(value) => updateValues({ minutes: parseInt(value, 10) })}
            labelStyle={styles.option}
          />
        )}
        <Separator size={40} />
      </ScrollView>
      <Text style={styles.footer}>
        {localized(`${texts}.placeholders.bottom_message.part_one`)}
        <Text style={styles.bold}>
          {` ${localized(`${texts}.placeholders.bottom_message.part_two`)} `}
        </Text>
        {localized(`${texts}.placeholders.bottom_message.part_three`)}
      </Text>
      {isSubmitting && <ScreenLoader containerStyle={styles.saving} />}
    </ScreenContainer>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme
/**
 * Only the font is taken from the heading style, so that nothing else in it reaches the option
 * labels.
 */
const { fontFamily, fontSize, lineHeight } = corvantiaHeadlines.H6

const styles = StyleSheet.create({
  screen: { paddingHorizontal: 16 },
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 16 },
  content: { paddingVertical: 24 },
  text: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  learnMore: {
    ...corvantiaTypography.Regular,
    color: colorTokens.gray600,
    textDecorationLine: 'underline',
  },
  option: { fontFamily, fontSize, lineHeight },
  footer: {
    ...corvantiaTypography.Tiny,
    paddingVertical: 12,
    color: colorTokens.gray600,
    textAlign: 'center',
  },
  bold: { ...corvantiaTypography.TinyBold, color: colorTokens.gray600 },
  saving: { backgroundColor: colorTokens.gray900At60 },
})
