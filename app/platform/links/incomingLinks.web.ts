import { notePageStart } from './pageStart'

export { isReload, onSimulatedLink as onLink } from './pageStart'

/**
 * Every page has an address, but only one whose first segment the app knows is a link; any other
 * would be held for the whole run and keep the surveys away.
 */
export async function getInitialLink(knownSegments: readonly string[]): Promise<string | null> {
  notePageStart()
  const { pathname, href } = window.location
  return knownSegments.includes(pathname.split('/')[1].toLowerCase()) ? href : null
}
