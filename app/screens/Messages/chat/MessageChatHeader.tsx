import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { BackButton } from 'app/components/buttons/BackButton'
import { IconButton } from 'app/components/buttons/IconButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ThreeDotsIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { BookingBanner } from './BookingBanner'
import { BookingHeader } from './BookingHeader'
import type { MessageChatHeaderState } from './useMessageChatHeader'

const ids = testIDs.screens.inbox.messageChat

type Props = { header: MessageChatHeaderState; hideBookingHeader?: boolean }

/** The header of every conversation about a booking. */
export function MessageChatHeader({ header, hideBookingHeader = false }: Props) {
  const { goBack } = useNavigation()
  const hasMenu = header.booking && !header.isBookingLoading
  return (
    <View style={styles.header}>
      <View style={styles.bar}>
        <BackButton onPress={goBack} testID={resolveTestID(ids.backButton)} />
        <Text
          role="heading"
          aria-level={1}
          numberOfLines={1}
          style={styles.name}
          testID={resolveTestID(ids.headerUserFullNameLabel)}
        >
          {header.hasBookingLoadFailed
            ? localized('navigation.messages_stack.title_inbox')
            : header.fullName}
        </Text>
        <IconButton
          aria-label={localized('components.menu_actions.label')}
          disabled={!hasMenu}
          hitSlop={10}
          onPress={header.onMenuPress}
          testID={resolveTestID(ids.infoMenuButton)}
        >
          <ThreeDotsIcon color={hasMenu ? colorTokens.gray900 : colorTokens.gray600} />
        </IconButton>
      </View>
      <View style={styles.booking}>
        {!hideBookingHeader && <BookingHeader header={header} />}
        <BookingBanner header={header} />
      </View>
    </View>
  )
}

const { corvantiaHeadlines } = legacyTheme

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: colorTokens.baseWhite },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  name: { ...corvantiaHeadlines.H6, flexShrink: 1 },
  booking: {
    backgroundColor: colorTokens.baseWhite,
    shadowColor: colorTokens.baseBlackAt60,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.1,
    shadowRadius: 3.84,
    elevation: 5,
  },
})
