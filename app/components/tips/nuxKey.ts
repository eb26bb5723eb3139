/** The tips that a user sees once. */
export const nuxKey = {
  CalendarSyncSheet: 'calendar_sync_sheet',
  CalendarSyncTooltip: 'calendar_sync_tooltip',
  TotalPriceEducation: 'total_price_education',
} as const

export type NuxKey = (typeof nuxKey)[keyof typeof nuxKey]

/** The storage key which says that a tip has been shown: to this user, or to any user of the device. */
export const getStorageKey = (tipKey: string, userId: string | null | undefined, perUser = true) =>
  ['nux', ...(perUser ? [userId ?? ''] : []), tipKey].join(':')
