/*
 * Renders the code entry form for callers that choose the texts, the button label, the test ids
 * and the alignment. It holds no state of its own: `phone` supplies the values and actions. Typing
 * goes out through `setVerifyCode` and comes back as `phone.code`, while the resend link and the
 * button call the other functions. A truthy `codeError` both marks the input and adds the error
 * text with its support link.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { LinkedText } from 'app/components/text/LinkedText'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { CodeInput } from 'app/screens/Auth/CodeInput'
import { colorTokens } from 'app/theme/colorTokens'
import { PhoneForm } from './PhoneForm'
import { phoneFormStyles } from './phoneFormStyles'
import { PhoneVerificationCodeError } from './PhoneVerificationCodeError'
import type { usePhoneCodeScreen } from './usePhoneCodeScreen'
import { VerifyButton } from './VerifyButton'

type Props = {
  /**
   * The hook requests a code when it mounts, so the caller runs it once and hands the result down.
   * Running it here as well would request a second code.
   */
  phone: ReturnType<typeof usePhoneCodeScreen>
  /** The prefix of the text keys. */
  texts: 'screens.account_edit.verify_phone' | 'screens.landing.bottom_sheet.verify_phone_input'
  verifyLabel: string
  ids: {
    titleLabel?: string
    codeInput: string
    codeInputErrorMessage: string
    contactSupportLink: string
    resendCodeButton: string
    verifyButton: string
  }
  isCentred?: boolean
}

/** The form for the code that was sent to a phone. */
export function PhoneCodeForm({ phone, texts, verifyLabel, ids, isCentred = false }: Props) {
  // `false` when centred, which React Native ignores in a style array, so the centred alignment of
  // `phoneFormStyles` stays. Otherwise `left` comes later in the array and overrides it.
  const align = !isCentred && styles.left
  return (
    <PhoneForm
      footer={
        <VerifyButton
          disabled={!phone.canVerify}
          onPress={() => phone.verifyPhoneCode()}
          containerStyle={styles.verify}
          testID={resolveTestID(ids.verifyButton)}
        >
          {verifyLabel}
        </VerifyButton>
      }
    >
      <Text
        role="heading"
        aria-level={1}
        style={[phoneFormStyles.title, align, isCentred ? styles.title : styles.leftTitle]}
        testID={resolveTestID(ids.titleLabel)}
      >
        {localized(`${texts}.title`)}
      </Text>
      <LinkedText
        style={[
          phoneFormStyles.description,
          align,
          isCentred ? styles.description : styles.leftDescription,
        ]}
        linkStyle={phoneFormStyles.link}
        parts={[
          localizedWithArgs(`${texts}.description`, phone.hiddenPhoneNumber),
          {
            text: localized(`${texts}.resend_the_code`),
            open: () => phone.resendCode(),
            testID: resolveTestID(ids.resendCodeButton),
          },
        ]}
      />
      <CodeInput
        value={phone.code}
        onChange={phone.setVerifyCode}
        placeholder={localized(`${texts}.placeholder`)}
        hasError={!!phone.codeError}
        testID={resolveTestID(ids.codeInput)}
      />
      {!!phone.codeError && (
        <PhoneVerificationCodeError
          errorMessageTestID={ids.codeInputErrorMessage}
          linkButtonTestID={ids.contactSupportLink}
        />
      )}
    </PhoneForm>
  )
}

/**
 * Each text takes either its centred entry or its left one, so every variant has to set its own
 * bottom margin.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  description: { marginBottom: 24 },
  left: { textAlign: 'left' },
  leftTitle: { marginBottom: 8 },
  leftDescription: { color: colorTokens.gray600, marginBottom: 40 },
  verify: { marginBottom: 12 },
})
