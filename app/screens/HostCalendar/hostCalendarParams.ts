export type HostCalendarParams = {
  HostCalendarScreen: {
    showAvailability?: boolean
    initialSelectedDate?: {
      dateString: string
      day: number
      /** From 1. */
      month: number
      year: number
      timestamp: number
    }
  }
  SyncCalScreen: { spaceId: string; cronofyAuthCode: string }
}
