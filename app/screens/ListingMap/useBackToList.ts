import { useIsFocused } from '@react-navigation/native'
import { useEffectEvent, useLayoutEffect } from 'react'
import { handleBackButton } from 'app/platform/views/backButton'

/** While a map covers the list, Back returns to the list instead of leaving the screen. */
export function useBackToList(isMapShown: boolean, showList: () => void) {
  const isMapInFront = useIsFocused() && isMapShown
  const closeMap = useEffectEvent(showList)
  // A layout effect, to run before the effect of the card on the map: the handler added last is called first.
  useLayoutEffect(
    () => (isMapInFront ? handleBackButton(() => closeMap()) : undefined),
    [isMapInFront],
  )
}
