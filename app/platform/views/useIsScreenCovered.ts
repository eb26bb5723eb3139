import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/** Whether another screen has opened over the current one. False outside of a screen. */
export function useIsScreenCovered() {
  const navigation = useContext(NavigationContext)
  const [isCovered, setIsCovered] = useState(false)
  useEffect(() => {
    if (!navigation) return
    const stops = [
      navigation.addListener('focus', () => setIsCovered(false)),
      navigation.addListener('blur', () => setIsCovered(true)),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation])
  return isCovered
}
