import { createElement, Suspense, use, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { HideAppLoaderSubject$ } from 'app/components/blockers/HideAppLoaderSubject'
import { Spinner } from 'app/components/buttons/Spinner'
import type * as laterScreens from './laterScreens'

type Name = keyof typeof laterScreens
type Screens = Record<Name, ComponentType>

let screens: Screens | undefined
let loading: Promise<void> | undefined

async function fetchScreens() {
  try {
    screens = (await import('./laterScreens')) as object as Screens
  } catch (error) {
    // Whoever opens a screen next tries again.
    loading = undefined
    throw error
  }
}
const fetchOnce = () => (loading ??= fetchScreens())

/** The first screen has that long for itself. */
const FETCH_AFTER = 1000

async function fetchAhead() {
  // Whoever opens a screen is told of a failure.
  await fetchOnce().catch(() => {})
  // Where most guests go from the home screen: reading their code takes as long as drawing them.
  void (screens?.SearchScreen && screens.ListingScreen)
}
HideAppLoaderSubject$.subscribe(() => void setTimeout(fetchAhead, FETCH_AFTER))

const LoadingScreen = () => (
  <View style={styles.loading}>
    <Spinner />
  </View>
)

function FetchedScreen({ name, fetched, ...props }: { name: Name; fetched: Promise<void> }) {
  if (!screens) use(fetched)
  return screens && createElement(screens[name], props)
}

/** A route's screen. All of them are fetched when the first one is opened, or soon after the start. */
export function lazyScreen(name: Name) {
  function LazyScreen(props: object) {
    // One try for each drawing: the boundary around the screen offers another one.
    const [fetched] = useState(fetchOnce)
    return (
      <Suspense fallback={<LoadingScreen />}>
        <FetchedScreen {...props} name={name} fetched={fetched} />
      </Suspense>
    )
  }
  return () => LazyScreen
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
