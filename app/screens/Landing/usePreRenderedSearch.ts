import {
  useFocusEffect,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useAppGateway } from 'app/session/appGateway'

/** How long the home screen must be idle, in milliseconds. */
const PRE_RENDER_DELAY = 500

/**
 * Pre-renders the search results while the guest looks at the home screen, so that they open at once. The home screen
 * calls the returned function on scroll, which debounces the pre-rendering: it would block the scrolling.
 */
export function usePreRenderedSearch() {
  const { preload } = useNavigation<NavigationProp<ParamListBase>>()
  const { isStarting } = useAppGateway()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const schedulePreRender = useCallback(() => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      timer.current = undefined
      preload('SearchScreen')
    }, PRE_RENDER_DELAY)
  }, [preload])

  useFocusEffect(
    useCallback(() => {
      if (isStarting) return
      schedulePreRender()
      return () => {
        clearTimeout(timer.current)
        // The home screen may keep scrolling below the screen that covers it. That must not start the timer again.
        timer.current = undefined
      }
    }, [isStarting, schedulePreRender]),
  )

  return () => {
    if (timer.current) schedulePreRender()
  }
}
