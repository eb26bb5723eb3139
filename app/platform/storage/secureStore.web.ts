import { fromBrowserStore } from './textStore'

/** A browser encrypts nothing at rest, so secrets last only as long as the page's own tab. */
export const secureStore = fromBrowserStore(() => window.sessionStorage)
