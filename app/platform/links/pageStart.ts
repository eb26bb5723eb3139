/** The index of a history entry among those of the app. It survives a reload. */
export const readEntryIndex = (state: unknown) => (state as { place?: number } | null)?.place

let startIndex = 0
let wasReloaded = false

/** Saves the history's index before anything listens to Back. */
export function notePageStart() {
  wasReloaded = readEntryIndex(window.history.state) !== undefined
  startIndex = readEntryIndex(window.history.state) ?? 0
}

/** Whether the app started from a history entry of its own, as after a reload, and not from a link. */
export const isReload = () => wasReloaded

/** How often Back was pressed while the app started. Resets the count. */
export function takeMissedBacks() {
  const missed = startIndex - (readEntryIndex(window.history.state) ?? 0)
  startIndex = 0
  return missed
}

const linkEvent = 'corvantia-link'

/**
 * Simulates a deep link, which can't reach a running page otherwise: an event on the window has the link as
 * its detail.
 */
export const simulateLink = (link: string) =>
  window.dispatchEvent(new CustomEvent(linkEvent, { detail: link }))

export function onSimulatedLink(listener: (link: string) => void) {
  const handler = (event: Event) => listener(String((event as CustomEvent).detail))
  window.addEventListener(linkEvent, handler)
  return () => window.removeEventListener(linkEvent, handler)
}
