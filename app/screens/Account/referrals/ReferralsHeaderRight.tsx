import { CommonActions, useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Dispatch } from 'app/navigation/navigationService'
import { handleBackButton } from 'app/platform/views/backButton'
import { SkipButton } from 'app/screens/Auth/SkipButton'

const openInbox = () =>
  Dispatch(
    CommonActions.reset({
      routes: [{ name: 'TabStack', state: { routes: [{ name: 'Inbox' }] } }],
    }),
  )

/** Skip opens the inbox, and so does the Back button of a phone or a browser: there is no way back to the booking. */
export function ReferralsHeaderRight() {
  const isFocused = useIsFocused()
  useEffect(() => (isFocused ? handleBackButton(openInbox) : undefined), [isFocused])
  return <SkipButton onPress={openInbox} />
}
