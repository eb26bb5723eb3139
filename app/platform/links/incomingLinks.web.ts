import { notePageStart } from './pageStart'

export { isReload, onSimulatedLink as onLink } from './pageStart'

/**
 * Every page has a URL, but it counts as a deep link only if the app knows its first segment. Any other would
 * stay pending for the whole session and block the surveys.
 */
export async function getInitialLink(knownSegments: readonly string[]): Promise<string | null> {
  notePageStart()
  const { pathname, href } = window.location
  return knownSegments.includes(pathname.split('/')[1].toLowerCase()) ? href : null
}
