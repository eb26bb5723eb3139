import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useTapSource } from 'app/analytics/useTapSource'
import { useUnchangingHandler } from 'app/basics/useUnchangingHandler'

/** Names the way back from this screen to the next one, however it is taken. */
export function useBackSource(source: string) {
  const navigation = useNavigation()
  const setTapSource = useTapSource()
  const nameWay = useUnchangingHandler(() => setTapSource(source))
  useEffect(() => navigation.addListener('beforeRemove', nameWay), [navigation, nameWay])
}
