import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useTapSource } from 'app/analytics/useTapSource'
import { useStableCallback } from 'app/basics/useStableCallback'

/** Reports the way back from this screen as the tap source, whichever button or gesture is used. */
export function useBackSource(source: string) {
  const navigation = useNavigation()
  const setTapSource = useTapSource()
  const reportSource = useStableCallback(() => setTapSource(source))
  useEffect(() => navigation.addListener('beforeRemove', reportSource), [navigation, reportSource])
}
