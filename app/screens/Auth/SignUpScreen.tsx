/*
 * Shows the sign-up form and hands over to whichever route `SignUpSubject$` emits. On opening it
 * records a referral in the store, if the route has a `referralId`; the pending state is read back
 * from the store. The next step replaces this route instead of opening above it, so going back
 * from there doesn't lead to the form.
 */
import { useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { actionTypes, changeSource, originTypes, resetSource } from 'app/analytics/analyticsSlice'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { LOADING } from 'app/basics/constants'
import { useSubject } from 'app/basics/useSubject'
import { Divider } from 'app/components/layout/Divider'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import type { AuthParams } from './authParams'
import { selectEndedSessions, signUpSelector } from './authSelectors'
import { joinTabsRequest } from './authSlice'
import { changeReferralId } from './authStepperSlice'
import { AccountAuthReminder } from './components/AccountAuthReminder'
import { AccountCorvantiaAuthorization } from './components/AccountCorvantiaAuthorization'
import { AccountSignUpFooter } from './components/AccountSignUpFooter'
import { AccountSignUpHeader } from './components/AccountSignUpHeader'
import { AccountSocialAuthorization } from './components/AccountSocialAuthorization'
import { Agreement } from './components/Agreement'
import { AuthColumn } from './components/AuthColumn'
import { accountStyles } from './confirmCommonStyles'
import { getReferralDetailRequest } from './referralsSlice'
import { leaveSignUp } from './signUpSlice'
import { SignUpSubject$ } from './SignUpSubject'
import { updateAppLocale } from './updateAppLocale'
import { useOwnRoute } from './useOwnRoute'

export function SignUpScreen() {
  const dispatch = useDispatch()
  const ownRoute = useOwnRoute()
  const params = useRoute().params as AuthParams['SignUpScreen'] | undefined
  const referralId = params?.referralId
  const endedSessions = useAppSelector(selectEndedSessions)
  const isLoading = useAppSelector(signUpSelector).status === LOADING

  // The returned cleanup runs on blur as well as on unmount, so the analytics source is also reset
  // when another screen covers this one. `useCallback` keeps the effect from running again at each
  // render.
  useFocusEffect(
    useCallback(() => {
      ScreenAnalytics('Sign Up')
      return () => void dispatch(resetSource())
    }, [dispatch]),
  )

  useEffect(() => void dispatch(joinTabsRequest()), [dispatch])
  useEffect(() => () => void dispatch(leaveSignUp()), [dispatch])

  // With `referralId` 'friend-1', the store gets the id in `authStepper`, and 'guest referral' as
  // the analytics source. Without an id, the source and the stepper are left as they are.
  useEffect(() => {
    if (!referralId) return
    dispatch(changeSource({ origin: originTypes.Referral, action: actionTypes.Guest }))
    dispatch(changeReferralId(referralId))
    dispatch(getReferralDetailRequest({ referralId }))
    // Runs again if a session ends while the sign-up is open: that resets the store.
  }, [referralId, endedSessions, dispatch])

  useSubject(SignUpSubject$, (next) => {
    if (next === null) {
      // Null means that the user is now signed in, so this counts as a sign-in for the trigger,
      // and no step follows.
      ownRoute.close()
      addOSTrigger('action', InAppTriggers.SignIn)
    } else if (next === 'SignInScreen') {
      // `replaceWithoutAnimation` in the routes reads this parameter and returns 'none'.
      ownRoute.replace(next, { disableAnimation: true })
    } else {
      // No parameters are passed: VerifyEmail gets `isEmailMethod: true` from its `initialParams`.
      ownRoute.replace(next)
    }
    // Runs for all three outcomes, after the route has changed.
    dispatch(updateAppLocale())
  })

  return (
    <AuthColumn isLoading={isLoading}>
      <AccountSignUpHeader />
      <AccountSocialAuthorization isLogin={false} />
      <AccountCorvantiaAuthorization isLogin={false} />
      <Agreement />
      <AccountAuthReminder isLogin={false} />
      <Divider style={accountStyles.divider} />
      <AccountSignUpFooter />
    </AuthColumn>
  )
}
