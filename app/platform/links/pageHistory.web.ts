import { closeTopStep, countBackSteps, onBackSteps } from 'app/platform/views/backSteps'
import { simulateLink, readEntryIndex, takeMissedBacks } from './pageStart'
import type { ShownScreens } from './shownScreens'

/** `history.go` fires no event if the browser has fewer entries than were counted. */
const TRAVEL_TIMEOUT = 3000

/** If no screen has opened by then, the link leads nowhere. */
const OPENING_TIMEOUT = 3000

/**
 * Syncs the page's history with the app: one entry for everything that Back can close. So the browser's
 * button works as Android's does, and leaves the page from the first screen only. Adding entries only when
 * Back is pressed would not work: browsers skip entries without a user interaction.
 */
export function connectPageHistory(screens: ShownScreens) {
  const { history, location } = window
  let place = readEntryIndex(history.state) ?? 0
  let travelTimer: ReturnType<typeof setTimeout> | undefined
  let destination = place
  let syncTimer: ReturnType<typeof setTimeout> | undefined

  const count = () => screens.countBackSteps() + countBackSteps()
  const shownAddress = () => location.pathname + location.search

  function go(steps: number) {
    destination = place + steps
    travelTimer = setTimeout(() => {
      place = destination
      finishTravel()
    }, TRAVEL_TIMEOUT)
    history.go(steps)
  }

  function finishTravel() {
    clearTimeout(travelTimer)
    travelTimer = undefined
    syncHistory()
  }

  /** Adds entries or goes back until the history matches the app, and updates the URL. */
  function syncHistory() {
    if (travelTimer !== undefined) return
    const target = count()
    if (target < place) {
      go(target - place)
      return
    }
    const url = screens.getUrl()
    if (target === place && url !== shownAddress()) history.replaceState({ place }, '', url)
    while (place < target) history.pushState({ place: ++place }, '', url)
  }

  // Debounced: closing one screen and opening the next is a single change.
  function scheduleSync() {
    clearTimeout(syncTimer)
    syncTimer = setTimeout(syncHistory)
  }

  function goBack(times: number) {
    for (let step = 0; step < times; step++) {
      if (!closeTopStep()) screens.goBack()
    }
  }

  function handlePopState({ state }: PopStateEvent) {
    const previous = place
    place = readEntryIndex(state) ?? previous
    // A link to a fragment, such as #top, has added an entry of its own.
    if (readEntryIndex(state) === undefined) history.replaceState({ place }, '')
    if (travelTimer !== undefined) {
      // The browser merges a press of Back with the pending `history.go`.
      goBack(destination - place)
      finishTravel()
      return
    }
    // Forward reopens a screen by its URL.
    if (place > previous && shownAddress() !== screens.getUrl()) {
      simulateLink(location.href)
      clearTimeout(syncTimer)
      syncTimer = setTimeout(syncHistory, OPENING_TIMEOUT)
      return
    }
    goBack(previous - place)
    // Restores the entry of what can't be closed, and undoes a press of Forward that leads nowhere.
    const target = count()
    if (target === previous && place !== previous) go(previous - place)
    else scheduleSync()
  }

  goBack(takeMissedBacks())
  history.replaceState({ place }, '')
  window.addEventListener('popstate', handlePopState)
  const stops = [screens.onChange(scheduleSync), onBackSteps(scheduleSync)]
  scheduleSync()
  return () => {
    window.removeEventListener('popstate', handlePopState)
    for (const stop of stops) stop()
    clearTimeout(travelTimer)
    clearTimeout(syncTimer)
  }
}
