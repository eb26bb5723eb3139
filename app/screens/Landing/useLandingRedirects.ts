import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { setShouldPhoneVerificationShow } from 'app/screens/Account/userSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { LandingScreenSubject$, useAppGateway } from 'app/store/appGateway'
import { selectTosText } from 'app/store/profileSelectors'
import { useAppSelector } from 'app/store/useAppSelector'
import { selectShouldPhoneVerificationShow } from 'app/store/userSelectors'

/** Leads from the home screen to what the guest is asked first. */
export function useLandingRedirects() {
  const dispatch = useDispatch()

  const tosText = useAppSelector(selectTosText)
  useEffect(() => {
    if (tosText) Navigate('TosScreen')
  }, [tosText])

  const shouldConfirmPhone = useAppSelector(selectShouldPhoneVerificationShow)
  useEffect(() => {
    if (!shouldConfirmPhone) return
    Navigate('ConfirmPhoneScreen')
    dispatch(setShouldPhoneVerificationShow(false))
  }, [shouldConfirmPhone, dispatch])

  // A followed link leaves its mark, so that it too keeps the first launch away.
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const { rawUrl } = useAppGateway()
  useEffect(
    () =>
      LandingScreenSubject$.subscribe(() => {
        if (!isAuthorized && !rawUrl) Navigate('FirstLaunchScreen')
      }),
    [isAuthorized, rawUrl],
  )
}
