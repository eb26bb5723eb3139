/*
 * Shows a centred text link that opens the page for a forgotten password through `useLinking`. The
 * press handler discards the result with `void`, so nothing here waits for the page to open or
 * reacts to the outcome.
 */
import { StyleSheet } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'

export function ForgotPasswordButton() {
  const { openForgotURL } = useLinking()
  return (
    <LinkButton
      highlighted={false}
      onPress={() => void openForgotURL()}
      containerStyle={styles.button}
      testID={resolveTestID(testIDs.components.forgotPasswordButton)}
    >
      {localized('account.sign_in.buttons.forgot_password')}
    </LinkButton>
  )
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } })
