import type { ShownScreens } from './shownScreens'

/** Only browsers have a history and a URL. Returns the function that disconnects. */
export const connectPageHistory = (_screens: ShownScreens) => () => {}
