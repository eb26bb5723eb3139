/**
 * Covers a report's details; `submitBtn` is also the custom comment's value.
 */
export const whyReportingMoreDetailsTestIDs = {
  commentsListContainer: 'commentsListCnt',
  somethingElseButton: 'somethingElseBtn',
  submitButton: 'submitBtn',
}
