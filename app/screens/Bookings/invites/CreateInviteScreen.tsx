import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, Text, View, type ScrollView } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { Spinner } from 'app/components/buttons/Spinner'
import { ActivityForm } from 'app/components/fields/ActivityForm'
import { Input } from 'app/components/fields/Input'
import { TextArea } from 'app/components/fields/TextArea'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { NotFound } from 'app/components/text/NotFound'
import { localized, textsUnder } from 'app/i18n/localized'
import { ArrowDownIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { onDrag } from 'app/platform/views/keyboardDismissal'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { closeInvite, InviteBanner } from './InviteBanner'
import { InviteFooter } from './InviteFooter'
import { InviteTimePicker } from './InviteTimePicker'
import { useCreateInviteState } from './useCreateInviteState'

const ids = testIDs.screens.createInvite
const text = textsUnder('screens.create_invite.step_1')

export function CreateInviteScreen() {
  const { bookingId } = useRoute<RouteProp<BookingsParams, 'CreateInviteScreen'>>().params
  return <InviteForm key={bookingId} bookingId={bookingId} />
}

/** The first step of an invitation: the title, times and description of the event. */
function InviteForm({ bookingId }: { bookingId: string }) {
  const { changeReferrerSource } = useScreenTracking()
  const { openBottomSheet, closeBottomSheet } = useBottomSheet()
  const invite = useCreateInviteState(bookingId)
  const { isSaved, datesAndPickerValues: days } = invite
  const scrollRef = useRef<ScrollView>(null)
  const [openDayId, setOpenDayId] = useState('')
  // The closed sheet renders the wheels of the first day in advance.
  const dayId = openDayId || (days.at(0)?.id ?? '')
  const picker = days.find(({ id }) => id === dayId)?.pickerValues
  const isDayRemoved = openDayId !== '' && !picker

  useEffect(() => {
    if (isDayRemoved) closeBottomSheet(BottomSheetNames.InviteTimePicker)
  }, [isDayRemoved, closeBottomSheet])

  useRunWhileFocused(() => {
    if (!isSaved) return
    changeReferrerSource(referrerSources.CreateInviteSave)
    Navigate('SendInviteScreen', { bookingId })
  }, [isSaved])

  function openTimes(id: string) {
    setOpenDayId(id)
    openBottomSheet(BottomSheetNames.InviteTimePicker)
    scrollRef.current?.scrollToEnd()
  }

  if (invite.calledOff) {
    return (
      <ScreenContainer edges={['bottom']}>
        <NotFound message={invite.calledOff} goBack={closeInvite} />
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        scrollRef={scrollRef}
        keyboardDismissMode={onDrag}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        renderFooter={() => (
          <InviteFooter
            link={text('footer.link')}
            linkTestID={resolveTestID(ids.laterLink)}
            disabled={invite.isLoading}
            loading={invite.isSaving}
            onPress={invite.onUpdateInvite}
            testID={resolveTestID(ids.saveAndPreviewButton)}
          >
            {text('footer.button')}
          </InviteFooter>
        )}
      >
        <InviteBanner
          step={text('step_title')}
          lines={[text('banner_title_1'), text('banner_title_2')]}
          imageId={invite.coverImageId}
        />
        {invite.hasFailed ? (
          <LoadFailure onRetry={invite.load} style={styles.state} />
        ) : invite.isLoading ? (
          <View style={styles.state}>
            <Spinner />
          </View>
        ) : (
          <View style={styles.form}>
            <View style={styles.texts}>
              <Text role="heading" aria-level={2} style={typography.headline2M}>
                {text('form_title')}
              </Text>
              <Text style={styles.hint}>{text('form_instructions')}</Text>
            </View>
            <Input
              title={text('event_title_input.label')}
              value={invite.eventName}
              onChange={invite.setEventName}
              hasError={!invite.eventName.trim()}
              errorMessage={localized('create_addon.fees.name.error')}
              testID={resolveTestID(ids.bookingTitleInput)}
            />
            <View style={styles.texts}>
              <Text style={typography.body2M}>{text('edit_time.label')}</Text>
              <Text style={styles.hint}>{text('edit_time.instructions')}</Text>
            </View>
            {days.map(({ id, date, time }) => (
              <ActivityForm
                key={id}
                title={date}
                value={time}
                RightIcon={ArrowDownIcon}
                onPress={() => openTimes(id)}
                testID={resolveTestID(ids.guestTimePicker)}
                fieldTestID={resolveTestID(ids.guestTimeLabel)}
              />
            ))}
            <TextArea
              title={text('personal_note.label')}
              value={invite.eventDescription}
              onChange={invite.setEventDescription}
              testID={ids.personalNoteInput}
            />
          </View>
        )}
      </KeyboardAvoidingScrollView>
      <InviteTimePicker
        dayId={dayId}
        selectedStartTimeIndex={picker?.selectedStartIndex}
        selectedEndTimeIndex={picker?.selectedEndIndex}
        pickerStartTimes={picker?.startTimes}
        pickerEndTimes={picker?.endTimes}
        onPressSave={invite.onSaveNewTimes}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  state: { paddingVertical: 48, alignItems: 'center' },
  form: { gap: 20, padding: 16, paddingBottom: 32 },
  texts: { gap: 4 },
  hint: { ...typography.body2Long, color: colorTokens.gray600 },
})
