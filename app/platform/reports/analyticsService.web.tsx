/*
 * Keeps analytics calls in the `reports.analytics` list instead of sending them, so the write key
 * is ignored. The anonymous id is kept apart from them, by `browserId`.
 */
import type { ReactNode } from 'react'
import { browserId, forgetBrowserId } from 'app/platform/storage/browserId'
import type { AnalyticsClient } from './analyticsClient'
import { addReport, reports } from './reports'

/**
 * Reading and resetting must share this key, or `reset` would leave the old id in use.
 */
const idKey = 'analyticsAnonymousId'

export const createAnalyticsClient = (_writeKey: string): AnalyticsClient => ({
  track: (name, properties) => addReport(reports.analytics, { type: 'track', name, properties }),
  screen: (name, properties) => addReport(reports.analytics, { type: 'screen', name, properties }),
  // The user's id is stored as the entry's `name`.
  identify: async (name, properties) =>
    addReport(reports.analytics, { type: 'identify', name, properties }),
  reset: async () => forgetBrowserId(idKey),
  userInfo: { get: () => ({ anonymousId: browserId(idKey) }) },
})

export const AnalyticsProvider = ({ children }: { children: ReactNode }) => children

export function setAnalyticsCollection(_isOn: boolean) {}
