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

type Name = keyof typeof deferredScreens

/** The components that have been fetched. */
const components: Partial<Record<Name, ComponentType>> = {}

async function fetchScreen(name: Name) {
  const screens: object = await import('./deferredScreens')
  return (components[name] = (screens as Record<Name, ComponentType>)[name])
}

/** The component of a screen or a sheet, or a promise while it is fetched, together with all others. */
export const loadScreen = (name: Name) => components[name] ?? fetchScreen(name)

/** Code splitting: a route's screen, which is fetched when the first of them renders. */
export function lazyScreen(name: Name) {
  function LazyScreen(props: object) {
    const [fetched, setFetched] = useState(() => components[name])
    const [failure, setFailure] = useState<unknown>()
    // Not a `Suspense`: after one, React would first finish all pending renders of the covered screen.
    useEffect(() => {
      if (!fetched) fetchScreen(name).then((found) => setFetched(() => found), setFailure)
    }, [fetched])
    // One attempt per mount: the error boundary around the screen offers a retry.
    if (failure) throw failure
    return fetched ? createElement(fetched, props) : <LoadingScreen />
  }

  if (prefetched.includes(name)) {
    // A failure is shown only when the user opens the screen.
    const prefetch = () => void fetchScreen(name).catch(() => {})
    HideAppLoaderSubject$.subscribe(() => void setTimeout(prefetch, PREFETCH_AFTER))
  }
  return () => LazyScreen
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
