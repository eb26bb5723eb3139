import type { ShownScreens } from './shownScreens'

/** Only a browser has a history and an address. The result ends the connection. */
export const connectPageHistory = (_screens: ShownScreens) => () => {}
