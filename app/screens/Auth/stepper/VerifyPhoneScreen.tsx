import { StackActions } from '@react-navigation/native'
import { StyleSheet, Text } from 'react-native'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { Dispatch } from 'app/navigation/navigationService'
import { PhoneForm } from './PhoneForm'
import { phoneFormStyles } from './phoneFormStyles'
import { PhoneVerificationCodeError } from './PhoneVerificationCodeError'
import { usePhoneCodeScreen } from './usePhoneCodeScreen'
import { VerifyButton } from './VerifyButton'

const ids = testIDs.screens.phoneVerification.verifyPhone
const texts = 'screens.landing.bottom_sheet.verify_phone_input'

/** Takes the code that was sent to the host's phone, and then leads back to the tabs. */
export function VerifyPhoneScreen() {
  const phone = usePhoneCodeScreen(() => Dispatch(StackActions.popToTop()))
  return (
    <PhoneForm
      footer={
        <VerifyButton
          disabled={!phone.canVerify}
          onPress={() => phone.verifyPhoneCode()}
          containerStyle={styles.verify}
          testID={resolveTestID(ids.verifyButton)}
        >
          {localized(`${texts}.verify`)}
        </VerifyButton>
      }
    >
      <Text role="heading" style={[phoneFormStyles.title, styles.title]}>
        {localized(`${texts}.title`)}
      </Text>
      <Text style={[phoneFormStyles.description, styles.description]}>
        {localizedWithArgs(`${texts}.description`, phone.hiddenPhoneNumber)}
        <Text
          role="button"
          onPress={() => phone.resendCode()}
          style={phoneFormStyles.link}
          testID={resolveTestID(ids.resendCodeButton)}
        >
          {localized(`${texts}.resend_the_code`)}
        </Text>
      </Text>
      <Input
        value={phone.code}
        onChange={phone.setVerifyCode}
        placeholder={localized(`${texts}.placeholder`)}
        aria-label={localized(`${texts}.placeholder`)}
        selectTextOnFocus
        keyboardType="number-pad"
        autoComplete="one-time-code"
        autoCapitalize="none"
        maxLength={4}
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

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  description: { marginBottom: 24 },
  verify: { marginBottom: 12 },
})
