import { createElement, useEffect, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { HideAppLoaderSubject$ } from 'app/components/blockers/HideAppLoaderSubject'
import { Spinner } from 'app/components/buttons/Spinner'
import type * as laterScreens from './deferredScreens'

/** Where most guests go from the home screen; they are fetched and read soon after it is shown. */
const expected = ['SearchScreen', 'ListingScreen']
/** The first screen has that long for itself. */
const EXPECT_AFTER = 1000

const LoadingScreen = () => (
  <View style={styles.loading}>
    <Spinner />
  </View>
)

/** A route's screen, which is fetched with all others when the first of them is drawn. */
export function lazyScreen(name: keyof typeof laterScreens) {
  let screen: ComponentType | undefined
  let loading: Promise<ComponentType> | undefined

  async function fetchScreen() {
    try {
      const screens: object = await import('./deferredScreens')
      screen = (screens as Record<string, ComponentType>)[name]
      return screen
    } catch (error) {
      // Whoever opens the screen next tries again.
      loading = undefined
      throw error
    }
  }
  const fetchOnce = () => (loading ??= fetchScreen())

  function LazyScreen(props: object) {
    const [fetched, setFetched] = useState(() => screen)
    const [failure, setFailure] = useState<unknown>()
    // After a `Suspense` React would first draw all that the covered screen still has to draw.
    useEffect(() => {
      if (!fetched) fetchOnce().then((found) => setFetched(() => found), setFailure)
    }, [fetched])
    // One try for each drawing: the boundary around the screen offers another one.
    if (failure) throw failure
    return fetched ? createElement(fetched, props) : <LoadingScreen />
  }

  if (expected.includes(name)) {
    // Whoever opens the screen is told of a failure.
    const fetchAhead = () => void fetchOnce().catch(() => {})
    HideAppLoaderSubject$.subscribe(() => void setTimeout(fetchAhead, EXPECT_AFTER))
  }
  return () => LazyScreen
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
