import { createElement, Suspense, use, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { HideAppLoaderSubject$ } from 'app/components/blockers/HideAppLoaderSubject'
import { Spinner } from 'app/components/buttons/Spinner'

type Screen = ComponentType<object>

/** Where most guests go from the home screen; their files are fetched soon after it is shown. */
const expected = ['SearchScreen', 'ListingScreen']
/** The first screen has that long for itself. */
const EXPECT_AFTER = 1000

const LoadingScreen = () => (
  <View style={styles.loading}>
    <Spinner />
  </View>
)

/**
 * In a browser: a screen whose file is fetched when it is first drawn. babel.config.js puts it into
 * the route tables.
 */
export function lazyScreen(load: () => Promise<Record<string, Screen>>, name: string) {
  let screen: Screen | undefined
  let loading: Promise<void> | undefined

  async function fetchScreen() {
    try {
      screen = (await load())[name]
    } catch (error) {
      // Whoever opens the screen next tries again.
      loading = undefined
      throw error
    }
  }
  const fetchOnce = () => (loading ??= fetchScreen())

  function FetchedScreen({ fetched, ...props }: { fetched: Promise<void> }) {
    if (!screen) use(fetched)
    return screen && createElement(screen, props)
  }

  function LazyScreen(props: object) {
    // One try for each drawing: the boundary around the screen offers another one.
    const [fetched] = useState(fetchOnce)
    return (
      <Suspense fallback={<LoadingScreen />}>
        <FetchedScreen {...props} fetched={fetched} />
      </Suspense>
    )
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
