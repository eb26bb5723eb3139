import { useIsFocused } from '@react-navigation/native'
import { useEffect, useReducer, useState } from 'react'
import { useAppGateway } from 'app/session/appGateway'

/**
 * Deferred rendering: during start-up, a screen that is covered at once waits for the one above it, such as the
 * welcome of a new guest.
 */
export function useShouldRenderScreen() {
  const { isStarting } = useAppGateway()
  const isFocused = useIsFocused()
  const [shouldRender, setShouldRender] = useState(!isStarting)
  // Once mounted, the redirects of the first render have been followed. Not `useDeferredValue`: with that, each
  // change of the store would start the render again.
  const [hasMounted, markMounted] = useReducer(() => true, false)
  useEffect(markMounted, [markMounted])
  if (!shouldRender && (!isStarting || (hasMounted && isFocused))) setShouldRender(true)
  return shouldRender
}
