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

/** Leads from the home screen to what the guest is asked first. */
export function useLandingRedirects() {
  const dispatch = useDispatch()
  // At the start a redirect may be due before the app's container is ready; the screen's own is.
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

  // A followed link leaves its mark, so that it too keeps the first launch away.
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const { rawUrl, isWelcomeDue, setWelcomeDue } = useAppGateway()
  const isFocused = useIsFocused()
  useEffect(() => {
    // Whoever signs out is a new guest.
    if (isAuthorized) setWelcomeDue(true)
    return LandingScreenSubject$.subscribe(() => {
      if (isAuthorized || rawUrl || !isFocused || !isWelcomeDue()) return
      setWelcomeDue(false)
      navigate('FirstLaunchScreen')
    })
  }, [isAuthorized, rawUrl, isFocused, isWelcomeDue, setWelcomeDue, navigate])
}
