export const hostCalendar = {
  'host_calendar.event_list.all_day': 'Todo el día',
  'host_calendar.event_list.delete_event': 'Eliminar',
  'host_calendar.event_list.view_booking': 'Ver',
  'host_calendar.text.title': 'Calendario',
}
