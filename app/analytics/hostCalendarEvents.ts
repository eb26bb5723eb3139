/*
 * Sends the events of a host's calendar: the availability dialogs, blocked time and the connection
 * to an outside calendar. They all go straight to `segmentClient` and carry `ssoId`, which may be
 * undefined. The constant maps hold the reported strings, and types derived from them limit what
 * callers can pass.
 */
import { segmentClient } from './segmentClient'

/** What a host does in the dialogs that ask to confirm the coming dates. */
const availabilityEvents = {
  viewed: 'viewed_availability_modal',
  confirmed: 'clicked_confirm_availability_modal',
  calendarOpened: 'clicked_view_calendar_availability_modal',
  dismissed: 'clicked_dismiss_availability_modal',
  miniViewed: 'viewed_mini_availability_modal',
  miniConfirmed: 'clicked_confirm_mini_availability_modal',
  miniDismissed: 'clicked_dismiss_mini_availability_modal',
} as const

/**
 * Callers pass the short key and the map supplies the event name, so `miniConfirmed` sends
 * `clicked_confirm_mini_availability_modal`. A new entry in the map is accepted here without a
 * change to the signature.
 */
export const TrackAvailability = (event: keyof typeof availabilityEvents, ssoId?: string) =>
  segmentClient.track(availabilityEvents[event], { ssoId })

type Block = {
  title: string
  is_all_day: boolean
  space_id: string
  count_days_blocked: number
  block_start_time: number
  block_end_time: number
}

/**
 * The block's fields are spread into the event under their own names, so renaming a field of
 * `Block` also renames the reported property.
 */
export const TrackBlockTimeSubmitted = (ssoId: string | undefined, block: Block) =>
  segmentClient.track('block day form submitted', { ssoId, ...block })

/** The steps of the connection to an outside calendar. */
export const analyticsCalSyncCurrentStep = {
  ValueProps: 'value_props',
  ExternalCalSync: 'external_cal_sync',
  SelectCalendar: 'select_calendar',
  ICal: 'add_external_cal',
} as const

export const analyticsSyncedCalType = { External: 'external_cal', ICal: 'i_cal' } as const

/**
 * Derived from the map's values, not its keys: callers pass `analyticsCalSyncCurrentStep.ICal`,
 * which is `add_external_cal`.
 */
type Step = (typeof analyticsCalSyncCurrentStep)[keyof typeof analyticsCalSyncCurrentStep]
type Kind = (typeof analyticsSyncedCalType)[keyof typeof analyticsSyncedCalType]

export const TrackConnectButtonPressed = (ssoId?: string) =>
  segmentClient.track('calendar sync get started button clicked', { ssoId })

export const TrackSyncContinueButtonPressed = (ssoId: string | undefined, current_step: Step) =>
  segmentClient.track('calendar sync continue clicked', { ssoId, current_step })

export const TrackSyncCompleted = (ssoId: string | undefined, calendar_type: Kind) =>
  segmentClient.track('calendar sync completed', { ssoId, calendar_type })

/**
 * `current_step` tells where the connection failed, and `detail` is sent exactly as the caller
 * words it.
 */
export const TrackSyncFailed = (ssoId: string | undefined, current_step: Step, detail: string) =>
  segmentClient.track('calendar sync failed', { ssoId, current_step, detail })

export const TrackSyncedCalDisconnected = (ssoId?: string) =>
  segmentClient.track('calendar sync disconnect', { ssoId })
