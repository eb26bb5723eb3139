export const calendarSync = {
  'calendar_sync.options.other': 'Otro',
}
