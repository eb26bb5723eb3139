import { useDispatch } from 'react-redux'
import { authStepperReferralIdSelector } from 'app/screens/Auth/authSelectors'
import { changeReferralId, clearAuthStepperFields } from 'app/screens/Auth/authStepperSlice'
import { clearProfileReferrals } from 'app/screens/Auth/referralsSlice'
import { allowShowReferrals } from 'app/services/places/countryRules'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectUserCountry } from 'app/session/userSelectors'
import { useSignUpDetails } from './useSignUpDetails'

/** Ends the sign-up. A user who has followed a referral sees the reward first. */
export function useCompleteSignUp() {
  const dispatch = useDispatch()
  const { finishSignUpFlow, replaceStep } = useSignUpDetails()
  const referralId = useAppSelector(authStepperReferralIdSelector)
  const country = useAppSelector(selectUserCountry)
  return () => {
    if (referralId && allowShowReferrals(country)) replaceStep('ReferralCompleteScreen')
    else finishSignUpFlow()
    dispatch(changeReferralId(undefined))
    dispatch(clearProfileReferrals())
    dispatch(clearAuthStepperFields())
  }
}
