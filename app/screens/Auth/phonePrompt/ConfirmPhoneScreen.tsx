/*
 * Shows either the saved number in its hidden form with a pencil button, or an input for a new
 * one, above a footer to verify or skip. Which of the two appears depends on local state, on the
 * phone in the profile and on whether the form from `usePhoneNumber` is dirty. Verifying updates
 * the profile's number, and the callback passed to that hook opens the screen for the code.
 * Leaving the screen clears the fields and the verification state kept in the store.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IconButton } from 'app/components/buttons/IconButton'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { callingCodeOf } from 'app/components/phone/countries'
import { PhoneInput } from 'app/components/phone/PhoneInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { PencilIcon, PhoneNotificationIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { clearVerificationCode } from 'app/screens/Auth/authStepperSlice'
import { useOwnRoute } from 'app/screens/Auth/useOwnRoute'
import { usePhoneNumber } from 'app/screens/Auth/usePhoneNumber'
import { usePhoneNumberConfirmation } from 'app/screens/Auth/usePhoneNumberConfirmation'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { resetProfileCodeCheckVerification } from 'app/session/userSlice'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { PhoneForm } from './PhoneForm'
import { phoneFormStyles } from './phoneFormStyles'
import { VerifyButton } from './VerifyButton'

const ids = testIDs.screens.phoneVerification.confirmPhone
const texts = 'screens.phone_verification.confirm_phone_modal'

/** Asks a host to confirm their phone number, or to enter one. */
export function ConfirmPhoneScreen() {
  const dispatch = useDispatch()
  const ownRoute = useOwnRoute()
  const savedPhone = useAppSelector(profilesMeSelector)?.phone
  const { clearFields, hiddenPhoneNumber } = usePhoneNumberConfirmation()

  // Starts with the input if the profile has no phone, since there is no number to show.
  const [isInputShown, setIsInputShown] = useState(!savedPhone)
  const [previousPhone, setPreviousPhone] = useState(savedPhone)
  // Follows a change of the saved phone during render, so React renders again before it shows the
  // outdated view. The previous value must be updated here, or the condition would stay true and
  // the render would loop. Example: the screen opens without a phone and shows the input; once a
  // number is saved, the input is hidden and the number appears. If the phone disappears instead,
  // the view stays as it was.
  if (savedPhone !== previousPhone) {
    setPreviousPhone(savedPhone)
    if (savedPhone) setIsInputShown(false)
  }

  // The first callback moves on to the code, the second brings up the input. The pencil button
  // calls `clearPhoneNumber` of the same hook and doesn't set the state itself, so the switch to
  // the input depends on this callback or on the form becoming dirty.
  const phone = usePhoneNumber(
    () => Navigate('VerifyPhoneScreen'),
    () => setIsInputShown(true),
  )
  // A number that failed to save after the previous prompt was closed is still in the form, and would be sent.
  const isEditing = isInputShown || phone.isDirty

  // Has no work on mount, only a cleanup. It runs when the screen unmounts, but also whenever
  // `clearFields` changes its identity, so that function must stay stable, or the fields would be
  // emptied while the user is typing.
  useEffect(
    () => () => {
      clearFields()
      dispatch(resetProfileCodeCheckVerification())
      dispatch(clearVerificationCode())
    },
    [clearFields, dispatch],
  )

  // The same button serves both views. After an edit it passes the calling code of the chosen
  // country; for an untouched saved number it passes undefined. Skipping closes this screen's own
  // route and saves nothing.
  const footer = (
    <View style={styles.footer}>
      <VerifyButton
        disabled={!phone.isValid}
        loading={phone.isSubmitting}
        // A number that was saved before keeps its calling code.
        onPress={() =>
          phone.updateProfilePhoneNumber(isEditing ? callingCodeOf(phone.country) : undefined)
        }
        containerStyle={styles.verify}
        testID={resolveTestID(ids.verifyButton)}
      >
        {localized('screens.landing.bottom_sheet.phone_number_input.button.verify_my_number')}
      </VerifyButton>
      <Text style={styles.note}>
        {localized('screens.landing.bottom_sheet.phone_number_input.label')}
      </Text>
      <LinkButton
        highlighted={false}
        onPress={ownRoute.close}
        testID={resolveTestID(ids.skipButton)}
      >
        {localized(`${texts}.button.skip`)}
      </LinkButton>
    </View>
  )

  // The input is mounted only when editing begins, so `autoFocus` takes effect at that moment and
  // not while the hidden number is shown.
  return (
    <PhoneForm footer={footer}>
      <View style={styles.icon}>
        <PhoneNotificationIcon />
      </View>
      <Text role="heading" aria-level={1} style={[phoneFormStyles.title, styles.title]}>
        {localized(`${texts}.title`)}
      </Text>
      <Text style={[phoneFormStyles.description, styles.description]}>
        {localized(`${texts}.description`)}{' '}
        <Text style={styles.important}>{localized(`${texts}.sub_description`)}</Text>
      </Text>
      {isEditing ? (
        <PhoneInput
          autoFocus
          value={phone.phoneNumber}
          country={phone.country}
          onChange={phone.setPhoneNumber}
          onChangeCountry={phone.setPhoneCountry}
          errorMessage={phone.phoneError}
          testID={resolveTestID(ids.phoneNumberInput)}
          countryFilterTestID={resolveTestID(ids.countryPhoneInput)}
        />
      ) : (
        <View style={styles.number}>
          <Text style={corvantiaHeadlines.H6}>{hiddenPhoneNumber}</Text>
          <IconButton
            aria-label={localized('screens.account_edit.confirm_phone.title')}
            hitSlop={20}
            onPress={phone.clearPhoneNumber}
          >
            <PencilIcon width={20} height={20} color={colorTokens.gray500} />
          </IconButton>
        </View>
      )}
    </PhoneForm>
  )
}

/**
 * The component above reads these headlines too, which works because the module has been evaluated
 * in full before the first render.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  icon: { alignItems: 'center', marginBottom: 24 },
  title: { marginBottom: 16 },
  description: { marginBottom: 24 },
  important: corvantiaTypography.Medium,
  number: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  footer: { alignItems: 'center', gap: 16 },
  verify: { alignSelf: 'stretch' },
  note: { ...corvantiaTypography.Small, color: colorTokens.gray500, textAlign: 'center' },
})
