export const hostCalendar = {
  'host_calendar.activity_form.end_date': 'Enddatum',
  'host_calendar.activity_form.label': 'Datum und Uhrzeit wählen',
  'host_calendar.add_event.description':
    'Sperre Zeiten, in denen dein Raum nicht gebucht werden kann.',
  'host_calendar.add_event.title': 'Zeit sperren',
  'host_calendar.availability.available': 'Verfügbar',
  'host_calendar.availability.fully_booked': 'Ausgebucht',
  'host_calendar.availability.partially_booked': 'Teilweise gebucht',
  'host_calendar.availability_mini_modal.dismiss': 'Vorerst ausblenden',
  'host_calendar.availability_mini_modal.title':
    'Bitte bestätige, dass dein Kalender für die nächsten vier Samstage aktuell ist.',
  'host_calendar.availability_modal.confirm_button_text': 'Diese Termine bestätigen',
  'host_calendar.availability_modal.edit': 'Bearbeiten',
  'host_calendar.availability_modal.subtitle':
    'Wusstest du, dass Samstage am häufigsten für Events gebucht werden? Nimm dir kurz Zeit, um deine Verfügbarkeit zu bestätigen oder deinen Kalender zu aktualisieren.',
  'host_calendar.availability_modal.title':
    'Bitte bestätige deine Verfügbarkeit an den nächsten Wochenenden',
  'host_calendar.availability_modal.view_cal_button_text': 'Kalender ansehen oder bearbeiten',
  'host_calendar.buffer_time.description':
    'Sperre automatisch Zeit vor und nach jeder Buchung, um dich auf deinen nächsten Gast vorzubereiten.',
  'host_calendar.buffer_time.error_message':
    'Deine Änderungen wurden nicht gespeichert. Bitte schließe diese Seite und versuche es später erneut.',
  'host_calendar.buffer_time.event_title': 'Pufferzeit',
  'host_calendar.buffer_time.none.description': 'Zwischen Buchungen wird keine Zeit gesperrt',
  'host_calendar.buffer_time.none.title': 'Keine Pufferzeit',
  'host_calendar.buffer_time.placeholders.bottom_message.part_one':
    'Nach dem Speichern gilt die Pufferzeit für',
  'host_calendar.buffer_time.placeholders.bottom_message.part_three': 'bis zur nächsten Änderung.',
  'host_calendar.buffer_time.placeholders.bottom_message.part_two': 'alle künftigen Buchungen',
  'host_calendar.buffer_time.title': 'Pufferzeit',
  'host_calendar.disconnect_menu.title': 'Kalendersynchronisierung',
  'host_calendar.event_list.all_day': 'Ganztägig',
  'host_calendar.event_list.blocked_time': 'Gesperrte Zeit',
  'host_calendar.event_list.delete_event': 'Löschen',
  'host_calendar.event_list.deleted_on_all_days':
    'Dieser Eintrag wurde an allen seinen Tagen gelöscht.',
  'host_calendar.event_list.empty':
    'An diesem Tag gibt es keine Buchungen und keine gesperrte Zeit.',
  'host_calendar.event_list.loading': 'Wird geladen...',
  'host_calendar.event_list.message_guest': 'Nachricht senden',
  'host_calendar.event_list.view_booking': 'Ansehen',
  'host_calendar.sheet_menu.title': 'Kalender­einstellungen',
  'host_calendar.standard_text_input.placeholder': 'Titel',
  'host_calendar.sync.add_external.ical_option_desc': 'Für Kalender anderer Vermietungsseiten',
  'host_calendar.sync.add_external.ical_option_title': 'iCal-Link importieren',
  'host_calendar.sync.add_external.overview':
    'Verknüpfe einen externen Kalender, um deine Verfügbarkeit in Echtzeit zu zeigen und mehr Buchungen zu erhalten.',
  'host_calendar.sync.add_external.select_space_title': 'Raum wählen',
  'host_calendar.sync.add_external.select_type_title': 'Kalenderart wählen',
  'host_calendar.sync.add_external.sync_option_badge': 'Empfohlen',
  'host_calendar.sync.add_external.sync_option_desc':
    'Beidseitige Synchronisierung mit Google, iCloud, Office 365, Exchange und Outlook',
  'host_calendar.sync.add_external.sync_option_title': 'Kalender synchronisieren',
  'host_calendar.sync.add_external.title': 'Externen Kalender hinzufügen',
  'host_calendar.sync.cal_selection.overview':
    'Alle Termine aus diesem Kalender werden mit deinem Corvantia-Kalender synchronisiert.',
  'host_calendar.sync.cal_selection.sync_button': 'Kalender synchronisieren',
  'host_calendar.sync.cal_selection.title': 'Wähle den Kalender, den du synchronisieren möchtest',
  'host_calendar.sync.connect_label': 'Verbinde deinen Kalender',
  'host_calendar.sync.import_i_cal.input_err_cal_name': 'Bitte gib einen Kalendernamen ein',
  'host_calendar.sync.import_i_cal.input_err_cal_url': 'Bitte gib eine gültige URL ein',
  'host_calendar.sync.import_i_cal.input_placeholder_cal_name': 'Z. B. Mein Studiokalender',
  'host_calendar.sync.import_i_cal.input_placeholder_cal_url': 'https://',
  'host_calendar.sync.import_i_cal.input_title_cal_name': 'Kalendername',
  'host_calendar.sync.import_i_cal.input_title_cal_url': 'Kalender-URL',
  'host_calendar.sync.import_i_cal.overview':
    'Füge den Exportlink deines externen Kalenders ein. Er muss im iCalendar-Format (iCal oder ics) sein.',
  'host_calendar.sync.import_i_cal.title': 'Kalender importieren',
  'host_calendar.sync.nux.cta_button': 'Kalender synchronisieren',
  'host_calendar.sync.nux.desc':
    'Verbinde einen externen Kalender, um deine Verfügbarkeit in Echtzeit zu zeigen und mehr Buchungen zu erhalten.',
  'host_calendar.sync.nux.new_badge': 'NEU',
  'host_calendar.sync.nux.sheet_title': 'Kalender ganz einfach in der App synchronisieren',
  'host_calendar.sync.nux.tooltip_title': 'Kalender verbinden',
  'host_calendar.sync.synced_cal.disconnect_menu_item': 'Kalender trennen',
  'host_calendar.sync.synced_cal.disconnect_modal_desc':
    'Wenn du deinen synchronisierten Kalender entfernst, entgehen dir vielleicht Buchungen, weil Gäste deine tatsächliche Verfügbarkeit nicht sehen.',
  'host_calendar.sync.synced_cal.disconnect_modal_primary_button': 'Ja, Kalender entfernen',
  'host_calendar.sync.synced_cal.disconnect_modal_title': 'Bist du sicher?',
  'host_calendar.sync.synced_cal.refresh_button': 'Aktualisieren',
  'host_calendar.sync.synced_label': 'Synchronisierter Kalender',
  'host_calendar.sync.value_props_item_1':
    'Verbinde einen externen Kalender, um deine Verfügbarkeit in Echtzeit zu zeigen und mehr Buchungen zu erhalten.',
  'host_calendar.sync.value_props_item_2':
    'Verbinde dein Google-, iCal-, iCloud-, Office-365-, Exchange- oder Outlook-Konto in wenigen Schritten.',
  'host_calendar.sync.value_props_item_3':
    'Deine persönlichen Daten und Termindetails werden niemals weitergegeben.',
  'host_calendar.text.accepted': 'Angenommen',
  'host_calendar.text.booking': 'Buchung',
  'host_calendar.text.booking_from': 'Buchung von {0}',
  'host_calendar.text.inquiry': 'Anfrage',
  'host_calendar.text.inquiry_from': 'Anfrage von {0}',
  'host_calendar.text.offer': 'Angebot',
  'host_calendar.text.offer_from': 'Angebot an {0}',
  'host_calendar.text.refreshing': 'Wird aktualisiert...',
  'host_calendar.text.request': 'Angefragt',
  'host_calendar.text.request_from': 'Buchungsanfrage von {0}',
  'host_calendar.text.requested': 'Angefragt',
  'host_calendar.text.start_date': 'Startdatum:',
  'host_calendar.text.title': 'Kalender',
  'host_calendar.toast.sync_disconnect_failure':
    'Dein Kalender konnte nicht getrennt werden. Bitte versuche es erneut.',
  'host_calendar.toast.sync_failure':
    'Kalendersynchronisierung fehlgeschlagen. Bitte versuche es erneut.',
  'host_calendar.toast.sync_no_cals_failure':
    'Kalendersynchronisierung fehlgeschlagen. Es gibt keinen externen Kalender zum Synchronisieren.',
  'host_calendar.toast.sync_success': 'Dein Kalender wurde hinzugefügt!',
}
