import { fromBrowserStore } from './textStore'

export const plainStore = fromBrowserStore(() => window.localStorage)
