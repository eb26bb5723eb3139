export const components = {
  'components.add_ons.label.provided_by': 'Angeboten von {0}',
  'components.add_ons.title': 'Extras',
  'components.attendees.title': 'Teilnehmer',
  'components.attendees.title.add': 'Teilnehmer hinzufügen',
  'components.attendees.title.enter': 'Teilnehmerzahl eingeben',
  'components.attendees.title.select': 'Teilnehmerzahl wählen',
  'components.billing_address.change_address': 'Ändern',
  'components.billing_address.empty.button_label': 'Rechnungsadresse hinzufügen',
  'components.billing_address.title': 'Rechnungsadresse',
  'components.boards_bottom_sheet.create_new_board': 'Neue Merkliste erstellen',
  'components.boards_bottom_sheet.title': 'Deine Merklisten',
  'components.cleaning_bottom_sheet.description':
    'Diese Gebühr deckt die Reinigung des Raums nach deiner Buchung.',
  'components.cleaning_bottom_sheet.title': 'Reinigungsgebühr',
  'components.date_and_time.error.start_time_in_past':
    'Diese Startzeit liegt in der Vergangenheit. Bitte wähle eine spätere Zeit.',
  'components.date_and_time.extend_day.title': 'Weiteren Tag hinzufügen',
  'components.date_and_time.title': 'Datum und Uhrzeit',
  'components.discounts_bottom_sheet.description':
    'Rabatte sind in der Zwischensumme oben bereits berücksichtigt.',
  'components.gratuity_bottom_sheet.description':
    'Das Trinkgeld ist im Voraus enthalten, damit das Personal fair bezahlt wird. Darauf fallen weder Bearbeitungsgebühr noch Steuern an.',
  'components.gratuity_bottom_sheet.title': 'Trinkgeld',
  'components.host_badge.label': 'Dravel-Gastgeber',
  'components.host_message.text_area.placeholder':
    'Stell dich vor und erzähle {0} von deinen Plänen',
  'components.learn_more_button': 'Mehr erfahren',
  'components.list_item.label.dravel_host': 'Dravel-Gastgeber',
  'components.list_item.label.instant_book': 'Sofortbuchung',
  'components.load_failure.message': 'Das konnte nicht geladen werden.',
  'components.load_failure.try_again': 'Erneut versuchen',
  'components.menu_actions.label': 'Weitere Optionen',
  'components.next_button': 'Weiter',
  'components.payments.app_needed': 'Das geht nur in unserer App auf dem Handy.',
  'components.prepaid_menu_bottom_sheet.description':
    'Die Reservierung dieses Lokals enthält ein Guthaben für Speisen, Getränke oder beides. Das ist der Mindestbetrag, um dieses Lokal zu buchen. ',
  'components.prepaid_menu_bottom_sheet.title': 'Verzehrguthaben',
  'components.price_details.add_ons_bottom_sheet.title': 'Extras',
  'components.price_details.prepaid_menu.subtitle': 'Verzehrguthaben',
  'components.price_details.total_before_tax': 'Gesamt vor Steuern',
  'components.price_details.total_including_tax': 'Gesamt inkl. Steuern',
  'components.price_details_bottom_sheet.calculated_at_checkout': 'Wird an der Kasse berechnet',
  'components.price_details_bottom_sheet.title': 'Preisdetails',
  'components.processing_bottom_sheet.title': 'Bearbeitungsgebühr',
  'components.processing_bottom_sheet_v2.description':
    'Diese Gebühr deckt die Kosten für die Abwicklung deiner Zahlung und die Betreuung deiner Buchung.',
  'components.read_more_button.read_less': 'Weniger anzeigen',
  'components.read_more_button.read_more': 'Mehr lesen',
  'components.screen_loader.button.go_back': 'Zurück',
  'components.screen_loader.button.wait': 'Warten',
  'components.screen_loader.message':
    'Wegen eines Verbindungsproblems kann dieser Raum nicht geladen werden.',
  'components.screen_loader.problem': 'Verbindung',
  'components.screen_reader.loading_text': 'Deine Anfrage wird gesendet',
  'components.share_board_bottom_sheet.collaborators.view_collaborators':
    'Mitwirkende anzeigen ({0})',
  'components.share_board_bottom_sheet.not_now': 'Nicht jetzt',
  'components.share_board_bottom_sheet.option.add_collaborators.description':
    'Mitwirkende können Räume ansehen, kommentieren, bewerten, hinzufügen und entfernen und diese Merkliste mit anderen teilen.',
  'components.share_board_bottom_sheet.option.add_collaborators.title': 'Mitwirkende hinzufügen',
  'components.share_board_bottom_sheet.option.share_link.description':
    'Alle mit dem Link sehen die jetzigen und künftigen Räume auf dieser Merkliste.',
  'components.share_board_bottom_sheet.option.share_link.title': 'Link nur zum Ansehen teilen',
  'components.share_board_bottom_sheet.saved_to': 'Gespeichert in {0}',
  'components.share_board_bottom_sheet.title': 'Teile deine neue Merkliste',
  'components.share_board_bottom_sheet.title.how_to_share': 'Wie möchtest du teilen?',
  'components.show_all_button': 'Alle anzeigen',
  'components.show_less_button': 'Weniger anzeigen',
  'components.show_more_button': 'Mehr anzeigen',
  'components.space_rental.subtitle.add_ons': 'Extras',
  'components.space_rental.subtitle.cleaning': 'Reinigungsgebühr',
  'components.space_rental.subtitle.estimated_total': 'Geschätzter Gesamtpreis',
  'components.space_rental.subtitle.processing': 'Bearbeitungsgebühr',
  'components.space_rental.subtitle.sales_tax': 'Steuern',
  'components.space_rental.subtitle.total': 'Gesamt',
  'components.space_rental.subtitle.total_before_taxes': 'Gesamt vor Steuern',
  'components.space_rental.subtitle.total_including_taxes': 'Gesamt inkl. Steuern',
  'components.space_rental.title.price': 'Preis',
  'components.space_rental.title.space_rental': 'Raummiete',
  'components.space_rental.total': 'Raummiete gesamt',
  'components.space_rental.total_included': 'Raummiete inklusive',
  'components.space_rental_bottom_sheet.description':
    'Die Raummiete setzt sich aus den Stundenpreisen dieses Inserats und den Aufpreisen nach Teilnehmerzahl zusammen.',
  'components.space_rental_bottom_sheet.title': 'Raummiete',
  'components.space_rental_bottom_sheet_v2.cleaning.description':
    'Deckt die Reinigung des Raums nach deiner Buchung',
  'components.space_rental_bottom_sheet_v2.hourly_price.description':
    'Abhängig von Datum, Uhrzeit und Teilnehmerzahl',
  'components.split_payment_bottom_sheet.description':
    'Mit dieser Gebühr kannst du einen Teil deiner Buchung jetzt und den Rest später bezahlen.',
  'components.split_payment_bottom_sheet.title': 'Gebühr für Teilzahlung',
  'components.toasts.board_deleted.title': 'wurde gelöscht',
  'components.toasts.board_duplicated.title': 'wurde dupliziert',
  'components.toasts.calendar_availability.remind_later':
    'Wir erinnern dich später daran, deine Verfügbarkeit zu bestätigen.',
  'components.toasts.calendar_availability.success':
    'Danke, dass du deine Verfügbarkeit bestätigt hast.',
  'components.toasts.invited_collaborator.title.added': 'hinzugefügt',
  'components.toasts.invited_collaborator.title.multiple': 'Mitwirkende',
  'components.toasts.invited_collaborator.title.single': 'Mitwirkende Person',
  'components.toasts.listing_in_boards_message.button.undo': 'Rückgängig',
  'components.toasts.listing_in_boards_message.button.view': 'Ansehen',
  'components.toasts.listing_in_boards_message.title.removed.multiple':
    'Aus mehreren Merklisten entfernt',
  'components.toasts.listing_in_boards_message.title.removed.single': 'Entfernt aus {0}',
  'components.toasts.listing_in_boards_message.title.saved.multiple':
    'In mehreren Merklisten gespeichert',
  'components.toasts.listing_in_boards_message.title.saved.single': 'Gespeichert in {0}',
  'components.toasts.listing_in_boards_message.title.saved_and_removed': 'Änderungen gespeichert',
  'components.toasts.message_reported.title':
    'Danke für deine Meldung. Wir prüfen diese Nachricht anhand unserer Community-Richtlinien.',
  'components.total_price_bottom_sheet.button': 'Alles klar',
  'components.total_price_bottom_sheet.content':
    'Du siehst Gesamtpreise: Alle Gebühren sind enthalten, Steuern kommen hinzu.',
  'components.total_price_bottom_sheet.title': 'Gesamtpreise',
  'components.view_board_collaborators_sheet.creator': 'Ersteller',
  'components.view_board_collaborators_sheet.title': 'Mitwirkende',
}
