/** The tips that a user sees once. */
export const nuxKey = {
  CalendarSyncSheet: 'calendar_sync_sheet',
  CalendarSyncTooltip: 'calendar_sync_tooltip',
  TotalPriceEducation: 'total_price_education',
} as const

export type NuxKey = (typeof nuxKey)[keyof typeof nuxKey]

/** Where the device notes that a tip has been shown: for this user, or for whoever uses it. */
export const getStorageKey = (tipKey: string, userId: string | null | undefined, perUser = true) =>
  ['nux', ...(perUser ? [userId ?? ''] : []), tipKey].join(':')
