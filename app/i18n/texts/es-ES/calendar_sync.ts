export const calendarSync = {
  'calendar_sync.options.honeyBook': 'HoneyBook',
  'calendar_sync.options.other': 'Otro',
  'calendar_sync.options.tripleSeat': 'Tripleseat',
}
