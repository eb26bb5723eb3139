export const hostCalendar = {
  'host_calendar.activity_form.end_date': 'Fecha de fin',
  'host_calendar.activity_form.label': 'Selecciona fecha y hora',
  'host_calendar.add_event.description':
    'Bloquea las horas en las que tu espacio no se puede reservar.',
  'host_calendar.add_event.title': 'Bloquear horas',
  'host_calendar.availability.available': 'Disponible',
  'host_calendar.availability.fully_booked': 'Todo reservado',
  'host_calendar.availability.partially_booked': 'Reservado en parte',
  'host_calendar.availability_mini_modal.dismiss': 'Ahora no',
  'host_calendar.availability_mini_modal.title':
    'Confirma que tu calendario está al día para los próximos cuatro sábados.',
  'host_calendar.availability_modal.confirm_button_text': 'Confirmar estas fechas',
  'host_calendar.availability_modal.edit': 'Editar',
  'host_calendar.availability_modal.subtitle':
    '¿Sabías que el sábado es el día con más reservas para eventos? Dedica un momento a confirmar tu disponibilidad o a actualizar tu calendario.',
  'host_calendar.availability_modal.title':
    'Confirma tu disponibilidad para los próximos fines de semana',
  'host_calendar.availability_modal.view_cal_button_text': 'Ver o editar calendario',
  'host_calendar.buffer_time.description':
    'Bloquea horas automáticamente antes y después de cada reserva para poder prepararte para tu próximo cliente.',
  'host_calendar.buffer_time.error_message':
    'Tus cambios no se han guardado. Cierra esta página e inténtalo más tarde.',
  'host_calendar.buffer_time.event_title': 'Tiempo de margen',
  'host_calendar.buffer_time.none.description': 'No se bloquean horas entre reservas',
  'host_calendar.buffer_time.none.title': 'Sin tiempo de margen',
  'host_calendar.buffer_time.placeholders.bottom_message.part_one':
    'Una vez guardado, el tiempo de margen se aplica a',
  'host_calendar.buffer_time.placeholders.bottom_message.part_three':
    'hasta que lo desactives o lo cambies.',
  'host_calendar.buffer_time.placeholders.bottom_message.part_two': 'todas las reservas futuras',
  'host_calendar.buffer_time.title': 'Tiempo de margen',
  'host_calendar.disconnect_menu.title': 'Ajustes de sincronización',
  'host_calendar.event_list.all_day': 'Todo el día',
  'host_calendar.event_list.blocked_time': 'Horas bloqueadas',
  'host_calendar.event_list.delete_event': 'Eliminar',
  'host_calendar.event_list.deleted_on_all_days': 'Esta entrada se ha eliminado en todos sus días.',
  'host_calendar.event_list.empty': 'No hay reservas ni horas bloqueadas este día.',
  'host_calendar.event_list.loading': 'Cargando...',
  'host_calendar.event_list.message_guest': 'Escribir al cliente',
  'host_calendar.event_list.view_booking': 'Ver',
  'host_calendar.sheet_menu.title': 'Ajustes del calendario',
  'host_calendar.standard_text_input.placeholder': 'Título',
  'host_calendar.sync.add_external.ical_option_desc': 'Para calendarios de otras webs de alquiler',
  'host_calendar.sync.add_external.ical_option_title': 'Importar un enlace de iCal',
  'host_calendar.sync.add_external.overview':
    'Vincula un calendario externo para mostrar tu disponibilidad en tiempo real y conseguir más reservas.',
  'host_calendar.sync.add_external.select_space_title': 'Selecciona un espacio',
  'host_calendar.sync.add_external.select_type_title': 'Selecciona el tipo de calendario',
  'host_calendar.sync.add_external.sync_option_badge': 'Recomendado',
  'host_calendar.sync.add_external.sync_option_desc':
    'Sincronización en ambos sentidos con Google, iCloud, Office 365, Exchange y Outlook',
  'host_calendar.sync.add_external.sync_option_title': 'Sincronizar calendario',
  'host_calendar.sync.add_external.title': 'Añadir un calendario externo',
  'host_calendar.sync.cal_selection.overview':
    'Todos los eventos de este calendario se sincronizarán con tu calendario de Corvantia.',
  'host_calendar.sync.cal_selection.sync_button': 'Sincronizar calendario',
  'host_calendar.sync.cal_selection.title': 'Selecciona el calendario que quieres sincronizar',
  'host_calendar.sync.connect_label': 'Conecta tu calendario',
  'host_calendar.sync.import_i_cal.input_err_cal_name': 'Introduce un nombre para el calendario',
  'host_calendar.sync.import_i_cal.input_err_cal_url': 'Introduce una URL válida',
  'host_calendar.sync.import_i_cal.input_placeholder_cal_name': 'P. ej., Calendario de mi estudio',
  'host_calendar.sync.import_i_cal.input_placeholder_cal_url': 'https://',
  'host_calendar.sync.import_i_cal.input_title_cal_name': 'Nombre del calendario',
  'host_calendar.sync.import_i_cal.input_title_cal_url': 'URL del calendario',
  'host_calendar.sync.import_i_cal.overview':
    'Pega el enlace de exportación de tu calendario externo. Debe tener el formato iCalendar (iCal o ics).',
  'host_calendar.sync.import_i_cal.title': 'Importar un calendario',
  'host_calendar.sync.nux.cta_button': 'Sincronizar calendario',
  'host_calendar.sync.nux.desc':
    'Conecta un calendario externo para mostrar tu disponibilidad en tiempo real y conseguir más reservas.',
  'host_calendar.sync.nux.new_badge': 'NUEVO',
  'host_calendar.sync.nux.sheet_title': 'Sincroniza tu calendario fácilmente desde la app',
  'host_calendar.sync.nux.tooltip_title': 'Configura la sincronización',
  'host_calendar.sync.synced_cal.disconnect_menu_item': 'Desconectar calendario',
  'host_calendar.sync.synced_cal.disconnect_modal_desc':
    'Si quitas tu calendario sincronizado, puedes perder reservas, porque los clientes no verán tu disponibilidad real.',
  'host_calendar.sync.synced_cal.disconnect_modal_primary_button': 'Sí, quitar calendario',
  'host_calendar.sync.synced_cal.disconnect_modal_title': '¿Seguro?',
  'host_calendar.sync.synced_cal.refresh_button': 'Actualizar',
  'host_calendar.sync.synced_label': 'Calendario sincronizado',
  'host_calendar.sync.value_props_item_1':
    'Conecta un calendario externo para mostrar tu disponibilidad en tiempo real y conseguir más reservas.',
  'host_calendar.sync.value_props_item_2':
    'Conecta tu cuenta de Google, iCal, iCloud, Office 365, Exchange u Outlook en unos pocos pasos.',
  'host_calendar.sync.value_props_item_3':
    'Nunca compartimos tus datos personales ni los detalles de tus eventos.',
  'host_calendar.text.accepted': 'Aceptada',
  'host_calendar.text.booking': 'Reserva',
  'host_calendar.text.booking_from': 'Reserva de {0}',
  'host_calendar.text.inquiry': 'Consulta',
  'host_calendar.text.inquiry_from': 'Consulta de {0}',
  'host_calendar.text.offer': 'Oferta',
  'host_calendar.text.offer_from': 'Oferta para {0}',
  'host_calendar.text.refreshing': 'Actualizando...',
  'host_calendar.text.request': 'Solicitud',
  'host_calendar.text.request_from': 'Solicitud de {0}',
  'host_calendar.text.requested': 'Solicitada',
  'host_calendar.text.start_date': 'Fecha de inicio:',
  'host_calendar.text.title': 'Calendario',
  'host_calendar.toast.sync_disconnect_failure':
    'No se ha podido desconectar tu calendario. Inténtalo de nuevo.',
  'host_calendar.toast.sync_failure':
    'No se ha podido sincronizar el calendario. Inténtalo de nuevo.',
  'host_calendar.toast.sync_no_cals_failure':
    'No se ha podido sincronizar. No hay ningún calendario externo.',
  'host_calendar.toast.sync_success': '¡Tu calendario se ha añadido!',
}
