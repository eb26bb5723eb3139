/** For the list around a calendar's days. Phones have no keys. */
export const calendarArrowKeys: object = {}
