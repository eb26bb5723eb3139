import { createSubject } from 'app/basics/createSubject'
import type { CalSyncResult } from './syncedCalendar'

/** Opens the screen that asks the host to confirm the coming dates. */
export const ShowConfirmAvailabilityScreenSubject = createSubject<object>()

/** Shows or hides the small modal over the calendar; `onComplete` runs after the animation. */
export const ConfirmAvailMiniModalSubject$ = createSubject<{
  action: 'show' | 'hide'
  onComplete?: () => void
}>()

/** The URL at which the host authorises the calendar service, for this space only. */
export const CronofyLinkResultSubject$ = createSubject<{
  result: CalSyncResult
  link: string | null
  spaceId: string
}>()
export const SyncCalResultSubject$ = createSubject<CalSyncResult>()
export const DisconnectSyncedCalResultSubject$ = createSubject<CalSyncResult>()
