export const hostCalendar = {
  // French has a space before the colon that follows.
  'host_calendar.activity_form.end_date': 'Date de fin ',
  'host_calendar.activity_form.label': 'Sélectionnez une date et une heure',
  'host_calendar.add_event.description':
    'Bloquez les moments où votre lieu ne peut pas être réservé.',
  'host_calendar.add_event.title': 'Bloquer un créneau',
  'host_calendar.availability.available': 'Disponible',
  'host_calendar.availability.fully_booked': 'Complet',
  'host_calendar.availability.partially_booked': 'Partiellement réservé',
  'host_calendar.availability_mini_modal.dismiss': 'Ignorer pour le moment',
  'host_calendar.availability_mini_modal.title':
    'Veuillez confirmer que votre calendrier est à jour pour les quatre prochains samedis.',
  'host_calendar.availability_modal.confirm_button_text': 'Confirmer ces dates',
  'host_calendar.availability_modal.edit': 'Modifier',
  'host_calendar.availability_modal.subtitle':
    'Le saviez-vous ? Le samedi est le jour le plus réservé pour les événements. Prenez un instant pour confirmer vos disponibilités ou mettre à jour votre calendrier.',
  'host_calendar.availability_modal.title':
    'Veuillez confirmer vos disponibilités pour les prochains week-ends',
  'host_calendar.availability_modal.view_cal_button_text': 'Voir ou modifier le calendrier',
  'host_calendar.buffer_time.description':
    'Bloquez automatiquement du temps avant et après chaque réservation pour préparer l’arrivée du client suivant.',
  'host_calendar.buffer_time.error_message':
    'Vos modifications n’ont pas été enregistrées. Veuillez fermer cette page et réessayer plus tard.',
  'host_calendar.buffer_time.event_title': 'Temps de battement',
  'host_calendar.buffer_time.none.description': 'Aucun temps n’est bloqué entre les réservations',
  'host_calendar.buffer_time.none.title': 'Aucun temps de battement',
  'host_calendar.buffer_time.placeholders.bottom_message.part_one':
    'Une fois enregistré, le temps de battement s’applique à',
  'host_calendar.buffer_time.placeholders.bottom_message.part_three':
    'jusqu’à ce que vous le désactiviez ou le modifiiez.',
  'host_calendar.buffer_time.placeholders.bottom_message.part_two':
    'toutes les réservations à venir',
  'host_calendar.buffer_time.title': 'Temps de battement',
  'host_calendar.disconnect_menu.title': 'Paramètres de synchronisation',
  'host_calendar.event_list.all_day': 'Toute la journée',
  'host_calendar.event_list.blocked_time': 'Créneau bloqué',
  'host_calendar.event_list.delete_event': 'Supprimer',
  'host_calendar.event_list.deleted_on_all_days':
    'Ce créneau a été supprimé pour tous les jours concernés.',
  'host_calendar.event_list.empty': 'Aucune réservation ni créneau bloqué ce jour-là.',
  'host_calendar.event_list.loading': 'Chargement...',
  'host_calendar.event_list.message_guest': 'Contacter le client',
  'host_calendar.event_list.view_booking': 'Voir',
  'host_calendar.sheet_menu.title': 'Paramètres du calendrier',
  'host_calendar.standard_text_input.placeholder': 'Titre',
  'host_calendar.sync.add_external.ical_option_desc':
    'Pour les calendriers d’autres sites de location',
  'host_calendar.sync.add_external.ical_option_title': 'Importer un lien iCal',
  'host_calendar.sync.add_external.overview':
    'Associez un calendrier externe pour afficher vos disponibilités en temps réel et obtenir plus de réservations.',
  'host_calendar.sync.add_external.select_space_title': 'Sélectionnez un lieu',
  'host_calendar.sync.add_external.select_type_title': 'Sélectionnez le type de calendrier',
  'host_calendar.sync.add_external.sync_option_badge': 'Recommandé',
  'host_calendar.sync.add_external.sync_option_desc':
    'Synchronisation bidirectionnelle avec Google, iCloud, Office 365, Exchange et Outlook',
  'host_calendar.sync.add_external.sync_option_title': 'Synchroniser le calendrier',
  'host_calendar.sync.add_external.title': 'Ajouter un calendrier externe',
  'host_calendar.sync.cal_selection.overview':
    'Tous les événements de ce calendrier seront synchronisés avec votre calendrier Corvantia.',
  'host_calendar.sync.cal_selection.sync_button': 'Synchroniser le calendrier',
  'host_calendar.sync.cal_selection.title': 'Sélectionnez le calendrier à synchroniser',
  'host_calendar.sync.connect_label': 'Connectez votre calendrier',
  'host_calendar.sync.import_i_cal.input_err_cal_name': 'Veuillez saisir un nom de calendrier',
  'host_calendar.sync.import_i_cal.input_err_cal_url': 'Veuillez saisir une URL valide',
  'host_calendar.sync.import_i_cal.input_placeholder_cal_name': 'Ex. : Calendrier de mon studio',
  'host_calendar.sync.import_i_cal.input_placeholder_cal_url': 'https://',
  'host_calendar.sync.import_i_cal.input_title_cal_name': 'Nom du calendrier',
  'host_calendar.sync.import_i_cal.input_title_cal_url': 'URL du calendrier',
  'host_calendar.sync.import_i_cal.overview':
    'Collez le lien d’exportation de votre calendrier externe. Il doit être au format iCalendar (iCal ou ics).',
  'host_calendar.sync.import_i_cal.title': 'Importer un calendrier',
  'host_calendar.sync.nux.cta_button': 'Synchroniser le calendrier',
  'host_calendar.sync.nux.desc':
    'Connectez un calendrier externe pour afficher vos disponibilités en temps réel et obtenir plus de réservations.',
  'host_calendar.sync.nux.new_badge': 'NOUVEAU',
  'host_calendar.sync.nux.sheet_title': 'La synchronisation du calendrier, en toute simplicité',
  'host_calendar.sync.nux.tooltip_title': 'Configurer la synchronisation',
  'host_calendar.sync.synced_cal.disconnect_menu_item': 'Déconnecter le calendrier',
  'host_calendar.sync.synced_cal.disconnect_modal_desc':
    'Sans calendrier synchronisé, vous risquez de perdre des réservations, car les clients ne verront pas vos disponibilités réelles.',
  'host_calendar.sync.synced_cal.disconnect_modal_primary_button': 'Oui, retirer le calendrier',
  'host_calendar.sync.synced_cal.disconnect_modal_title': 'En êtes-vous sûr ?',
  'host_calendar.sync.synced_cal.refresh_button': 'Actualiser',
  'host_calendar.sync.synced_label': 'Calendrier synchronisé',
  'host_calendar.sync.value_props_item_1':
    'Connectez un calendrier externe pour afficher vos disponibilités en temps réel et obtenir plus de réservations.',
  'host_calendar.sync.value_props_item_2':
    'Connectez votre compte Google, iCal, iCloud, Office 365, Exchange ou Outlook en quelques étapes.',
  'host_calendar.sync.value_props_item_3':
    'Vos informations personnelles et les détails de vos événements ne sont jamais partagés.',
  'host_calendar.text.accepted': 'Acceptée',
  'host_calendar.text.booking': 'Réservation',
  'host_calendar.text.booking_from': 'Réservation de {0}',
  'host_calendar.text.inquiry': 'Question',
  'host_calendar.text.inquiry_from': 'Question de {0}',
  'host_calendar.text.offer': 'Offre',
  'host_calendar.text.offer_from': 'Offre à {0}',
  'host_calendar.text.refreshing': 'Actualisation...',
  'host_calendar.text.request': 'Demande',
  'host_calendar.text.request_from': 'Demande de {0}',
  'host_calendar.text.requested': 'Demandée',
  'host_calendar.text.start_date': 'Date de début :',
  'host_calendar.text.title': 'Calendrier',
  'host_calendar.toast.sync_disconnect_failure':
    'Votre calendrier n’a pas pu être déconnecté. Veuillez réessayer.',
  'host_calendar.toast.sync_failure':
    'La synchronisation du calendrier a échoué. Veuillez réessayer.',
  'host_calendar.toast.sync_no_cals_failure':
    'La synchronisation du calendrier a échoué. Il n’y a aucun calendrier externe à synchroniser.',
  'host_calendar.toast.sync_success': 'Votre calendrier a été ajouté !',
}
