import { createSubject } from 'app/basics/createSubject'
import type { CalSyncResult } from './syncedCalendar'

/** The host has to look at the coming dates. */
export const ShowConfirmAvailabilityScreenSubject = createSubject<object>()

/** Slides the small question over the calendar up or down; `onComplete` runs once it stands. */
export const ConfirmAvailMiniModalSubject$ = createSubject<{
  action: 'show' | 'hide'
  onComplete?: () => void
}>()

/** The address at which the host lets the calendar service in, for that space alone. */
export const CronofyLinkResultSubject$ = createSubject<{
  result: CalSyncResult
  link: string | null
  spaceId: string
}>()
export const SyncCalResultSubject$ = createSubject<CalSyncResult>()
export const DisconnectSyncedCalResultSubject$ = createSubject<CalSyncResult>()
