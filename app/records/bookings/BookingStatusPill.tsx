/*
 * Renders a booking's status as a small coloured label. The text and the colours arrive
 * separately: `status` is printed as given, while `bookingType` picks a palette from a table keyed
 * by the server's states. The palette then overrides the shared pill styles, so a new state needs
 * only an entry in that table.
 */
import { StyleSheet, Text, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { BookingObjectStates as States, type BookingObjectState } from './bookingStates'

/**
 * `textColor` also colours the border, unless `borderHidden` is set.
 */
type PillColors = { backgroundColor: string; textColor: string; borderHidden?: true }

const { yellow200, yellow900, red100, red900, green100, green900, blue100, blue800 } = colorTokens
const yellow: PillColors = { backgroundColor: yellow200, textColor: yellow900 }
const red: PillColors = { backgroundColor: red100, textColor: red900 }
const green: PillColors = { backgroundColor: green100, textColor: green900 }
const blue: PillColors = { backgroundColor: blue100, textColor: blue800 }
const quiet: PillColors = {
  backgroundColor: 'transparent',
  textColor: colorTokens.gray600,
  borderHidden: true,
}

/**
 * `satisfies` makes the compiler demand a palette for every known state, while the wider
 * annotation allows a lookup by any string, which may find nothing.
 */
const colors: Partial<Record<string, PillColors>> = {
  [States.UnderReview]: yellow,
  [States.ReviewNeeded]: yellow,
  [States.SettleBalanceRequired]: red,
  [States.GuestClientActionNeeded]: red,
  [States.OfferClosed]: red,
  [States.OfferExpired]: red,
  [States.OfferDeclined]: red,
  [States.NoAuth]: red,
  [States.OfferNoCapture]: red,
  [States.HostUpdateNoAuth]: red,
  [States.GuestUpdateNoAuth]: red,
  [States.GuestSettleBalanceNoAuth]: red,
  [States.Expired]: red,
  [States.Declined]: red,
  [States.Cancelled]: red,
  [States.Active]: green,
  [States.OfferSubmitted]: blue,
  [States.GuestUpdateRequested]: blue,
  [States.HostUpdateRequested]: blue,
  [States.Inquired]: blue,
  [States.Requested]: blue,
  [States.Executed]: quiet,
  [States.Settled]: quiet,
  [States.Completed]: quiet,
  [States.OfferWithdrawn]: quiet,
  [States.Withdrawn]: quiet,
  [States.HostUpdateSubmitted]: quiet,
  [States.Offer]: quiet,
} satisfies Record<BookingObjectState, PillColors>

/**
 * A state without an entry gets the quiet look instead of failing when its colours are read.
 */
const getBookingTypeConfig = (state: string) => colors[state] ?? quiet

type Props = {
  /** The text to show. */
  status: string
  /** The server's state, which decides the colours. */
  bookingType: string
  /**
   * Set on the text, not on the surrounding view; an empty one is left out.
   */
  testID?: string
}

export function BookingStatusPill({ status, bookingType, testID = '' }: Props) {
  const { backgroundColor, textColor, borderHidden } = getBookingTypeConfig(bookingType)
  // The order of the styles matters: `bare` comes last, so that its transparent border replaces
  // the one in `textColor`.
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

/**
 * `bare` keeps the top and bottom borders, though transparent, so a quiet label is as tall as a
 * coloured one.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: radiusTokens.roundedCircular,
  },
  // Aligned with the texts above it.
  bare: { paddingHorizontal: 0, borderColor: 'transparent', borderLeftWidth: 0 },
})
