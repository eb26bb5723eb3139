import { StackActions } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Dispatch } from 'app/navigation/navigationService'
import {
  PhoneVerificationTriggerVariant,
  setPhoneVerificationTriggerVariant,
} from 'app/session/userSlice'
import { PhoneCodeForm } from './PhoneCodeForm'
import { usePhoneCodeScreen } from './usePhoneCodeScreen'

/** `merge` keeps the parameters of the form below, which say from where it was opened. */
const returnToAccount = () => Dispatch(StackActions.popTo('AccountEditScreen', {}, { merge: true }))

/** Asks for the code that was sent to the phone, and then goes back to the account's form. */
export function AccountEditVerifyPhone() {
  const dispatch = useDispatch()
  const phone = usePhoneCodeScreen(returnToAccount)
  useEffect(() => {
    dispatch(setPhoneVerificationTriggerVariant(PhoneVerificationTriggerVariant.Profile))
  }, [dispatch])
  return (
    <PhoneCodeForm
      phone={phone}
      texts="screens.account_edit.verify_phone"
      verifyLabel={localized('screens.account_edit.buttons.verify')}
      ids={testIDs.screens.accountEdit.verifyPhone}
    />
  )
}
