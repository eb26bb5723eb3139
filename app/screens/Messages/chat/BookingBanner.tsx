import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import type { MessageChatHeaderState } from './useMessageChatHeader'

const ids = testIDs.screens.inbox.messageChat

function textKeyOf({ bookingState, viewAsGuest }: MessageChatHeaderState) {
  if (viewAsGuest && bookingState === BookingStatus.OfferSubmitted) return 'guest.invited_to_book'
  if (!viewAsGuest && bookingState === BookingStatus.Inquired) return 'host.invite_guest_to_book'
  return null
}

/** A link to the next step of an inquiry: the host makes an offer, and the guest answers it. */
export function BookingBanner({ header }: { header: MessageChatHeaderState }) {
  const key = textKeyOf(header)
  if (!key) return null
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={header.onViewBookingPress}
      style={styles.banner}
      testID={resolveTestID(ids.bannerButton)}
    >
      <Text style={styles.text} testID={resolveTestID(ids.bannerLabel)}>
        {localized(`messages_chat.booking_banner.${key}`)}
      </Text>
      <ChevronRightIcon color={colorTokens.baseWhite} />
    </TouchableOpacity>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: -10,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.purple600,
  },
  text: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
})
