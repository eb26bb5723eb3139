import type { ShownScreens } from './shownScreens'

/** Only pages in a browser need keyboard shortcuts. Returns the function that disconnects. */
export const connectPageKeys = (_screens: ShownScreens) => () => {}
