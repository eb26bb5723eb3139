/**
 * Identifies the free-text field of a report and its submit button.
 */
export const whyReportingCustomCommentTestIDs = {
  textInput: 'textTxt',
  submitButton: 'submitBtn',
}
