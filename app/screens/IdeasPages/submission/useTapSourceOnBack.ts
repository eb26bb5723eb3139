import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useTapSource } from 'app/analytics/useTapSource'
import { useStableCallback } from 'app/basics/useStableCallback'

/** Sets the tap source when the guest goes back from this screen, by whichever button or gesture. */
export function useTapSourceOnBack(source: string) {
  const navigation = useNavigation()
  const setTapSource = useTapSource()
  const reportSource = useStableCallback(() => setTapSource(source))
  useEffect(() => navigation.addListener('beforeRemove', reportSource), [navigation, reportSource])
}
