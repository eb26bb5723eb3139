import { createElement, Suspense, use, type ComponentType } from 'react'
import { HideAppLoaderSubject$ } from 'app/components/blockers/hideAppLoaderSubject'
import { Spinner } from 'app/components/buttons/Spinner'

type Screen = ComponentType<object>

/** Where most guests go from the home screen; their files are fetched as soon as it is shown. */
const expected = ['SearchScreen', 'ListingScreen']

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
      // The next drawing tries again.
      loading = undefined
      throw error
    }
  }
  const fetchOnce = () => (loading ??= fetchScreen())

  function FetchedScreen(props: object) {
    if (!screen) use(fetchOnce())
    return screen && createElement(screen, props)
  }

  function LazyScreen(props: object) {
    return (
      <Suspense fallback={<Spinner />}>
        <FetchedScreen {...props} />
      </Suspense>
    )
  }

  if (expected.includes(name)) {
    // Whoever opens the screen is told of a failure.
    HideAppLoaderSubject$.subscribe(() => void fetchOnce().catch(() => {}))
  }
  return () => LazyScreen
}
