/** Props for the list around a calendar's days. Phones have no arrow keys. */
export const calendarArrowKeys: object = {}
