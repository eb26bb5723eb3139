export const dateTimeTestIDs = {
  attendeeArrowIcon: 'attendeeArrowIcon',
  attendeeRow: 'attendeeRow',
  attendeeValueLabel: 'attendeeValueLbl',
}
