/*
 * Shows a line of text followed by a link. The wording, the test ID and the action on a press all
 * come from useAuthVariant, so a change to where the link leads belongs there.
 */
import { StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useAuthVariant } from './authVariants'

/** The link from the sign-in to the sign-up screen, and back. */
export function AccountAuthReminder({ isLogin }: { isLogin: boolean }) {
  const variant = useAuthVariant(isLogin)
  return (
    <View style={styles.row}>
      <Text style={legacyTheme.corvantiaTypography.Regular}>{variant.reminderDescription}</Text>
      <LinkButton
        highlighted={false}
        onPress={variant.onReminderPress}
        testID={resolveTestID(variant.reminderID)}
      >
        {variant.reminderLinkTitle}
      </LinkButton>
    </View>
  )
}

/**
 * Wrapping moves the link below the text where both don't fit on one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
})
