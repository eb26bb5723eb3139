import { StackActions } from '@react-navigation/native'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Dispatch } from 'app/navigation/navigationService'
import { PhoneCodeForm } from './PhoneCodeForm'
import { usePhoneCodeScreen } from './usePhoneCodeScreen'

const texts = 'screens.landing.bottom_sheet.verify_phone_input'

/** Asks for the code that was sent to the host's phone, and then goes back to the tabs. */
export const VerifyPhoneScreen = () => (
  <PhoneCodeForm
    phone={usePhoneCodeScreen(() => Dispatch(StackActions.popToTop()))}
    texts={texts}
    verifyLabel={localized(`${texts}.verify`)}
    ids={testIDs.screens.phoneVerification.verifyPhone}
    isCentred
  />
)
