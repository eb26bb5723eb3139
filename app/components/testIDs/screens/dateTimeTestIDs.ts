/**
 * Identifies the attendee row as a whole, its value and its arrow.
 */
export const dateTimeTestIDs = {
  attendeeRow: 'attendeeRow',
  attendeeValueLabel: 'attendeeValueLbl',
  attendeeArrowIcon: 'attendeeArrowIcon',
}
