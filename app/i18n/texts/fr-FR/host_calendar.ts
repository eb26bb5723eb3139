export const hostCalendar = {
  'host_calendar.event_list.all_day': 'Toute la journée',
  'host_calendar.event_list.delete_event': 'Supprimer',
  'host_calendar.event_list.view_booking': 'Voir',
  'host_calendar.text.title': 'Calendrier',
}
