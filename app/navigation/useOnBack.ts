import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

/** Dispatched by the header's arrow, by the back buttons of Android and of the browser, and by a swipe. */
const backActions = ['GO_BACK', 'POP']

/**
 * Runs a callback after Back has closed the screen, with the name of the screen below. For a screen that was opened
 * from another tab: the callback returns there.
 */
export function useOnBack(onBack: (below?: string) => void) {
  const navigation = useNavigation()
  const leave = useEffectEvent(onBack)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (!backActions.includes(action.type)) return
        const { routes, index } = navigation.getState() ?? { routes: [], index: 0 }
        const below = routes[index - 1]?.name
        // After the screen has closed.
        queueMicrotask(() => leave(below))
      }),
    [navigation],
  )
}
