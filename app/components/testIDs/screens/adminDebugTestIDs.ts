/**
 * Identifies the survey container on the debug screen.
 */
export const adminDebugTestIDs = {
  surveyContainer: 'surveyCnt',
}
