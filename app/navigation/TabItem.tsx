/*
 * Draws the icon of a tab and, for the Inbox, a badge with the number of unread messages. The bar
 * passes in only a colour and a route name; the count is read from the store here, so a new count
 * updates the badge without a render of the whole bar.
 */
import { StyleSheet, Text, View } from 'react-native'
import { LabelledImage } from 'app/components/text/LabelledImage'
import { localizedCount } from 'app/i18n/localizedCount'
import {
  AccountIcon,
  CalendarIcon,
  CheckMarkCircleIcon,
  MessageIcon,
  NotFavoriteIcon,
  SearchIcon,
} from 'app/icons/namedIcons'
import { selectUnreadCount } from 'app/screens/Messages/messagesSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { corvantiaTypography } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { TabRoutes } from './navigationService'

const icons = {
  Search: SearchIcon,
  Calendar: CalendarIcon,
  Inbox: MessageIcon,
  Bookings: CheckMarkCircleIcon,
  Boards: NotFavoriteIcon,
  Account: AccountIcon,
}

type Props = { routeName: keyof typeof icons; showIndicator: boolean; color: string }

function TabItem({ routeName, showIndicator, color }: Props) {
  const unreadCount = useAppSelector(selectUnreadCount)
  const Icon = icons[routeName]
  // There is no badge at zero. Up to 99 the number is printed; from 100 on the small circle stays
  // blank, and only its label gives the count.
  return (
    <View style={styles.box}>
      <Icon color={color} width={24} height={24} />
      {showIndicator && unreadCount > 0 && (
        <LabelledImage
          text={localizedCount('spoken.unread_count', unreadCount)}
          style={styles.badge}
        >
          <Text allowFontScaling={false} style={styles.count}>
            {unreadCount < 100 ? unreadCount : '\u00a0'}
          </Text>
        </LabelledImage>
      )}
    </View>
  )
}

/**
 * The cast is unchecked: a route name without an entry in `icons` leaves `Icon` undefined, and the
 * render throws. A new tab therefore needs an icon there.
 */
export const renderTabBarIcon = (color: string, routeName: string) => (
  <TabItem
    routeName={routeName as Props['routeName']}
    showIndicator={routeName === TabRoutes.Inbox}
    color={color}
  />
)

const styles = StyleSheet.create({
  box: { width: 24, height: 24 },
  badge: {
    position: 'absolute',
    top: -2,
    right: -6,
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.purple600,
  },
  count: { ...corvantiaTypography.Mini, color: colorTokens.baseWhite },
})
