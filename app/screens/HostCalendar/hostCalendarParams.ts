/*
 * Types the parameters of each calendar route; `undefined` stands for a screen that takes none.
 */
import type { FormKey } from 'app/services/forms/formTitles'

export type HostCalendarParams = {
  BlockTimeScreen: undefined
  BufferTimeScreen: undefined
  ConfirmAvailabilityScreen: undefined
  ConnectCalScreen: undefined
  EventListScreen: undefined
  ImportICalScreen: undefined
  SyncedCalScreen: undefined
  /**
   * Both parameters are optional, but an initial date must come with all of its fields, as none
   * can be derived by the receiver's type.
   */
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
  BlockTimeDateTimeScreen: {
    /** The form whose time is chosen. */
    form: FormKey
    isStartDate?: boolean
    /** A day is chosen without a time. */
    isDateOnly?: boolean
  }
  SyncCalScreen: { spaceId: string; cronofyAuthCode: string }
}
