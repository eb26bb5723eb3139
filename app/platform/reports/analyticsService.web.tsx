import type { ReactNode } from 'react'
import { v4 } from 'uuid'
import type { AnalyticsClient } from './analyticsClient'
import { record, reports } from './reports'

const idKey = 'analyticsAnonymousId'

function anonymousId() {
  const stored = window.localStorage.getItem(idKey)
  if (stored) return stored
  const id = v4()
  window.localStorage.setItem(idKey, id)
  return id
}

export const createAnalyticsClient = (_writeKey: string): AnalyticsClient => ({
  track: (name, properties) => record(reports.analytics, { type: 'track', name, properties }),
  screen: (name, properties) => record(reports.analytics, { type: 'screen', name, properties }),
  identify: async (name, properties) =>
    record(reports.analytics, { type: 'identify', name, properties }),
  reset: async () => window.localStorage.removeItem(idKey),
  userInfo: { get: () => ({ anonymousId: anonymousId() }) },
})

export const AnalyticsProvider = ({ children }: { children: ReactNode }) => children

export function setAnalyticsCollection(_isOn: boolean) {}
