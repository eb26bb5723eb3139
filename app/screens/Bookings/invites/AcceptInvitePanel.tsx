import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { DoorIcon, PeopleIcon, WifiIcon } from 'app/icons/namedIcons'
import { GoBackOrTabs, signInAndReturn } from 'app/navigation/navigationService'
import { BookingObjectStates as States } from 'app/records/bookings/bookingStates'
import { BookingStatusPill } from 'app/records/bookings/BookingStatusPill'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { Panel } from 'app/screens/Bookings/panels/Panel'
import { isUpcomingOrOngoing, type PublicBooking } from 'app/screens/Bookings/publicBooking'
import type { RsvpAnswer } from 'app/screens/Bookings/rsvpSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.attendeeInvite

type Props = {
  event: PublicBooking
  myAnswer: RsvpAnswer
  /** Sends the answer of a signed-in user. */
  answer: (isComing: boolean) => void
  /** The answer that is being saved. */
  pendingAnswer: boolean | null
  openEvent: () => void
}

/** The user's answer to an invitation, or the buttons to accept or decline it, with the benefits of accepting. */
export function AcceptInvitePanel({ event, myAnswer, answer, pendingAnswer, openEvent }: Props) {
  const isSignedIn = useAppSelector(selectIsAuthorized)
  const ssoId = useAppSelector(ssoIdSelector)
  const track = (type: string) => TrackBookingAction(`invite-${type}`, false, true, event._id)
  const isOver = !!event.dts_end && !isUpcomingOrOngoing(event)
  const isCalledOff = !!getCalledOffText(event.obj_state)
  const isOpen = !isOver && !isCalledOff
  const isGoing = myAnswer === 'going'
  // The organizer doesn't answer their own invitation.
  if (isSignedIn && event.guest?.sso_id === ssoId) return null

  async function accept() {
    track('accept')
    if (!isSignedIn) {
      track('accept-signup')
      const userId = await signInAndReturn('SignUpScreen')
      if (!userId || userId === event.guest?.sso_id) return
    }
    track('accept-complete')
    answer(true)
  }

  function decline() {
    track('reject')
    if (isSignedIn && myAnswer !== 'none') answer(false)
    else GoBackOrTabs()
  }

  return (
    <>
      <View style={styles.answers}>
        <AnswerPill isOver={isOver && !isCalledOff} myAnswer={myAnswer} />
        {isGoing && (
          <PrimaryButton onPress={openEvent}>{localized('common.labels.details')}</PrimaryButton>
        )}
        {isOpen && !isGoing && (
          <PrimaryButton
            onPress={accept}
            loading={pendingAnswer === true}
            disabled={pendingAnswer === false}
            spinnerColor={colorTokens.baseWhite}
            containerStyle={styles.accept}
            testID={resolveTestID(ids.acceptButton)}
          >
            {localized('attendee_invite.button_component.accept')}
          </PrimaryButton>
        )}
        {isOpen && myAnswer !== 'not_going' && (
          <OutlinedButton
            onPress={decline}
            loading={pendingAnswer === false}
            disabled={pendingAnswer === true}
            testID={resolveTestID(ids.declineButton)}
          >
            {localized('attendee_invite.button_component.decline')}
          </OutlinedButton>
        )}
      </View>
      {isOpen && !isGoing && <AcceptBenefits />}
    </>
  )
}

function AnswerPill({ isOver, myAnswer }: Pick<Props, 'myAnswer'> & { isOver: boolean }) {
  if (!isOver && ['none', 'unknown'].includes(myAnswer)) return null
  const [key, state]: [TextKey, string] = isOver
    ? ['booking_statuses.completed', States.Completed]
    : myAnswer === 'going'
      ? ['manage_booking.guest_status.accepted_accepted', States.Active]
      : ['booking_statuses.declined', States.Declined]
  return (
    <View style={styles.pill}>
      <BookingStatusPill status={localized(key)} bookingType={state} />
    </View>
  )
}

const AcceptBenefits = () => (
  <Panel>
    <Text style={styles.title}>{localized('attendee_invite.avatar_panel.accept_the_invite')}</Text>
    <View style={styles.row}>
      <InviteAmenity
        Icon={PeopleIcon}
        text={localized('attendee_invite.invite_amenity.guest_list')}
      />
      <InviteAmenity
        Icon={DoorIcon}
        text={localized('attendee_invite.invite_amenity.arrival_info')}
      />
      <InviteAmenity
        Icon={WifiIcon}
        text={localized('attendee_invite.invite_amenity.wifi_details')}
      />
    </View>
  </Panel>
)

type AmenityProps = { Icon: ComponentType<{ color?: string }>; text: string }

const InviteAmenity = ({ Icon, text }: AmenityProps) => (
  <View style={styles.amenity}>
    <Icon color={colorTokens.gray900} />
    <Text style={styles.text}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  answers: { gap: 6, marginBottom: 20 },
  pill: { marginBottom: 6 },
  accept: { backgroundColor: colorTokens.purple600 },
  title: { ...typography.body2M, marginBottom: 16, textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  amenity: { flex: 1, alignItems: 'center', gap: 10 },
  text: { ...typography.body1Long, textAlign: 'center' },
})
