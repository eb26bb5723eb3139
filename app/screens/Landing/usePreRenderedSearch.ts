import {
  useFocusEffect,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useAppGateway } from 'app/session/appGateway'

/** So long the guest has to rest on the home screen. */
const PREPARE_AFTER = 500

/**
 * Has the results drawn while the guest looks at the home screen, so that they open at once. The
 * home screen calls the returned function while it moves, because the drawing would hold it up.
 */
export function usePreRenderedSearch() {
  const { preload } = useNavigation<NavigationProp<ParamListBase>>()
  const { isStarting } = useAppGateway()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const prepareSoon = useCallback(() => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      timer.current = undefined
      preload('SearchScreen')
    }, PREPARE_AFTER)
  }, [preload])

  useFocusEffect(
    useCallback(() => {
      if (isStarting) return
      prepareSoon()
      return () => {
        clearTimeout(timer.current)
        // The home screen may go on moving below the one that covers it.
        timer.current = undefined
      }
    }, [isStarting, prepareSoon]),
  )

  return () => {
    if (timer.current) prepareSoon()
  }
}
