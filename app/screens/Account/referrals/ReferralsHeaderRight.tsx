import { CommonActions } from '@react-navigation/native'
import { Dispatch } from 'app/navigation/navigationService'
import { SkipButton } from 'app/screens/Auth/SkipButton'

/** Nothing leads back to the booking that has just been made. */
const inbox = CommonActions.reset({
  routes: [{ name: 'TabStack', state: { routes: [{ name: 'Inbox' }] } }],
})

export const ReferralsHeaderRight = () => <SkipButton onPress={() => Dispatch(inbox)} />
