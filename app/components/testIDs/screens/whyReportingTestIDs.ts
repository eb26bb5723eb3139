/**
 * Separates the reasons for a report; `somethingElseBtn` recurs in the details step.
 */
export const whyReportingTestIDs = {
  scamOrSpamButton: 'scamOrSpamBtn',
  offensiveButton: 'offensiveBtn',
  somethingElseButton: 'somethingElseBtn',
}
