/*
 * Builds the sentence that tells users which rules they accept by tapping a button, with links to
 * the terms, the community guidelines and the cancellation policy. The sentence quotes the
 * button's title, so that title must match the button shown next to it. It is either passed in or
 * derived from the quote.
 */
import { StyleSheet, type StyleProp, type ViewStyle, View } from 'react-native'
import { LinkedText } from 'app/components/text/LinkedText'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /** The quote that the button accepts. */
  bookingInformation?: Pick<BookingInformation, 'children'>
  /** The button's title, by default that of the checkout. */
  buttonTitle?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** The terms that the user accepts by tapping the button. */
export function Terms({ bookingInformation, buttonTitle, containerStyle }: Props) {
  const links = useLinking()
  const text = textsUnder('booking.request_to_book.confirmation')
  // Only the first child of the quote is looked at. A missing quote, an empty list or absent meta
  // gives undefined, which selects the 'request_to_book' title; a true flag selects
  // 'confirm_and_pay'. An empty buttonTitle also falls back to this choice.
  const isInstant = bookingInformation?.children?.[0]?.meta?.is_instant_booking
  const title =
    buttonTitle ||
    localized(`screens.checkout.button.${isInstant ? 'confirm_and_pay' : 'request_to_book'}`)
  // Plain strings and links alternate in a fixed order, and the plain parts carry the spaces
  // around the links.
  return (
    <View style={containerStyle}>
      <LinkedText
        style={styles.text}
        parts={[
          `${localizedWithArgs('booking.request_to_book.confirmation.by_tapping', title)} `,
          { text: text('text_three'), open: links.openTermsURL },
          `${text('text_four')} `,
          { text: text('text_five'), open: links.openCommunityGuideLines },
          ` ${text('and')} `,
          { text: text('text_six'), open: links.openCancellationPolicy },
        ]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  text: { ...legacyTheme.corvantiaTypography.Small, color: colorTokens.gray600 },
})
