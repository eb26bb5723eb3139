import { closeTopStep, countBackSteps, onBackSteps } from 'app/platform/views/backSteps'
import { simulateLink, readPlace, takeMissedBacks } from './pageStart'
import type { ShownScreens } from './shownScreens'

/** A browser that has fewer entries than were counted never answers. */
const MAX_TRAVEL = 3000

/** A link whose screen has not opened by then leads nowhere. */
const MAX_OPENING = 3000

/**
 * Keeps one entry in the page's history for everything that Back can close, so that the browser's
 * button does what Android's does and leaves the page from the first screen only. Entries that were
 * added at a press of Back would not do: browsers skip those that nobody has touched.
 */
export function connectPageHistory(screens: ShownScreens) {
  const { history, location } = window
  let place = readPlace(history.state) ?? 0
  let travel: ReturnType<typeof setTimeout> | undefined
  let destination = place
  let update: ReturnType<typeof setTimeout> | undefined

  const count = () => screens.countBackSteps() + countBackSteps()
  const shownAddress = () => location.pathname + location.search

  function go(steps: number) {
    destination = place + steps
    travel = setTimeout(() => {
      place = destination
      arrive()
    }, MAX_TRAVEL)
    history.go(steps)
  }

  function arrive() {
    clearTimeout(travel)
    travel = undefined
    follow()
  }

  /** Brings the history to where the app is. */
  function follow() {
    if (travel !== undefined) return
    const target = count()
    if (target < place) {
      go(target - place)
      return
    }
    const address = screens.getAddress()
    if (target === place && address !== shownAddress()) history.replaceState({ place }, '', address)
    while (place < target) history.pushState({ place: ++place }, '', address)
  }

  // Closing one thing and opening the next is a single change.
  function followSoon() {
    clearTimeout(update)
    update = setTimeout(follow)
  }

  function goBack(times: number) {
    for (let step = 0; step < times; step++) {
      if (!closeTopStep()) screens.goBack()
    }
  }

  function hear({ state }: PopStateEvent) {
    const previous = place
    place = readPlace(state) ?? previous
    // A place within the page, such as #top, has made an entry of its own.
    if (readPlace(state) === undefined) history.replaceState({ place }, '')
    if (travel !== undefined) {
      // The browser joins a press of Back with the steps that are under way.
      goBack(destination - place)
      arrive()
      return
    }
    // Forward opens again what has a link.
    if (place > previous && shownAddress() !== screens.getAddress()) {
      simulateLink(location.href)
      clearTimeout(update)
      update = setTimeout(follow, MAX_OPENING)
      return
    }
    goBack(previous - place)
    // What can't be closed gets its entry back; so does a press of Forward that leads nowhere.
    const target = count()
    if (target === previous && place !== previous) go(previous - place)
    else followSoon()
  }

  goBack(takeMissedBacks())
  history.replaceState({ place }, '')
  window.addEventListener('popstate', hear)
  const stops = [screens.onChange(followSoon), onBackSteps(followSoon)]
  followSoon()
  return () => {
    window.removeEventListener('popstate', hear)
    for (const stop of stops) stop()
    clearTimeout(travel)
    clearTimeout(update)
  }
}
