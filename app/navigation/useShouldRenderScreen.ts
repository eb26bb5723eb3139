import { useIsFocused } from '@react-navigation/native'
import { useEffect, useReducer, useState } from 'react'
import { useAppGateway } from 'app/session/appGateway'

/** What a start leads to first, as the welcome of a new guest, is drawn before the screen that it covers. */
export function useShouldRenderScreen() {
  const { isStarting } = useAppGateway()
  const isFocused = useIsFocused()
  const [isDue, setIsDue] = useState(!isStarting)
  // By then the redirects of the first drawing have been followed. As deferred work the screen would be drawn
  // anew with each change of the store.
  const [isLater, goOn] = useReducer(() => true, false)
  useEffect(goOn, [goOn])
  if (!isDue && (!isStarting || (isLater && isFocused))) setIsDue(true)
  return isDue
}
