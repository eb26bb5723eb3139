export const manageBooking = {
  'manage_booking.booking_details.accept_booking': 'Buchung annehmen',
  'manage_booking.booking_details.accept_offer': 'Angebot annehmen',
  'manage_booking.booking_details.accept_update': 'Änderung annehmen',
  'manage_booking.booking_details.add_ons': 'Extras',
  'manage_booking.booking_details.add_ons_bottom_sheet.max': 'max.',
  'manage_booking.booking_details.add_ons_bottom_sheet.taxes_fees': 'Steuern und Gebühren',
  'manage_booking.booking_details.add_ons_bottom_sheet.title': 'Details zu Extras',
  'manage_booking.booking_details.add_ons_total': 'Extras gesamt',
  'manage_booking.booking_details.attendees': 'Teilnehmer',
  'manage_booking.booking_details.booking_id': 'Buchungsnummer: {0}',
  'manage_booking.booking_details.checkbox_error':
    'Bitte akzeptiere die Hausregeln, um fortzufahren.',
  'manage_booking.booking_details.checkbox_label':
    'Ich habe die Hausregeln gelesen und akzeptiere sie.',
  'manage_booking.booking_details.cleaning': 'Reinigungsgebühr',
  'manage_booking.booking_details.current_total': 'Aktueller Gesamtpreis',
  'manage_booking.booking_details.decline': 'Ablehnen',
  'manage_booking.booking_details.fees': 'Gebühren',
  'manage_booking.booking_details.first_payment': 'Erste Zahlung',
  'manage_booking.booking_details.guest.summary_title': 'Zahlungsübersicht',
  'manage_booking.booking_details.guest.title': 'Beleg',
  'manage_booking.booking_details.guest_paid.expiration': 'gültig bis',
  'manage_booking.booking_details.guest_paid.processed': 'Verarbeitete Zahlungen',
  'manage_booking.booking_details.guest_paid.scheduled': 'Geplanter Betrag',
  'manage_booking.booking_details.guest_paid.upcoming': 'Anstehende Zahlungen',
  'manage_booking.booking_details.host.summary_title': 'Auszahlungsübersicht',
  'manage_booking.booking_details.host_note': 'Hinweis deines Gastgebers',
  'manage_booking.booking_details.host_rules_subtitle':
    'Bitte lies die Regeln dieses Raums, bevor du zusagst.',
  'manage_booking.booking_details.host_rules_title': 'Hausregeln',
  'manage_booking.booking_details.instead_of': 'Statt {0}',
  'manage_booking.booking_details.last_updated': 'Zuletzt aktualisiert: {0}',
  'manage_booking.booking_details.overtime': 'Zusätzliche Stunden',
  'manage_booking.booking_details.payment_statuses.authorized': 'Autorisiert',
  'manage_booking.booking_details.payment_statuses.canceled': 'Storniert',
  'manage_booking.booking_details.payment_statuses.captured': 'Bezahlt',
  'manage_booking.booking_details.payment_statuses.failed': 'Fehlgeschlagen',
  'manage_booking.booking_details.payment_statuses.held': 'Zurückgehalten',
  'manage_booking.booking_details.payment_statuses.released': 'Wieder freigegeben',
  'manage_booking.booking_details.payment_statuses.releasing': 'Wird wieder freigegeben',
  'manage_booking.booking_details.payment_statuses.scheduled': 'Geplant',
  'manage_booking.booking_details.payout': 'Auszahlung',
  'manage_booking.booking_details.payout_change': 'Änderung der Auszahlung',
  'manage_booking.booking_details.receipt': 'Beleg Nr. {0}',
  'manage_booking.booking_details.receipt_total': 'Gesamt',
  'manage_booking.booking_details.second_payment': 'Zweite Zahlung',
  'manage_booking.booking_details.service_fee': 'Servicegebühr',
  'manage_booking.booking_details.service_fee_bottom_sheet.description':
    'Mit dieser Gebühr bewirbt Corvantia deinen Raum und bietet Versicherung und Support für deine Buchungen.',
  'manage_booking.booking_details.service_fee_bottom_sheet.title': 'Servicegebühr',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_five': ' und der ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_four':
    'Community-Richtlinien',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_one':
    'Mit der Annahme dieser Buchung akzeptiere ich ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_seven':
    '. Mir ist bewusst, dass Corvantia nicht für Vorfälle haftet, die der Gast oder ein Teilnehmer verursacht.',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_six':
    'Stornierungs- und Erstattungsrichtlinie',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_three':
    ', einschließlich der ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_two':
    'Corvantias Servicevereinbarung',
  'manage_booking.booking_details.social_event_policy.confirmation.text_one':
    'Eine Versicherung des Gastes ist Pflicht gemäß ',
  'manage_booking.booking_details.social_event_policy.confirmation.text_three':
    '. Du kannst von deinem Gast einen Nachweis verlangen. Ohne ihn wird die Buchung storniert.',
  'manage_booking.booking_details.social_event_policy.confirmation.text_two':
    'Corvantias Servicevereinbarung',
  'manage_booking.booking_details.social_event_policy.is_appropriate':
    'Überlege, ob dieser Gast und die Aktivität zu deinem Raum passen.',
  'manage_booking.booking_details.social_event_policy.sensitive_items':
    'Entferne oder sichere alle empfindlichen Gegenstände.',
  'manage_booking.booking_details.social_event_policy.subtitle':
    'Bitte geh diese Checkliste durch, bevor du die Buchung annimmst.',
  'manage_booking.booking_details.social_event_policy.supervise':
    'Sorge dafür, dass jemand das Event vor Ort beaufsichtigt.',
  'manage_booking.booking_details.social_event_policy.title':
    'Du bist für die Sicherheit deines Raums und seiner Buchungen verantwortlich',
  'manage_booking.booking_details.subtotal': 'Zwischensumme',
  'manage_booking.booking_details.taxes': 'Steuern',
  'manage_booking.booking_details.total': 'Gesamt',
  'manage_booking.booking_details.venue_booking_total': 'Lokalbuchung gesamt',
  'manage_booking.booking_info_card.booking_details': 'Buchungs­details',
  'manage_booking.booking_info_card.booking_details.offer_submitted': 'Angebotsdetails',
  'manage_booking.booking_info_card.booking_details_pending': 'Geänderte Buchungsdetails',
  'manage_booking.calendar_updated.button': 'Im Kalender ansehen',
  'manage_booking.calendar_updated.caption': 'Nicht verfügbare Zeit',
  'manage_booking.calendar_updated.close': 'Schließen',
  'manage_booking.calendar_updated.description':
    'Wir haben diese Zeit in deinem Kalender als nicht verfügbar markiert.',
  'manage_booking.calendar_updated.more_days.many': '+ {0} weitere Tage',
  'manage_booking.calendar_updated.more_days.one': '+ {0} weiterer Tag',
  'manage_booking.calendar_updated.title': 'Kalender aktualisiert',
  'manage_booking.cancellation_details.activity_card.space': 'Raum',
  'manage_booking.cancellation_details.activity_card.title': 'Details zur Aktivität',
  'manage_booking.cancellation_details.breakdown.credit_bonus': 'Guthabenbonus',
  'manage_booking.cancellation_details.breakdown.new_payout': 'Neue Auszahlung',
  'manage_booking.cancellation_details.breakdown.no_refund': 'keine Erstattung',
  'manage_booking.cancellation_details.breakdown.service_fee': 'Servicegebühr',
  'manage_booking.cancellation_details.cancellation_reason.title': 'Grund der Stornierung',
  'manage_booking.cancellation_details.summary_title.payout': 'Auszahlungsübersicht',
  'manage_booking.cancellation_details.summary_title.refund': 'Erstattungsübersicht',
  'manage_booking.cancellation_details.title': 'Stornierungsdetails',
  'manage_booking.contact_support.team': 'Support-Team',
  'manage_booking.custom_offer.booking.current_label': 'Aktuell',
  'manage_booking.custom_offer.booking.gratuity': 'Trinkgeld',
  'manage_booking.custom_offer.booking.min_spend_amount': 'Mindestverzehr',
  'manage_booking.custom_offer.booking.new_label': 'Neu',
  'manage_booking.custom_offer.booking.space_rental_label': 'Raummiete',
  'manage_booking.custom_offer.checkout.guest_payout': 'Gast zahlt',
  'manage_booking.custom_offer.checkout.textarea.placeholder':
    'Erzähle deinem Gast von diesem Angebot...',
  'manage_booking.custom_offer.checkout.textarea.title': 'Nachricht an deinen Gast',
  'manage_booking.custom_offer.checkout.title': 'Prüfe dein Angebot',
  'manage_booking.custom_offer.checkout.whats_next': 'Wie geht es weiter?',
  'manage_booking.custom_offer.checkout.whats_next.invitation':
    'Dein Gast hat 7 Tage Zeit, um zu antworten, höchstens aber bis zum Beginn der Buchung. Danach läuft das Angebot ab.',
  'manage_booking.custom_offer.checkout.whats_next.message':
    'Dein Gast hat 7 Tage Zeit, um zu antworten, höchstens aber bis zum Beginn der Buchung. Läuft das Angebot ab oder wird es abgelehnt, bleibt die ursprüngliche Buchung bestehen.',
  'manage_booking.custom_offer.checkout.your_payout': 'Deine Auszahlung',
  'manage_booking.decline_booking.decline_reason.decline_on_behalf':
    'Der Gast hat mich gebeten abzulehnen',
  'manage_booking.decline_booking.decline_reason.incorrect_price':
    'Der Preis der Anfrage ist falsch',
  'manage_booking.decline_booking.decline_reason.minimum_hours':
    'Die Anfrage liegt unter unserer Mindestdauer',
  'manage_booking.decline_booking.decline_reason.not_a_fit':
    'Diese Aktivität passt nicht zu unserem Raum',
  'manage_booking.decline_booking.decline_reason.outside_op_hours':
    'Diese Anfrage liegt außerhalb unserer Öffnungszeiten',
  'manage_booking.decline_booking.decline_reason.space_unavailable':
    'Der Raum ist zu dieser Zeit nicht verfügbar',
  'manage_booking.decline_booking.decline_reason.too_many_people':
    'Der Raum ist für so viele Personen zu klein',
  'manage_booking.decline_booking.subtitle': 'Bitte sag uns, warum du diese Anfrage ablehnst.',
  'manage_booking.decline_booking.title': 'Buchung ablehnen',
  'manage_booking.decline_update_request.after_decline':
    'Wenn du ablehnst, bleibt deine ursprüngliche Buchung mit {0} bestätigt.',
  'manage_booking.decline_update_request.subtitle':
    'Bitte sag deinem Gast, warum du diese Änderung ablehnst.',
  'manage_booking.decline_update_request.subtitle_variant':
    'Bitte sag deinem Gastgeber, warum du ablehnst.',
  'manage_booking.decline_update_request.title': 'Änderung ablehnen',
  'manage_booking.decline_update_request.title_variant': 'Angebot ablehnen',
  'manage_booking.gone':
    'Diese Buchung gibt es nicht mehr, oder sie gehört zu einem anderen Konto.',
  'manage_booking.guest_status.accepted_accepted': 'Angenommen',
  'manage_booking.guest_status.accepted_heading': 'Deine Buchung ist bestätigt',
  'manage_booking.guest_status.cancelled_guest_content_1':
    'Diesmal hat es leider nicht gepasst. Du kannst unser Support-Team zu dieser Buchung kontaktieren oder andere Räume suchen.',
  'manage_booking.guest_status.cancelled_guest_heading': 'Du hast deine Buchung storniert',
  'manage_booking.guest_status.cancelled_host_cancellations':
    'Gastgeber stornieren nur selten. Du hast eine volle Erstattung erhalten und unser Support-Team hilft dir, einen neuen Raum zu finden.',
  'manage_booking.guest_status.cancelled_host_heading': '{0} hat deine Buchung storniert',
  'manage_booking.guest_status.declined_content':
    'Diesmal hat es leider nicht gepasst. Du kannst dem Gastgeber schreiben, deine Buchungsanfrage anpassen und erneut senden oder andere Räume suchen. Deine Kreditkarte wurde nicht belastet.',
  'manage_booking.guest_status.declined_heading': '{0} hat deine Buchungsanfrage abgelehnt',
  'manage_booking.guest_status.executed_content':
    'Deine Meinung zählt! Bitte bewerte deinen Aufenthalt im Raum von {0}. Privates Feedback kannst du unserem Support-Team senden.',
  'manage_booking.guest_status.executed_heading': 'Bewerte deinen Aufenthalt im Raum von {0}',
  'manage_booking.guest_status.expired_content':
    'Manchmal können Gastgeber nicht rechtzeitig antworten. Du kannst deine Buchungsanfrage anpassen und erneut senden oder andere Räume suchen. Deine Kreditkarte wurde nicht belastet.',
  'manage_booking.guest_status.expired_heading': 'Deine Buchungsanfrage ist abgelaufen',
  'manage_booking.guest_status.inquired_inquiry': 'Anfrage',
  'manage_booking.guest_status.inquiry_content':
    'Sag {0}, was du brauchst. Dein Raum ist noch nicht bestätigt und andere Gäste könnten ihn zuerst buchen.',
  'manage_booking.guest_status.invite_to_book.declined.subtitle':
    'Du kannst {0} um ein neues Angebot bitten oder eine neue Buchungsanfrage senden. Deine Kreditkarte wurde nicht belastet.',
  'manage_booking.guest_status.invite_to_book.declined.title':
    'Du hast das Angebot von {0} abgelehnt',
  'manage_booking.guest_status.invite_to_book.expired.subtitle':
    'Du hast nicht rechtzeitig geantwortet, daher ist das Angebot abgelaufen. Du kannst {0} um ein neues Angebot bitten oder eine neue Buchungsanfrage senden. Deine Kreditkarte wurde nicht belastet.',
  'manage_booking.guest_status.invite_to_book.expired.title': 'Das Angebot von {0} ist abgelaufen',
  'manage_booking.guest_status.invite_to_book.request.subtitle':
    'Du hast bis zu 7 Tage Zeit, um das Angebot zu prüfen. Es gilt erst, wenn du es annimmst. Wenn du etwas ändern möchtest, kannst du dem Gastgeber unten schreiben.',
  'manage_booking.guest_status.invite_to_book.request.title': '{0} lädt dich zur Buchung ein.',
  'manage_booking.guest_status.invite_to_book.withdrawn.subtitle':
    'Du kannst {0} um ein neues Angebot bitten oder eine neue Buchungsanfrage senden. Deine Kreditkarte wurde nicht belastet.',
  'manage_booking.guest_status.invite_to_book.withdrawn.title':
    '{0} hat das Angebot zurückgezogen.',
  'manage_booking.guest_status.offer_declined': 'Angebot abgelehnt',
  'manage_booking.guest_status.offer_expired': 'Angebot abgelaufen',
  'manage_booking.guest_status.offer_requested_guest_content':
    'Du hast bis zu 7 Tage Zeit, um das Angebot zu prüfen. Es gilt erst, wenn du es annimmst. Wenn du etwas ändern möchtest, kannst du dem Gastgeber unten schreiben.',
  'manage_booking.guest_status.offer_submitted_mobile_heading': 'Angebot offen',
  'manage_booking.guest_status.offer_submitted_review_button': 'Prüfen und buchen',
  'manage_booking.guest_status.offer_withdrawn': 'Angebot zurückgezogen',
  'manage_booking.guest_status.overdue.update_payment': 'Zahlungsmethode ändern',
  'manage_booking.guest_status.overdue_content':
    'Eine Zahlung von {0} für deine Buchung ist überfällig. Bitte ändere deine Zahlungsmethode und begleiche den Betrag so bald wie möglich, damit deine Buchung nicht storniert wird.',
  'manage_booking.guest_status.overdue_heading': 'Du hast einen offenen Betrag',
  'manage_booking.guest_status.requested_content':
    'Dein Gastgeber hat 2 Arbeitstage Zeit für eine Antwort, höchstens aber bis zum Beginn der Buchung (die meisten antworten viel schneller).',
  'manage_booking.guest_status.requested_heading': 'Du hast den Raum von {0} angefragt',
  'manage_booking.guest_status.update_requested_guest_content':
    '{0} hat 2 Arbeitstage Zeit, um die Änderung zu prüfen, höchstens aber bis zum Beginn der Buchung. Nach der Annahme gilt die Änderung. Wird sie abgelehnt oder ziehst du sie zurück, kannst du eine neue anfragen.',
  'manage_booking.guest_status.update_requested_guest_heading':
    'Du hast eine Änderung dieser Buchung angefragt',
  'manage_booking.guest_status.view_offer': 'Angebot ansehen',
  'manage_booking.guest_status.view_update_request': 'Änderungsanfrage ansehen',
  'manage_booking.guest_status.withdrawn_content':
    'Diesmal hat es leider nicht gepasst. Du kannst deine Buchungsanfrage anpassen und erneut senden oder andere Räume suchen. Deine Kreditkarte wurde nicht belastet.',
  'manage_booking.guest_status.withdrawn_heading': 'Du hast deine Buchungsanfrage zurückgezogen',
  'manage_booking.guest_update.checkout.submit': 'Änderung anfragen',
  'manage_booking.has_changed': 'Diese Buchung hat sich inzwischen geändert: {0}',
  'manage_booking.host_status.accepted_heading': 'Deine Buchung ist bestätigt',
  'manage_booking.host_status.cancel_booking': 'Buchung stornieren',
  'manage_booking.host_status.cancelled_guest_heading': '{0} hat diese Buchung storniert',
  'manage_booking.host_status.cancelled_host_content_1':
    'Das Corvantia-Team prüft diese Stornierung. Stornierungen von Sofortbuchungen sind unter bestimmten Umständen straffrei.',
  'manage_booking.host_status.cancelled_host_content_2': 'Mehr erfahren',
  'manage_booking.host_status.cancelled_host_content_3':
    'Stornierungen sind für Gäste sehr ärgerlich und können zu Strafen für dein Konto führen.',
  'manage_booking.host_status.cancelled_host_heading': 'Du hast die Buchung von {0} storniert',
  'manage_booking.host_status.contact_support': 'Corvantia-Support kontaktieren',
  'manage_booking.host_status.create_offer': 'Angebot senden',
  'manage_booking.host_status.declined_content':
    'Diesmal hat es leider nicht gepasst. Wenn du Details der Anfrage oder den Preis anpassen musst, kannst du {0} einen individuellen Preis anbieten.',
  'manage_booking.host_status.declined_heading': 'Du hast die Buchungsanfrage von {0} abgelehnt',
  'manage_booking.host_status.edit_offer': 'Angebot bearbeiten',
  'manage_booking.host_status.executed_completed_heading':
    'Deine Buchung mit {0} ist abgeschlossen',
  'manage_booking.host_status.expired_content':
    'Du hast nicht rechtzeitig geantwortet, daher ist die Anfrage abgelaufen. Abgelaufene Anfragen können die Sichtbarkeit deines Raums verringern. Du kannst {0} um eine neue Anfrage bitten oder einen individuellen Preis anbieten.',
  'manage_booking.host_status.expired_heading': 'Die Buchungsanfrage von {0} ist abgelaufen',
  'manage_booking.host_status.expires_in_hours.many': 'Läuft in {0} Std. ab',
  'manage_booking.host_status.expires_in_hours.one': 'Läuft in {0} Std. ab',
  'manage_booking.host_status.expires_in_minutes.many': 'Läuft in {0} Min. ab',
  'manage_booking.host_status.expires_in_minutes.one': 'Läuft in {0} Min. ab',
  'manage_booking.host_status.inquired_heading': '{0} hat eine Frage zu deinem Raum',
  'manage_booking.host_status.invite_to_book': 'Zur Buchung einladen',
  'manage_booking.host_status.invite_to_book.declined.subtitle': 'Angebot abgelehnt',
  'manage_booking.host_status.invite_to_book.declined.title': '{0} hat dein Angebot abgelehnt',
  'manage_booking.host_status.invite_to_book.expired.subtitle':
    '{0} hat nicht rechtzeitig geantwortet, daher ist das Angebot abgelaufen. Du kannst {0} einen neuen Preis anbieten oder eine Nachricht senden, um im Gespräch zu bleiben.',
  'manage_booking.host_status.invite_to_book.expired.title': 'Dein Angebot ist abgelaufen',
  'manage_booking.host_status.invite_to_book.request.subtitle':
    '{0} hat bis zu 7 Tage Zeit, um das Angebot zu prüfen. Nach der Annahme ist die Buchung bestätigt. Wird es abgelehnt oder ziehst du es zurück, kannst du ein neues Angebot erstellen.',
  'manage_booking.host_status.invite_to_book.request.title': 'Du hast {0} zur Buchung eingeladen',
  'manage_booking.host_status.invite_to_book.withdrawn.subtitle':
    'Diesmal hat es leider nicht gepasst. Du kannst {0} ein neues Angebot oder eine Nachricht senden, um im Gespräch zu bleiben.',
  'manage_booking.host_status.invite_to_book.withdrawn.title': 'Du hast dein Angebot zurückgezogen',
  'manage_booking.host_status.leave_review': 'Bewertung abgeben',
  'manage_booking.host_status.offer_requested_host_content':
    '{0} hat bis zu 7 Tage Zeit, um dieses Angebot zu prüfen und anzunehmen. Nach der Annahme gilt die Änderung. Wird es abgelehnt oder ziehst du es zurück, kannst du ein neues Angebot erstellen.',
  'manage_booking.host_status.overdue_content':
    'Eine Zahlung für diese Buchung ist überfällig. Wir haben {0} gebeten, eine andere Zahlungsmethode anzugeben.',
  'manage_booking.host_status.overdue_heading': '{0} hat einen offenen Betrag',
  'manage_booking.host_status.payment_refused':
    'Die Zahlung konnte nicht abgeschlossen werden, daher ist noch nichts bestätigt. Wir haben {0} gebeten, eine andere Zahlungsmethode anzugeben.',
  'manage_booking.host_status.requested.decline_booking_btn': 'Ablehnen',
  'manage_booking.host_status.requested_heading': '{0} möchte deinen Raum buchen',
  'manage_booking.host_status.review_booking_request': 'Buchungsanfrage prüfen',
  'manage_booking.host_status.review_custom_offer': 'Angebot prüfen',
  'manage_booking.host_status.review_update_request': 'Änderungsanfrage prüfen',
  'manage_booking.host_status.send_new_offer': 'Neues Angebot senden',
  'manage_booking.host_status.update_booking': 'Buchung ändern',
  'manage_booking.host_status.update_booking_additional_payment': 'Zusätzliche Zahlung',
  'manage_booking.host_status.update_booking_amount_paid': 'Bezahlter Betrag',
  'manage_booking.host_status.update_booking_due_now': 'Jetzt fällig',
  'manage_booking.host_status.update_booking_new_total': 'Neuer Gesamtpreis',
  'manage_booking.host_status.update_booking_potential_refund': 'Mögliche Erstattung',
  'manage_booking.host_status.update_requested_guest_content':
    'Du hast 2 Arbeitstage Zeit, um die Änderung zu prüfen, höchstens aber bis zum Beginn der Buchung. Sie gilt erst, wenn du sie annimmst.',
  'manage_booking.host_status.update_requested_guest_heading': '{0} möchte diese Buchung ändern',
  'manage_booking.host_status.update_requested_host_heading':
    'Du hast eine Änderung dieser Buchung angefragt',
  'manage_booking.host_status.view_booking_details': 'Buchungsdetails ansehen',
  'manage_booking.host_status.view_receipt': 'Beleg anzeigen',
  'manage_booking.host_status.withdraw_booking': 'Buchung zurückziehen',
  'manage_booking.host_status.withdraw_offer': 'Angebot zurückziehen',
  'manage_booking.host_status.withdraw_update': 'Änderung zurückziehen',
  'manage_booking.host_status.withdrawn_content':
    'Diesmal hat es leider nicht gepasst. Wenn {0} einen besonderen Preis braucht, kannst du ihn individuell anbieten.',
  'manage_booking.host_status.withdrawn_heading': '{0} hat die Buchungsanfrage zurückgezogen',
  'manage_booking.manage_payments.manage_link': 'Verwalten',
  'manage_booking.manage_payments.menu_link': 'Zahlungen ansehen und verwalten',
  'manage_booking.manage_payments.page_title': 'Zahlungen',
  'manage_booking.manage_payments.receipt_link': 'Beleg anzeigen',
  'manage_booking.update_accepted': 'Die Änderung wurde angenommen und gilt jetzt.',
  'manage_booking.update_dropped':
    'Die Änderung ist hinfällig. Die ursprüngliche Buchung bleibt bestätigt.',
  'manage_booking.update_booking.attendees.empty_error_message':
    'Bitte gib die Teilnehmerzahl ein.',
  'manage_booking.update_booking.attendees.max_error_message.many':
    'In diesem Raum sind bis zu {0} Teilnehmer erlaubt.',
  'manage_booking.update_booking.attendees.max_error_message.one':
    'In diesem Raum ist nur {0} Teilnehmer erlaubt.',
  'manage_booking.update_booking.booking_details.date_time_title': 'Datum und Uhrzeit',
  'manage_booking.update_booking.booking_details.subtitle':
    'Dein Gastgeber prüft alle Änderungen, bevor sie gelten.',
  'manage_booking.update_booking.booking_details.title': 'Ändere deine Buchung',
  'manage_booking.update_booking.error.withdraw_offer': 'Angebot konnte nicht zurückgezogen werden',
  'manage_booking.update_booking.error.withdraw_update':
    'Änderung konnte nicht zurückgezogen werden',
  'manage_booking.update_booking.price_card.new_price': 'Neuer Preis',
  'manage_booking.update_booking.price_card.original_price': 'Ursprünglicher Preis',
  'manage_booking.update_booking.price_card.price_difference': 'Preisunterschied',
  'manage_booking.update_payment.page_subtitle':
    'Ändere die Zahlungsmethode für deine geplante Zahlung von {0} am {1}.',
  'manage_booking.update_payment.page_title': 'Zahlungsmethode ändern',
  'manage_booking.update_payment.save_button': 'Zahlungsmethode speichern',
  'manage_booking.update_payment.saving_payment': 'Zahlungsmethode wird gespeichert',
}
