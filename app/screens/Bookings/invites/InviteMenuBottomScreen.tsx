/*
 * Shows a bottom sheet with three actions for one booking. The route's `bookingId` leads to the
 * booking in the store, and its details give the `rsvpId` that the guest list needs. Editing
 * replaces this screen with the form, the guest list opens in a generic sheet, and sharing is left
 * to `useShareLink`.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { BottomSheetScreen } from 'app/components/sheets/BottomSheetScreen'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { VisuallyHidden } from 'app/components/text/VisuallyHidden'
import { localized, textsUnder } from 'app/i18n/localized'
import { GuestListIcon, PencilIcon, UnionIcon } from 'app/icons/namedIcons'
import { Replace } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectKnownBooking } from 'app/records/bookings/bookingsSelectors'
import { useBooking } from 'app/records/bookings/useBooking'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { useInvitation } from 'app/screens/Bookings/useInvitation'
import { useAppSelector } from 'app/session/useAppSelector'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import { windowHeight } from 'app/theme/window'
import { GuestListBottomSheet } from './GuestListBottomSheet'
import { useShareLink } from './useShareLink'

const ids = testIDs.components.bookingInvite.menu
const text = textsUnder('booking_panel.invite_sheet')

/** The menu of an invitation, for the guest who has booked: edit, guest list, share. */
export function InviteMenuBottomScreen() {
  const { bookingId } = useRoute<RouteProp<BookingsParams, 'InviteMenuBottomScreen'>>().params
  const { changeReferrerSource } = useScreenTracking()
  // The result isn't used here; the call gets the booking loaded, and the selector below reads it
  // from the store.
  useBooking(bookingId)
  // Until the booking has loaded, its entry in the list of bookings is enough.
  const booking = useAppSelector((state) => selectKnownBooking(state, bookingId))
  // Hooks have to run on every render, so an empty object is passed until a booking is known.
  const { onShareInvite } = useShareLink(booking ?? {})
  // Stays empty until details with a `pid` are there; `openGuestList` relies on that.
  const rsvpId = booking?.details?.pid ?? ''

  // Called without using its result, while the menu is still open and before the guest list is
  // asked for. As a hook it can't be skipped, so it also runs with an empty id.
  useInvitation(rsvpId)

  // The source is changed before navigating, so that the form's opening is attributed to this row.
  // Replacing the menu means that going back from the form doesn't return to it.
  function editInvite() {
    changeReferrerSource(referrerSources.InviteBottomMenuEditInvite)
    Replace('CreateInviteScreen', { bookingId })
  }

  function openGuestList() {
    // A press before the id is known does nothing.
    if (!rsvpId) return
    openGenericSheet(<GuestListBottomSheet rsvpId={rsvpId} />, {
      containerStyle: styles.guestList,
      headerStyle: styles.noHeader,
    })
  }

  // The sheet has no visible title, so the hidden heading names it for screen readers.
  return (
    <BottomSheetScreen containerStyle={styles.sheet}>
      <VisuallyHidden role="heading" aria-level={1}>
        {localized('booking_panel.button.manage_invite')}
      </VisuallyHidden>
      <View style={styles.rows}>
        <MenuRow
          Icon={PencilIcon}
          title={text('edit_existing_invite')}
          onPress={editInvite}
          testID={ids.editInviteButton}
        />
        <MenuRow
          Icon={GuestListIcon}
          title={text('view_guest_list')}
          onPress={openGuestList}
          testID={ids.viewGuestListButton}
        />
        <MenuRow
          Icon={UnionIcon}
          title={text('share_link')}
          onPress={onShareInvite}
          testID={ids.shareInviteLinkButton}
        />
      </View>
    </BottomSheetScreen>
  )
}

/**
 * `unknown` as the result admits both plain and async handlers.
 */
type RowProps = { Icon: ComponentType; title: string; onPress: () => unknown; testID: string }

/**
 * `usePressLock` is a hook, so a row is a component of its own and each row has its own lock.
 */
const MenuRow = ({ Icon, title, onPress, testID }: RowProps) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    hitSlop={10}
    onPress={usePressLock(onPress)}
    style={styles.row}
    testID={resolveTestID(testID)}
  >
    <Icon />
    <Text style={typography.body2M}>{title}</Text>
  </TouchableOpacity>
)

/**
 * With a `hitSlop` of 10, a row 24 high reacts over 44. Two neighbours together extend by 20,
 * which still fits into the gap of 24, so their touch areas don't overlap.
 */
const styles = StyleSheet.create({
  // On low windows the rows need more than a quarter of the height.
  sheet: { height: 'auto', minHeight: windowHeight / 4 },
  rows: { gap: 24, padding: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 24 },
  guestList: { minHeight: windowHeight / 2, paddingHorizontal: 0, paddingBottom: 0 },
  noHeader: { paddingTop: 0, paddingBottom: 0 },
})
