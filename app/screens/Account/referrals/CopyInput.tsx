/*
 * Shows a link in a bordered, single-line field with a button below it. Pressing either one hands
 * the same `value` to `shareReferralLink`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { shareReferralLink } from 'app/services/links/shareLinks'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = testIDs.components.copyInput

/** A link with a button to share it. */
export function CopyInput({ value }: { value: string }) {
  // Shared by the field and the button, so both act on the same link. `void` drops the result:
  // nothing here waits for sharing to finish or reacts to its outcome.
  const shareContent = () => void shareReferralLink(value)
  // The field is a `Text`, not an input, so the link cannot be edited. It is kept out of the tab
  // order and is not an accessibility element of its own, which leaves the button as the one
  // control for keyboard and screen reader users. A long link is cut to one line on screen, but
  // the full value is shared.
  return (
    <View testID={resolveTestID(testIDs.screens.referrals.shareLinkContainer)}>
      <Pressable accessible={false} tabIndex={-1} onPress={shareContent} style={styles.field}>
        <Text numberOfLines={1} style={styles.value} testID={resolveTestID(ids.copyInputInput)}>
          {value}
        </Text>
      </Pressable>
      <Pressable
        role="button"
        onPress={shareContent}
        style={({ pressed }) => [styles.button, pressed && { opacity: opacityTokens.active }]}
      >
        <Text style={styles.label} testID={resolveTestID(ids.copyInputShareLinkButton)}>
          {localized('common.messages.copy_link')}
        </Text>
      </Pressable>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded6,
  },
  value: { ...corvantiaTypography.Regular, color: colorTokens.gray700 },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 6,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.purple800,
  },
  label: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite, textAlign: 'center' },
})
