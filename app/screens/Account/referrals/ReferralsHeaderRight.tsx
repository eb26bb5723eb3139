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

/** Nothing leads back to the booking that has just been made, neither does the Back of a phone or a browser. */
export function ReferralsHeaderRight() {
  const isFocused = useIsFocused()
  useEffect(() => (isFocused ? handleBackButton(openInbox) : undefined), [isFocused])
  return <SkipButton onPress={openInbox} />
}
