/*
 * Lets a host enter a title, an all-day switch and two dates for a block, and puts the save button
 * into the navigation header. The values live under a form key rather than in this component: the
 * date picker and the header button get that key and read and change the same block through it.
 * Before that, the screen waits for a chosen space, because the key is built from its id.
 */
import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { ActivityForm } from 'app/components/fields/ActivityForm'
import { Input } from 'app/components/fields/Input'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { Separator } from 'app/components/layout/Separator'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { formatTimeByLocale, localizeDateTimePanel } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Navigate } from 'app/navigation/navigationService'
import {
  selectChosenSpace,
  selectHaveCalendarSpacesFailed,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { getSpacesRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { useForm } from 'app/services/forms/useForm'
import { useNewKey } from 'app/services/forms/useNewKey'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { toggleAllDay } from './block'
import { HeaderSaveButton } from './HeaderSaveButton'
import { useBlock } from './useBlock'

const ids = testIDs.screens.hostCalendar.blockTime

/** Blocks a time in the calendar of the chosen space, once the spaces have loaded. */
export function BlockTimeScreen() {
  const dispatch = useDispatch()
  const spaceId = useAppSelector(selectChosenSpace)
  const haveSpacesFailed = useAppSelector(selectHaveCalendarSpacesFailed)
  // The chosen space is checked before the failure, so a failed request doesn't replace the form
  // while a space is chosen.
  if (spaceId) return <BlockForm spaceId={spaceId} />
  // Neither a space nor a failure means that the spaces are still awaited.
  if (!haveSpacesFailed) return <ScreenLoader />
  return <LoadFailure onRetry={() => void dispatch(getSpacesRequest())} />
}

/**
 * A component of its own, since its hooks need a space id and hooks can't be called conditionally.
 * It mounts only once there is one.
 */
function BlockForm({ spaceId }: { spaceId: string }) {
  const navigation = useNavigation()
  const currentLocale = useUserLocale()
  // The key has three parts, `calendarBlock/<space id>/<opening time>`. `useBlock` splits it at
  // the slashes to find the space and the initial half-hour, so their order matters.
  const form = useNewKey('calendarBlock', spaceId)
  // Turns false when the header button submits, just before the screen is left.
  const [isOpen, setIsOpen] = useState(true)
  // No initial values are given here. They come from `useBlock`, which derives them from the
  // opening time in the key.
  useForm(form, {}, { isOpen })
  // The block shown may differ from the stored values: once it is over, `useBlock` replaces it
  // with the next hour and keeps the title. Changes must therefore start from this `block`, as
  // `toggleAllDay` does below.
  const { block, updateValues } = useBlock(form)
  const { startDate, endDate, allDay, eventTitle } = block

  // A layout effect runs before the screen is painted, so the button doesn't appear late. The
  // button reads the block itself, which is why typing needn't set the header again and the values
  // aren't dependencies.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => <HeaderSaveButton form={form} onSubmit={() => setIsOpen(false)} />,
      }),
    [navigation, form],
  )

  // An all-day block shows just the day, as its dates are midnights whose time would mean nothing
  // to the host. Otherwise the time follows after a dot.
  const formatDateTime = (value: number) => {
    const day = localizeDateTimePanel(value, currentLocale)
    return allDay ? day : `${day} \u2219 ${formatTimeByLocale({ value, currentLocale })}`
  }
  // Only the key is handed over, not the dates, so the picked time shows up here without a result
  // being passed back. `isDateOnly` is fixed at the moment of the press, which is enough because
  // the switch is on this screen.
  const openPicker = (isStartDate: boolean) =>
    Navigate('BlockTimeDateTimeScreen', { form, isStartDate, isDateOnly: allDay })

  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Text role="heading" aria-level={1} style={legacyTheme.corvantiaHeadlines.H4}>
          {localized('host_calendar.add_event.title')}
        </Text>
        <Separator size={8} />
        <Text style={styles.description}>{localized('host_calendar.add_event.description')}</Text>
        <Separator size={40} />
        <Input
          value={eventTitle}
          onChange={(text) => updateValues({ eventTitle: text })}
          placeholder={localized('host_calendar.standard_text_input.placeholder')}
          testID={ids.titleInput}
        />
        <Separator size={24} />
        <Switcher
          label={localized('host_calendar.event_list.all_day')}
          value={allDay}
          onChange={() => updateValues(toggleAllDay(block))}
          testID={ids.allDayToggle}
        />
        <Separator size={24} />
        <ActivityForm
          title={localized('host_calendar.text.start_date')}
          label={localized('host_calendar.activity_form.label')}
          value={formatDateTime(startDate)}
          onPress={() => openPicker(true)}
          testID={resolveTestID(ids.startDateInput)}
        />
        <Separator size={24} />
        <ActivityForm
          title={`${localized('host_calendar.activity_form.end_date')}:`}
          label={localized('host_calendar.activity_form.end_date')}
          value={formatDateTime(endDate)}
          onPress={() => openPicker(false)}
          testID={resolveTestID(ids.endDateInput)}
        />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingVertical: 24 },
  description: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
