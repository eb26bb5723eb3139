/**
 * Identifies the attendee count's label, field and save button.
 */
export const attendeesTestIDs = {
  enterNumberOfAttendeesLabel: 'enterNumberOfAttendeesLbl',
  numberOfAttendeesInput: 'numberOfAttendeesTxt',
  saveButton: 'saveBtn',
}
