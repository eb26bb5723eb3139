import type { ShownScreens } from './shownScreens'

/** Only a browser's page has keys of its own. The result ends the connection. */
export const connectPageKeys = (_screens: ShownScreens) => () => {}
