import { StyleSheet, Text, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { BookingObjectStates as States } from './bookingStates'

type PillColors = { backgroundColor: string; textColor: string; borderHidden?: true }

const quiet: PillColors = {
  backgroundColor: 'transparent',
  textColor: colorTokens.gray600,
  borderHidden: true,
}
const { yellow200, yellow900, red100, red900, green100, green900, blue100, blue800 } = colorTokens

const looks: { colors: PillColors; states: string[] }[] = [
  {
    colors: { backgroundColor: yellow200, textColor: yellow900 },
    states: [States.UnderReview, States.ReviewNeeded],
  },
  {
    colors: { backgroundColor: red100, textColor: red900 },
    states: [
      States.SettleBalanceRequired,
      States.GuestClientActionNeeded,
      States.OfferClosed,
      States.OfferExpired,
      States.OfferDeclined,
      States.NoAuth,
      States.OfferNoCapture,
      States.HostUpdateNoAuth,
      States.GuestUpdateNoAuth,
      States.GuestSettleBalanceNoAuth,
      States.Expired,
      States.Declined,
      States.Cancelled,
    ],
  },
  { colors: { backgroundColor: green100, textColor: green900 }, states: [States.Active] },
  {
    colors: { backgroundColor: blue100, textColor: blue800 },
    states: [
      States.OfferSubmitted,
      States.GuestUpdateRequested,
      States.HostUpdateRequested,
      States.Inquired,
      States.Requested,
    ],
  },
]

const getBookingTypeConfig = (state: string): PillColors =>
  looks.find(({ states }) => states.includes(state))?.colors ?? quiet

type Props = {
  /** The text to show. */
  status: string
  /** The server's state, which gives the colours. */
  bookingType: string
  testID?: string
}

export function BookingStatusPill({ status, bookingType, testID = '' }: Props) {
  const { backgroundColor, textColor, borderHidden } = getBookingTypeConfig(bookingType)
  return (
    <View
      style={[
        styles.pill,
        { backgroundColor, borderColor: textColor },
        borderHidden && styles.bare,
      ]}
    >
      <Text style={[typography.body1MLong, { color: textColor }]} testID={testID || undefined}>
        {status}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: radiusTokens.roundedCircular,
  },
  // In line with the texts above it.
  bare: { paddingHorizontal: 0, borderColor: 'transparent', borderLeftWidth: 0 },
})
