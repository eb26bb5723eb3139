import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DoorIcon, PeopleIcon, WifiIcon } from 'app/icons/namedIcons'
import { GoBackOrTabs, Navigate } from 'app/navigation/navigationService'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { Panel } from 'app/screens/Bookings/panels/Panel'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.attendeeInvite

type Props = {
  /** Of the event. */
  id?: string
  /** Sends the answer of a signed-in user. */
  accept: () => void
  isAccepting: boolean
}

/** The two answers to an invitation, and what the better one brings. */
export function AcceptInvitePanel({ id, accept, isAccepting }: Props) {
  const isSignedIn = useAppSelector(selectIsAuthorized)
  const track = (type: string) => TrackBookingAction(`invite-${type}`, false, true, id)

  function answer() {
    track('accept')
    if (isSignedIn) {
      track('accept-complete')
      accept()
    } else {
      track('accept-signup')
      Navigate('SignUpScreen')
    }
  }

  function decline() {
    track('reject')
    GoBackOrTabs()
  }

  return (
    <>
      <PrimaryButton
        onPress={answer}
        loading={isAccepting}
        spinnerColor={colorTokens.baseWhite}
        containerStyle={styles.accept}
        testID={resolveTestID(ids.acceptButton)}
      >
        {localized('attendee_invite.button_component.accept')}
      </PrimaryButton>
      <OutlinedButton
        onPress={decline}
        containerStyle={styles.decline}
        testID={resolveTestID(ids.declineButton)}
      >
        {localized('attendee_invite.button_component.decline')}
      </OutlinedButton>
      <Panel>
        <Text style={styles.title}>
          {localized('attendee_invite.avatar_panel.accept_the_invite')}
        </Text>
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
    </>
  )
}

type AmenityProps = { Icon: ComponentType<{ color?: string }>; text: string }

const InviteAmenity = ({ Icon, text }: AmenityProps) => (
  <View style={styles.amenity}>
    <Icon color={colorTokens.gray900} />
    <Text style={styles.text}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  accept: { backgroundColor: colorTokens.purple600 },
  decline: { marginTop: 6, marginBottom: 20 },
  title: { ...typography.body2M, marginBottom: 16, textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  amenity: { flex: 1, alignItems: 'center', gap: 10 },
  text: { ...typography.body1Long, textAlign: 'center' },
})
