import {
  useIsFocused,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { selectTosText } from 'app/screens/Auth/termsSlice'
import { LandingScreenSubject$, useAppGateway } from 'app/session/appGateway'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectShouldPhoneVerificationShow } from 'app/session/userSelectors'
import { setShouldPhoneVerificationShow } from 'app/session/userSlice'

/** Redirects from the home screen to the terms, the check of the phone number, or the welcome screen. */
export function useLandingRedirects() {
  const dispatch = useDispatch()
  // At start-up a redirect may come before the global navigation is ready. The screen's own already is.
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>()

  const tosText = useAppSelector(selectTosText)
  useEffect(() => {
    if (tosText) navigate('TosScreen')
  }, [tosText, navigate])

  const shouldConfirmPhone = useAppSelector(selectShouldPhoneVerificationShow)
  useEffect(() => {
    if (!shouldConfirmPhone) return
    navigate('ConfirmPhoneScreen')
    dispatch(setShouldPhoneVerificationShow(false))
  }, [shouldConfirmPhone, dispatch, navigate])

  // `rawUrl` stays set after a link was followed, so the welcome screen doesn't open then either.
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const { rawUrl, isWelcomeDue, setWelcomeDue } = useAppGateway()
  const isFocused = useIsFocused()
  useEffect(() => {
    // After signing out, the user is welcomed again.
    if (isAuthorized) setWelcomeDue(true)
    return LandingScreenSubject$.subscribe(() => {
      if (isAuthorized || rawUrl || !isFocused || !isWelcomeDue()) return
      setWelcomeDue(false)
      navigate('FirstLaunchScreen')
    })
  }, [isAuthorized, rawUrl, isFocused, isWelcomeDue, setWelcomeDue, navigate])
}
