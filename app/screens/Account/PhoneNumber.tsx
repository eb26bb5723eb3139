/*
 * Shows the user's phone number in a partly readable form, as a button that opens the screen for
 * changing it. The number comes from the profile in the store, so a change made on the other
 * screens appears here without being passed back. A banner below it stays until there is a
 * verified number.
 */
import { StyleSheet, Text, View } from 'react-native'
import { hidePhoneNumber } from 'app/components/phone/phoneNumbers'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { PhoneBanner } from './PhoneBanner'
import { VerifyState } from './VerifyState'

/** The phone number in the account's form. It is edited on a separate screen. */
export function PhoneNumber() {
  const profile = useAppSelector(profilesMeSelector)
  // The defaults make a profile that is absent look like one without a number: the label to add
  // one and the banner are shown.
  const { phone = '', phone_verified: isPhoneVerified = false } = profile ?? {}
  const title = localized('account_edit_screen.account_detail.phone_number')
  // A country code of 49 gives "+49". Without a code this stays empty instead of becoming
  // "+undefined".
  const callingCode = profile?.phone_country_code && `+${profile.phone_country_code}`
  const number = hidePhoneNumber(profile?.phone_formatted)
  const addLabel = localized('account_edit_screen.account_detail.label.add_phone_number')
  // The spoken label repeats what is visible: the title, then code and number, or the invitation
  // to add one. `filter(Boolean)` drops a missing code, so no stray space or "undefined" is read
  // out. The banner leads to verification when there is a number, and otherwise to the screen
  // where one is entered. Both conditions test `phone`, so a profile marked as verified but
  // without a number still gets the banner.
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <ReplayMask>
        <TouchableOpacity
          role="button"
          aria-label={`${title}: ${phone ? [callingCode, number].filter(Boolean).join(' ') : addLabel}`}
          activeOpacity={opacityTokens.active}
          onPress={() => Navigate('AccountEditConfirmPhone')}
          style={styles.row}
          testID={resolveTestID(testIDs.screens.accountEdit.phoneNumberUpdateButton)}
        >
          {phone ? (
            <>
              <Text style={styles.hint}>{callingCode}</Text>
              <Text style={styles.number}>{number}</Text>
            </>
          ) : (
            <Text style={[styles.number, styles.hint]}>{addLabel}</Text>
          )}
          {isPhoneVerified && <VerifyState isVerified />}
        </TouchableOpacity>
      </ReplayMask>
      {!(phone && isPhoneVerified) && (
        <PhoneBanner
          phoneNumber={phone}
          isPhoneVerified={isPhoneVerified}
          onBannerPress={() =>
            Navigate(phone ? 'AccountEditVerifyPhone' : 'AccountEditConfirmPhone')
          }
        />
      )}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  title: { ...corvantiaTypography.Medium, marginBottom: 8 },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray400,
  },
  number: { ...corvantiaTypography.Regular, flex: 1 },
  hint: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
