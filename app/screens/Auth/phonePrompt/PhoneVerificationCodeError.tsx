/*
 * Shows one error sentence built from three localized pieces, the middle one being a link that
 * opens the support chat. JSX puts no space between the pieces, so the translations have to carry
 * their own spacing.
 */
import { StyleSheet, Text } from 'react-native'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'

/**
 * Both ids are passed unresolved, as `PhoneCodeForm` does, because `resolveTestID` is applied to
 * them here.
 */
type Props = { errorMessageTestID: string; linkButtonTestID: string }

/** The error below a code field: the code is invalid, and the support can help. */
export function PhoneVerificationCodeError({ errorMessageTestID, linkButtonTestID }: Props) {
  const { openSupportLiveChat } = useLinking()
  return (
    <ErrorMessage style={styles.error} testID={resolveTestID(errorMessageTestID)}>
      {localized('screens.phone_verification.verify_phone.code_invalid')}
      <Text
        role="link"
        onPress={() => void openSupportLiveChat()}
        style={styles.link}
        testID={resolveTestID(linkButtonTestID)}
      >
        {localized('screens.phone_verification.verify_phone.contact_support')}
      </Text>
      {localized('screens.phone_verification.verify_phone.for_help')}
    </ErrorMessage>
  )
}

const styles = StyleSheet.create({
  error: { marginTop: 8 },
  link: { textDecorationLine: 'underline' },
})
