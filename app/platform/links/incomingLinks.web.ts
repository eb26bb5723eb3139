/**
 * Every page has an address, but only one whose first segment the app knows is a link; any other
 * would be held for the whole run and keep the surveys away.
 */
export async function getInitialLink(knownSegments: readonly string[]): Promise<string | null> {
  const { pathname, href } = window.location
  return knownSegments.includes(pathname.split('/')[1].toLowerCase()) ? href : null
}

/** No link ever reaches a running page by itself; this event on the window, with the link as its detail, plays one. */
const linkEvent = 'corvantia-link'

export function onLink(listener: (link: string) => void) {
  const hear = (event: Event) => listener(String((event as CustomEvent).detail))
  window.addEventListener(linkEvent, hear)
  return () => window.removeEventListener(linkEvent, hear)
}
