/*
 * Draws a box with a banner, a short explanation and a button that offers a refund in credits. It
 * keeps no state and dispatches nothing: what a press does is up to the parent through onPress.
 */
import { Image, StyleSheet, Text, View } from 'react-native'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { appImages } from 'app/components/images/appImages'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/**
 * The texts share their prefix with the other cancellation screens, so a change to one of these
 * keys can affect those as well.
 */
const text = textsUnder('bookings.cancel_booking')

/** Offers a bonus for a refund in credits. */
export const CreditBonusBox = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.box}>
    <View style={styles.frame}>
      <Image source={appImages.creditIncentiveBanner} resizeMode="contain" style={styles.picture} />
    </View>
    <Text role="heading" aria-level={2} style={typography.headline2M}>
      {text('receive_a_bonus')}
    </Text>
    <Text style={typography.body2Long}>{text('if_you_cancel')}</Text>
    <OutlinedButton
      onPress={onPress}
      containerStyle={styles.button}
      testID={resolveTestID(testIDs.screens.manageBooking.guestCancelBooking.cancelForCreditButton)}
    >
      {text('cancel_for_credit')}
    </OutlinedButton>
  </View>
)

/**
 * The frame takes the width of the box and derives its height from the ratio, so 179 wide gives 70
 * high. The image has no size of its own and would have nothing to fill without it.
 */
const styles = StyleSheet.create({
  box: {
    gap: 12,
    marginTop: 24,
    padding: 16,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray100,
  },
  frame: { aspectRatio: 179 / 70 },
  picture: { width: '100%', height: '100%' },
  button: { borderColor: colorTokens.gray900 },
})
