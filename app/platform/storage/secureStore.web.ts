import { fromBrowserStore } from './textStore'

/** Browsers encrypt nothing at rest, so secrets last only as long as the tab (`sessionStorage`). */
export const secureStore = fromBrowserStore(() => window.sessionStorage)
