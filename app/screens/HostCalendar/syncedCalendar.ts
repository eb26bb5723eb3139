/** The state of a space's connection to an external calendar. */
export enum CalendarSyncStatus {
  NOT_CONNECTED = 'NOT_CONNECTED',
  CONNECTED = 'CONNECTED',
  SYNCING = 'SYNCING',
  AUTHORIZED = 'AUTHORIZED',
  SYNC_ERROR = 'SYNC_ERROR',
}

export enum CalendarSyncType {
  /** Through the calendar service. */
  SYNC = 'sync',
  /** By the URL of an ICS feed. */
  I_CAL = 'i_cal',
}

type SettingsResponse = {
  calendar_id?: string | null
  profile_name?: string | null
  calendar_name?: string | null
  obj_state?: string | null
  synced_last?: string | null
  space_id?: string | null
}

export const convertSyncedCalendar = (settings?: SettingsResponse | null) => ({
  calendarId: settings?.calendar_id ?? '',
  profileName: settings?.profile_name ?? '',
  calendarName: settings?.calendar_name ?? '',
  syncStatus:
    Object.values(CalendarSyncStatus).find((status) => status === settings?.obj_state) ??
    CalendarSyncStatus.NOT_CONNECTED,
  /** As the server sends it. */
  syncedLast: settings?.synced_last ?? '',
  spaceId: settings?.space_id ?? '',
})

/** The external calendar of a space. */
export type SyncedCalendar = ReturnType<typeof convertSyncedCalendar>

export const isSynced = ({ syncStatus }: SyncedCalendar) =>
  syncStatus === CalendarSyncStatus.CONNECTED || syncStatus === CalendarSyncStatus.SYNCING

export const convertCronofyCalender = (calendar: {
  calendar_id: string
  calendar_name: string
}) => ({
  calendarId: calendar.calendar_id,
  calendarName: calendar.calendar_name,
})

/** A calendar of the account that the host has authorised. */
export type CronofyCalendar = ReturnType<typeof convertCronofyCalender>

/** The result of a step of the connection. */
export const calSyncResult = {
  success: 'SUCCESS',
  failure: 'FAILURE',
  noCals: 'NO_CALS',
  disconnectFailure: 'DISCONNECT_FAILURE',
  malformedIcsUrl: 'MALFORMED_ICS_URL',
} as const

export type CalSyncResult = (typeof calSyncResult)[keyof typeof calSyncResult]
