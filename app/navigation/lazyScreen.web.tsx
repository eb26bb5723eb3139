import { createElement, useEffect, useState, useSyncExternalStore, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { createSubject } from 'app/basics/createSubject'
import { HideAppLoaderSubject$ } from 'app/components/blockers/HideAppLoaderSubject'
import { Spinner } from 'app/components/buttons/Spinner'
import type * as deferredScreens from './deferredScreens'

/**
 * Most guests open these from the home screen, so their script runs soon after that is shown. It is downloaded earlier:
 * see scripts/bundles/quickenStart.js.
 */
const prefetched = ['SearchScreen', 'ListingScreen']
/** In milliseconds after the app's loader is removed. Until then, the first screen has the device to itself. */
const PREFETCH_AFTER = 1000

const LoadingScreen = () => (
  <View style={styles.loading}>
    <Spinner />
  </View>
)

type Screens = typeof deferredScreens
type Name = keyof Screens

/** All screens, once they have been fetched. */
let screens: Record<Name, ComponentType> | undefined
const ScreensFetched$ = createSubject<void>()

/** The components whose modules have been evaluated. */
const components: Partial<Record<Name, ComponentType>> = {}

async function fetchScreen(name: Name) {
  screens = (await import('./deferredScreens')) as object as Record<Name, ComponentType>
  ScreensFetched$.next()
  return (components[name] = screens[name])
}

/**
 * The component of a screen or a sheet, or a promise while it is fetched. It is rejected if that fails, or takes more
 * than 15 seconds (scriptLoader.web.ts). Another call then asks the server again.
 */
export const loadScreen = (name: Name) => components[name] ?? fetchScreen(name)

/** Code splitting: a route's screen, which is fetched together with all others when the first of them renders. */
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
    // A link may open one of the fetched screens first, so it has to be there when the loader is removed.
    if (window.location.pathname !== '/') prefetch()
    else HideAppLoaderSubject$.subscribe(() => void setTimeout(prefetch, PREFETCH_AFTER))
  }
  return () => LazyScreen
}

/** A button in the header of such a screen, which also fetches the button. A way back must not wait for that. */
export function lazyButton<ButtonName extends Name>(name: ButtonName) {
  function LazyButton(props: object) {
    const fetched = useSyncExternalStore(ScreensFetched$.subscribe, () => screens)
    return fetched && createElement(fetched[name], props)
  }
  return () => LazyButton as Screens[ButtonName]
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
