/** The field whose list is shown. */
export const FOCUSED_INPUTS = { ACTIVITY: 'activity', LOCATION: 'location' } as const
