import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue, useState } from 'react'
import { useAppGateway } from 'app/session/appGateway'

/** What a start leads to first, as the welcome of a new guest, is drawn before the screen that it covers. */
export function useIsScreenDue() {
  const { isStarting } = useAppGateway()
  const isFocused = useIsFocused()
  const [isDue, setIsDue] = useState(!isStarting)
  // By then the redirects of the first drawing have been followed.
  const isLater = useDeferredValue(true, false)
  if (!isDue && (!isStarting || (isLater && isFocused))) setIsDue(true)
  return isDue
}
