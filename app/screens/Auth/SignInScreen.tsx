/*
 * Shows the sign-in form and reacts to how an attempt ends. The pending state comes from the
 * store, while the outcome arrives through `LoginSubject$`: an error stays in local state and is
 * shown below the form, and a success closes this screen and then opens `nextScreen`, if one was
 * passed. Leaving the screen is reported to the store on unmount.
 */
import { useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { LOADING } from 'app/basics/constants'
import { useSubject } from 'app/basics/useSubject'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { AlertText } from 'app/components/text/AlertText'
import { localizedWithArgs } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import type { AuthParams } from './authParams'
import { signInSelector } from './authSelectors'
import { joinTabsRequest } from './authSlice'
import { AccountAuthReminder } from './components/AccountAuthReminder'
import { AccountCorvantiaAuthorization } from './components/AccountCorvantiaAuthorization'
import { AccountSignInHeader } from './components/AccountSignInHeader'
import { AccountSocialAuthorization } from './components/AccountSocialAuthorization'
import { AuthColumn } from './components/AuthColumn'
import { ForgotPasswordButton } from './components/ForgotPasswordButton'
import { accountStyles } from './confirmCommonStyles'
import { LoginSubject$ } from './LoginSubject'
import { leaveSignIn } from './signInSlice'
import { useOwnRoute } from './useOwnRoute'

const ids = testIDs.screens.accountAuthorization.accountCorvantiaAuthorization.signIn

export function SignInScreen() {
  const dispatch = useDispatch()
  const ownRoute = useOwnRoute()
  const params = useRoute().params as AuthParams['SignInScreen'] | undefined
  const isLoading = useAppSelector(signInSelector).status === LOADING
  /** The sign-in method of the entered e-mail address, if it isn't the password. */
  const [providerError, setProviderError] = useState('')

  // A new attempt clears the error of the previous one.
  const [wasLoading, setWasLoading] = useState(isLoading)
  // Setting state while rendering makes React render again before the children do, so the old
  // error isn't painted. The comparison stops the loop. The error is cleared on the change to
  // loading, not on the change back: 'Google' arrives while the attempt is still LOADING, and
  // would vanish as soon as the failure ends it.
  if (isLoading !== wasLoading) {
    setWasLoading(isLoading)
    if (isLoading) setProviderError('')
  }

  useFocusEffect(useCallback(() => void ScreenAnalytics('Sign In'), []))
  useEffect(() => void dispatch(joinTabsRequest()), [dispatch])
  // The inner arrow is the cleanup, so this runs on unmount, not on mount.
  useEffect(() => () => void dispatch(leaveSignIn()), [dispatch])

  useSubject(LoginSubject$, (message) => {
    if (typeof message === 'object' && message.error) {
      setProviderError(message.error)
      return
    }
    // Closes this route even if another lies above it. Closing comes before navigating, so that
    // `nextScreen` opens on a stack without the sign-in.
    ownRoute.close()
    if (params?.nextScreen) Navigate(params.nextScreen)
    addOSTrigger('action', InAppTriggers.SignIn)
  })

  // `!!` keeps an empty `providerError` from being rendered as a bare string, which React Native
  // rejects outside a text element.
  return (
    <AuthColumn isLoading={isLoading}>
      <AccountSignInHeader />
      <AccountSocialAuthorization isLogin />
      <View style={styles.form}>
        <AccountCorvantiaAuthorization isLogin highlightFields={!!providerError} />
        {!!providerError && (
          <AlertText style={accountStyles.error} testID={resolveTestID(ids.providerErrorMessage)}>
            {localizedWithArgs('sign_in.auth.exceptions.use_other_method', providerError)}
          </AlertText>
        )}
      </View>
      <ForgotPasswordButton />
      {!params?.isReturn && <AccountAuthReminder isLogin />}
    </AuthColumn>
  )
}

const styles = StyleSheet.create({ form: { gap: 12 } })
