/*
 * Renders a compact preview of a guest list: up to three overlapping avatars, a short text with
 * names, and a button that calls the parent's `selectedGuestList`. The panel keeps no state and
 * loads nothing. Avatars and text are both derived from the same array on every render, so its
 * order decides who is shown.
 */
import { StyleSheet, Text, View } from 'react-native'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { PeopleIcon } from 'app/icons/namedIcons'
import { ImageLabel } from 'app/screens/Bookings/panels/ImageLabel'
import { Panel } from 'app/screens/Bookings/panels/Panel'
import type { GuestListEntry } from 'app/screens/Bookings/publicBooking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.attendeeInvite
/**
 * The negative margin in `styles.overlapped` is half of this side, so change the two together.
 */
const SIDE = 32

/**
 * `||` replaces an empty name as well as a missing one.
 */
const firstName = (guest: GuestListEntry) =>
  guest['first-name'] || localized('event_details.avatar_panel.anonymous')

/** "Ann", "Ann and Bo", or "Ann, Bo," and on the next line "and 3 more". */
function formatNames(guests: GuestListEntry[]) {
  const and = localized('bookings.name.and')
  const [first, second] = guests.slice(0, 2).map(firstName)
  // With one guest `second` is undefined, and the filter drops it so that no "and" is left
  // dangling. An empty list gives an empty string.
  if (guests.length < 3) return [first, second].filter(Boolean).join(` ${and} `)
  // Two guests are named, so five guests give "3 more", although up to three avatars are shown.
  const more = `${guests.length - 2} ${localized('bookings.name.more')}`
  return `${first}, ${second},\n    ${and} ${more}`
}

type Props = { guestList: GuestListEntry[]; selectedGuestList: () => void }

/** A summary of the guest list, with a button that opens it. */
export const GuestListPanel = ({ guestList, selectedGuestList }: Props) => (
  <Panel testID={resolveTestID(ids.guestListContainer)}>
    <ImageLabel
      image={<PeopleIcon color={colorTokens.gray900} />}
      label={localized('guest_list.navigation_header.guest_list')}
    />
    <View style={styles.row}>
      {guestList.slice(0, 3).map((guest, index) => (
        <View
          key={guest._id ?? index}
          style={[index > 0 && styles.overlapped, { zIndex: guestList.length - index }]}
        >
          <Avatar
            imageId={guest['avatar-id']}
            width={SIDE}
            height={SIDE}
            avatarStyle={styles.avatar}
            testID={resolveTestID(ids.guestImageIcon)}
          />
        </View>
      ))}
      <Text style={styles.names} testID={resolveTestID(ids.guestInviteNameLabel)}>
        {formatNames(guestList)}
      </Text>
    </View>
    <OutlinedButton onPress={selectedGuestList} testID={resolveTestID(ids.viewGuestListButton)}>
      {localized('bookings.guest_list.button')}
    </OutlinedButton>
  </Panel>
)

/**
 * Later avatars slide 16 to the left, and the falling `zIndex` keeps each one beneath its
 * predecessor: with three guests the values are 3, 2 and 1.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 16 },
  overlapped: { marginLeft: -16 },
  avatar: { borderWidth: 1, borderColor: colorTokens.baseWhite },
  names: { ...typography.body2Long, flex: 1, marginLeft: 10 },
})
