import { createElement, useEffect, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { HideAppLoaderSubject$ } from 'app/components/blockers/HideAppLoaderSubject'
import { Spinner } from 'app/components/buttons/Spinner'
import type * as deferredScreens from './deferredScreens'

/** Most guests open these from the home screen, so they are prefetched soon after it is shown. */
const prefetched = ['SearchScreen', 'ListingScreen']
/** In milliseconds after the app's loader is removed. Until then, the first screen has the device to itself. */
const PREFETCH_AFTER = 1000

const LoadingScreen = () => (
  <View style={styles.loading}>
    <Spinner />
  </View>
)

/** Code splitting: a route's screen, which is fetched together with all others when the first of them renders. */
export function lazyScreen(name: keyof typeof deferredScreens) {
  let screen: ComponentType | undefined
  let loading: Promise<ComponentType> | undefined

  async function fetchScreen() {
    try {
      const screens: object = await import('./deferredScreens')
      screen = (screens as Record<string, ComponentType>)[name]
      return screen
    } catch (error) {
      // The next time the screen opens, it is fetched again.
      loading = undefined
      throw error
    }
  }
  const fetchOnce = () => (loading ??= fetchScreen())

  function LazyScreen(props: object) {
    const [fetched, setFetched] = useState(() => screen)
    const [failure, setFailure] = useState<unknown>()
    // Not a `Suspense`: after one, React would first finish all pending renders of the covered screen.
    useEffect(() => {
      if (!fetched) fetchOnce().then((found) => setFetched(() => found), setFailure)
    }, [fetched])
    // One attempt per mount: the error boundary around the screen offers a retry.
    if (failure) throw failure
    return fetched ? createElement(fetched, props) : <LoadingScreen />
  }

  if (prefetched.includes(name)) {
    // A failure is shown only when the user opens the screen.
    const prefetch = () => void fetchOnce().catch(() => {})
    HideAppLoaderSubject$.subscribe(() => void setTimeout(prefetch, PREFETCH_AFTER))
  }
  return () => LazyScreen
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
