import type { Breadcrumb, CrashUser } from './crashReport'

type AnalyticsCall = {
  type: 'track' | 'screen' | 'identify'
  name: string
  properties?: Record<string, unknown>
}

/** What the app has reported in a browser, where no outside service receives it: the last 500 of each kind. */
export const reports = {
  analytics: [] as AnalyticsCall[],
  breadcrumbs: [] as Breadcrumb[],
  errors: [] as unknown[],
  tags: {} as Record<string, string>,
  crashUser: null as CrashUser | null,
}

export function addReport<T>(list: T[], entry: T) {
  list.push(entry)
  if (list.length > 500) list.shift()
}

/** @internal */
export function clearReports() {
  reports.analytics.length = 0
  reports.breadcrumbs.length = 0
  reports.errors.length = 0
  reports.tags = {}
  reports.crashUser = null
}
