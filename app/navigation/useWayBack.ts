import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

/** The arrow, the buttons of Android and of the browser, and a swipe. */
const waysBack = ['GO_BACK', 'POP']

/** For a screen that was opened from another tab: once it has closed, the way back leads on from there. */
export function useWayBack(leadOn: (below?: string) => void) {
  const navigation = useNavigation()
  const leave = useEffectEvent(leadOn)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (!waysBack.includes(action.type)) return
        const { routes, index } = navigation.getState() ?? { routes: [], index: 0 }
        const below = routes[index - 1]?.name
        // First the screen goes.
        queueMicrotask(() => leave(below))
      }),
    [navigation],
  )
}
