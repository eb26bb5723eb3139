/*
 * Reads the state of the availability question, for the calendar screen and for the workers that
 * ask it.
 */
import type { RootState } from 'app/session/rootState'

export const selectConfirmationNeeded = (state: RootState) =>
  state.calendarAvailability.confirmationNeeded
export const selectAvailabilitySpaceId = (state: RootState) => state.calendarAvailability.spaceId
export const selectDates = (state: RootState) => state.calendarAvailability.dates
/**
 * Starts at 0, which counts as more than a day ago.
 */
export const selectLastShownTimestamp = (state: RootState) =>
  state.calendarAvailability.lastShownTimestamp
export const selectHasCheckAvailability = (state: RootState) =>
  state.calendarAvailability.hasCheckedAvailability
export const selectMiniModalDismissed = (state: RootState) =>
  state.calendarAvailability.miniModalDismissed
