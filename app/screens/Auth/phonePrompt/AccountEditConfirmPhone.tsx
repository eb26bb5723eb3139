/*
 * Lets the user enter a phone number and sends it to the profile, from where the flow goes on to
 * the screen for the code. `usePhoneNumber` holds the number, the country, the validity and the
 * pending state, while this component compares them with the stored profile to decide whether the
 * button can be pressed. The callback given to the hook does the navigation, so the press handler
 * only starts the update.
 */
import { StyleSheet, Text } from 'react-native'
import { callingCodeOf } from 'app/components/phone/countries'
import { PhoneInput } from 'app/components/phone/PhoneInput'
import { toInternational } from 'app/components/phone/phoneNumbers'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, textsUnder } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { usePhoneNumber } from 'app/screens/Auth/usePhoneNumber'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { PhoneForm } from './PhoneForm'
import { VerifyButton } from './VerifyButton'

const ids = testIDs.screens.accountEdit.confirmPhone

/** Asks for the account's new phone number, or for the current one again if it isn't verified. */
export function AccountEditConfirmPhone() {
  const profile = useAppSelector(profilesMeSelector)
  const phone = usePhoneNumber(() => Navigate('AccountEditVerifyPhone'))
  const { phoneNumber, country, isValid } = phone
  const callingCode = callingCodeOf(country)
  // Both numbers are converted with the country chosen now, so different spellings of one number
  // count as equal. That alone could miss a change of country, hence the comparison of calling
  // codes: if the digits stay but the code goes from 1 to 44, this is false and a valid number can
  // be sent. It is also false when the profile has no phone. A saved number blocks the button only
  // if it is verified too, so an unverified one can be submitted again.
  const isSaved =
    !!profile?.phone &&
    toInternational(profile.phone, country) === toInternational(phoneNumber, country) &&
    profile.phone_country_code === callingCode
  const text = textsUnder('screens.account_edit.confirm_phone')
  return (
    <PhoneForm
      footer={
        <VerifyButton
          disabled={!isValid || (isSaved && !!profile.phone_verified)}
          loading={phone.isSubmitting}
          onPress={() => phone.updateProfilePhoneNumber(callingCode)}
          containerStyle={styles.verify}
          testID={resolveTestID(ids.verifyButton)}
        >
          {localized('screens.account_edit.buttons.verify')}
        </VerifyButton>
      }
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        {text('title')}
      </Text>
      <Text style={styles.description}>{text('description')}</Text>
      <PhoneInput
        autoFocus
        value={phoneNumber}
        country={country}
        onChange={phone.setPhoneNumber}
        onChangeCountry={phone.setPhoneCountry}
        errorMessage={phone.phoneError}
        testID={resolveTestID(ids.phoneNumberInput)}
        countryFilterTestID={resolveTestID(ids.countryPhoneInput)}
      />
      <Text style={styles.note}>{text('label')}</Text>
    </PhoneForm>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  title: { ...corvantiaHeadlines.H4, marginBottom: 8 },
  description: { ...corvantiaTypography.Regular, color: colorTokens.gray600, marginBottom: 40 },
  note: { ...corvantiaTypography.Small, color: colorTokens.gray600, marginTop: 8 },
  verify: { marginBottom: 12 },
})
