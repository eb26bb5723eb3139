export type GuestUpdateCalendarParams = {
  /** The space whose free times are shown. */
  parentSpaceId: string
  listingId: string
  /** The booking comes with full service, and always takes the minimum. */
  isFSV?: boolean
  /** The day that is replaced; without one the new day comes after the others. */
  editIndex?: number
}
