/*
 * Shows the user's profile as a form under a header that doesn't scroll. The edited values live in
 * useAccountEdit: each input passes back only its own field, and the header gets the same hook's
 * save and canSave. The email is read from the profile instead and can't be edited, while the
 * phone number and the language are handled by their own component and screen. A signed-in user
 * whose profile is missing sees a placeholder in place of the form.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { Spinner } from 'app/components/buttons/Spinner'
import { Input, type InputProps } from 'app/components/fields/Input'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { useScreenMask } from 'app/components/layout/privacyMask'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getDeviceLocale, localized, localizedValue } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { usePhoneNumberConfirmation } from 'app/screens/Auth/usePhoneNumberConfirmation'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { AccountEditHeader } from './AccountEditHeader'
import { OwnProfilePlaceholder } from './OwnProfilePlaceholder'
import { PhoneNumber } from './PhoneNumber'
import { ProfileImage } from './ProfileImage'
import { useAccountEdit } from './useAccountEdit'
import { useOwnProfile } from './useOwnProfile'
import { useProfileVerification } from './useProfileVerification'
import { VerifyState } from './VerifyState'

const ids = testIDs.screens.accountEdit

/**
 * The code may be null or undefined. The language row joins two calls with ||, so an empty name
 * for the user's locale also falls through to the device's.
 */
const languageName = (code?: string | null) => localizedValue('languages.supported', code)

/** An underlined input. Its name is the title above it, and the placeholder. */
function Field({
  name,
  ...input
}: InputProps & { name: TextUnder<'account_edit_screen.account_detail'> }) {
  // The name 'first_name' reads the text account_edit_screen.account_detail.first_name. The
  // input's props are spread last, so a caller's textInputContainerStyle replaces the underline
  // instead of adding to it. That is why the email field passes the underlined style again next to
  // its own.
  const title = localized(`account_edit_screen.account_detail.${name}`)
  return (
    <Input
      title={title}
      placeholder={title}
      textInputContainerStyle={styles.underlined}
      {...input}
    />
  )
}

/** Shows the user's own profile, and lets them edit it. */
export function AccountEditScreen() {
  // Without an id the placeholder is skipped and the form renders even if there is no profile,
  // which is why the email is read with optional chaining.
  const ssoId = useAppSelector(ssoIdSelector)
  const profile = useOwnProfile()
  const preferredLang = useUserLocale()
  // Follows the stored profile, not the values being edited in the form.
  const { isEmailVerified } = useProfileVerification(profile)
  const { clearFields } = usePhoneNumberConfirmation()
  // What stays in form is the image's loading state and change handler, the full name, and the
  // saving.
  const { values, updateValues, ...form } = useAccountEdit()

  useScreenMask()
  // Nothing is cleared on opening: the effect returns clearFields as its cleanup, so it runs when
  // the screen unmounts. It would also run whenever the function's identity changed, so an
  // unstable clearFields would empty the fields in the middle of editing.
  useEffect(() => clearFields, [clearFields])
  // Reports the screen each time it gains focus. Without useCallback every render would pass a new
  // function and report again, for instance on each typed letter. The void keeps the call's result
  // from being taken for a cleanup function.
  useFocusEffect(useCallback(() => void ScreenAnalytics('Account Edit'), []))

  // Shared by both returns below, so the user can close the screen even while the profile is
  // missing.
  const header = <AccountEditHeader canSave={form.canSave} onClose={GoBack} onSave={form.save} />
  // Hooks must stay above this early return, because React needs the same hooks in the same order
  // on every render.
  if (ssoId && !profile) {
    return (
      <ScreenContainer edges={['top', 'bottom']}>
        {header}
        <OwnProfilePlaceholder ssoId={ssoId} />
      </ScreenContainer>
    )
  }
  // While form.isLoading is true, a spinner takes the place of the photo alone, and the inputs
  // stay usable. The "handled" setting lets a tap on a button count while the keyboard is open,
  // instead of only closing it.
  return (
    <ScreenContainer edges={['top', 'bottom']}>
      {header}
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        {form.isLoading ? (
          <Spinner style={styles.spinner} />
        ) : (
          <TouchableOpacity
            role="button"
            activeOpacity={opacityTokens.active}
            onPress={() => void form.changeImage()}
            style={styles.photo}
          >
            <ProfileImage
              edit
              imageId={values.imageId}
              fullName={form.fullName}
              buttonText={localized('account_edit_screen.profile_imagery.change')}
            />
          </TouchableOpacity>
        )}
        <Field
          name="first_name"
          value={values.firstName}
          onChange={(firstName) => updateValues({ firstName })}
          autoComplete="given-name"
          autoCorrect={false}
          testID={resolveTestID(ids.firstNameInput)}
        />
        <Field
          name="last_name"
          value={values.lastName}
          onChange={(lastName) => updateValues({ lastName })}
          autoComplete="family-name"
          autoCorrect={false}
          testID={resolveTestID(ids.lastNameInput)}
        />
        <View style={styles.email}>
          <Field
            name="email"
            value={profile?.email}
            editable={false}
            containerStyle={styles.fill}
            textInputContainerStyle={[styles.underlined, styles.plain]}
            testID={resolveTestID(ids.emailInput)}
          />
          <VerifyState
            isVerified={isEmailVerified}
            openVerify={() =>
              Navigate('VerifyEmail', { useBackBehavior: true, updateProfile: true })
            }
            containerStyle={styles.verify}
            testID={resolveTestID(ids.emailVerifyButton)}
          />
        </View>
        <Field
          name="profession"
          value={values.profession}
          onChange={(profession) => updateValues({ profession })}
          autoComplete="organization-title"
          testID={resolveTestID(ids.professionInput)}
        />
        <Field
          name="occupation"
          value={values.organization}
          onChange={(organization) => updateValues({ organization })}
          autoComplete="organization"
          testID={resolveTestID(ids.organizationInput)}
        />
        <PhoneNumber />
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          onPress={() => Navigate('LanguageSelectScreen')}
          testID={resolveTestID(ids.selectLanguageButton)}
        >
          <Text style={styles.title}>
            {localized('account_edit_screen.account_detail.language')}
          </Text>
          <View style={[styles.underlined, styles.language]}>
            <Text style={styles.value}>
              {languageName(preferredLang) || languageName(getDeviceLocale())}
            </Text>
          </View>
        </TouchableOpacity>
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The email's line belongs to the whole row, so it runs under the verification state too; "plain"
 * removes the input's own line and must come after "underlined" to win. The spinner has a fixed
 * height and the photo's bottom margin, which limits how far the fields move when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 32 },
  photo: { alignSelf: 'center', marginBottom: 8 },
  spinner: { height: 164, marginBottom: 8 },
  underlined: {
    paddingHorizontal: 0,
    backgroundColor: colorTokens.baseWhite,
    borderWidth: 0,
    borderRadius: 0,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray400,
  },
  email: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray400,
  },
  fill: { flex: 1 },
  plain: { borderBottomWidth: 0 },
  verify: { minHeight: 40, justifyContent: 'center', paddingLeft: 8 },
  title: { ...corvantiaTypography.Medium, marginBottom: 8 },
  language: { minHeight: 40, justifyContent: 'center' },
  value: corvantiaTypography.Regular,
})
