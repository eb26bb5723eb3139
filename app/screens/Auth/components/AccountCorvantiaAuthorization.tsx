/*
 * Renders the address and password inputs with their button for both signing in and signing up;
 * useAuthVariant supplies the texts, test IDs and submit action that differ. Typed text goes to
 * the auth slice and comes back through authSelector, so the reducers decide what is valid.
 * Submitting passes no values from here.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import { authSelector } from 'app/screens/Auth/authSelectors'
import { changeEmail, changePassword, clearAuthFields } from 'app/screens/Auth/authSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { useAuthVariant } from './authVariants'

type Props = {
  isLogin: boolean
  /** Marks both fields as invalid. */
  highlightFields?: boolean
}

const inputProps = { autoCorrect: false, autoCapitalize: 'none', returnKeyType: 'done' } as const

/** The e-mail and password form. It is reset when its screen loses focus. */
export function AccountCorvantiaAuthorization({ isLogin, highlightFields = false }: Props) {
  const dispatch = useDispatch()
  const { email, password } = useAppSelector(authSelector)
  // An empty password is invalid from the start, so its field is marked only after the first
  // change. Deleting the text again keeps the mark.
  const [isPasswordTouched, setIsPasswordTouched] = useState(false)
  const variant = useAuthVariant(isLogin)
  const ids = variant.formIDs

  // Nothing happens on focus; the inner function is the cleanup, which runs when the screen loses
  // focus or unmounts. Without useCallback the effect would be new on each render, and its cleanup
  // would wipe the fields while the user is typing.
  useFocusEffect(
    useCallback(
      () => () => {
        setIsPasswordTouched(false)
        dispatch(clearAuthFields())
      },
      [dispatch],
    ),
  )

  return (
    <View style={styles.form}>
      <Input
        {...inputProps}
        value={email.value}
        onChange={(text) => dispatch(changeEmail(text))}
        placeholder={localized('form_placeholders.field_placeholders.email')}
        keyboardType="email-address"
        autoComplete="username"
        hasError={highlightFields}
        testID={resolveTestID(ids.emailInput)}
      />
      <Input
        {...inputProps}
        value={password.value}
        onChange={(text) => {
          setIsPasswordTouched(true)
          dispatch(changePassword(text))
        }}
        placeholder={variant.passwordInputPlaceholder}
        secureTextEntry
        autoComplete={isLogin ? 'current-password' : 'new-password'}
        hasError={highlightFields || (isPasswordTouched && !password.isValid)}
        errorMessage={password.errorMessage}
        onSubmitEditing={variant.onPressCorvantia}
        errorMessageTestID={resolveTestID(ids.passwordInputErrorMessage)}
        testID={resolveTestID(ids.passwordInput)}
      />
      <PrimaryButton
        onPress={variant.onPressCorvantia}
        containerStyle={styles.confirm}
        testID={resolveTestID(ids.confirmButton)}
      >
        {variant.authButtonText}
      </PrimaryButton>
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  confirm: { backgroundColor: colorTokens.purple600 },
})
