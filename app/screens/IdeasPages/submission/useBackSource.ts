import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useTapSource } from 'app/analytics/useTapSource'
import { useStableCallback } from 'app/basics/useStableCallback'

/** Names the way back from this screen to the next one, however it is taken. */
export function useBackSource(source: string) {
  const navigation = useNavigation()
  const setTapSource = useTapSource()
  const nameWay = useStableCallback(() => setTapSource(source))
  useEffect(() => navigation.addListener('beforeRemove', nameWay), [navigation, nameWay])
}
