/** How many entries of the app lie below this one in a page's history. It survives a reload. */
export const readPlace = (state: unknown) => (state as { place?: number } | null)?.place

let startPlace = 0
let wasReloaded = false

/** Remembers where the history stood before anybody heard a press of Back. */
export function notePageStart() {
  wasReloaded = readPlace(window.history.state) !== undefined
  startPlace = readPlace(window.history.state) ?? 0
}

/** Whether the app began with the address of an open screen, and not with a link that somebody followed. */
export const isReload = () => wasReloaded

/** How often Back was pressed while the app started. Tells it once. */
export function takeMissedBacks() {
  const missed = startPlace - (readPlace(window.history.state) ?? 0)
  startPlace = 0
  return missed
}

const linkEvent = 'corvantia-link'

/** No link reaches a running page by itself; this event on the window, with the link as its detail, plays one. */
export const simulateLink = (link: string) =>
  window.dispatchEvent(new CustomEvent(linkEvent, { detail: link }))

export function onSimulatedLink(listener: (link: string) => void) {
  const hear = (event: Event) => listener(String((event as CustomEvent).detail))
  window.addEventListener(linkEvent, hear)
  return () => window.removeEventListener(linkEvent, hear)
}
