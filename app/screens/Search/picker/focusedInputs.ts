/** The field whose suggestions are shown. */
export const FOCUSED_INPUTS = { ACTIVITY: 'activity', LOCATION: 'location' } as const
