export const bookings = {
  'bookings.cancel_booking.add_ons': 'Extras',
  'bookings.cancel_booking.are_you_sure': 'Möchtest du wirklich stornieren?',
  'bookings.cancel_booking.back': 'Zurück',
  'bookings.cancel_booking.button': 'Buchung stornieren',
  'bookings.cancel_booking.cancel_booking_corvantia_credit':
    'Mit „Buchung stornieren“ akzeptierst du die Erstattung als Corvantia-Guthaben und',
  'bookings.cancel_booking.cancel_for_corvantia_credit': 'Gegen Corvantia-Guthaben stornieren',
  'bookings.cancel_booking.cancel_for_corvantia_credit_incentive':
    'Gegen Corvantia-Guthaben + 20 % stornieren',
  'bookings.cancel_booking.cancel_for_credit': 'Gegen Guthaben + 20 % stornieren',
  'bookings.cancel_booking.cancellation_policy': 'Stornierungs- und Erstattungsrichtlinie',
  'bookings.cancel_booking.cleaning': 'Reinigungsgebühr',
  'bookings.cancel_booking.clicking_cancel_booking': 'Mit „Buchung stornieren“ akzeptierst du',
  'bookings.cancel_booking.corvantia_credit': 'Erstattung als Corvantia-Guthaben erhalten',
  'bookings.cancel_booking.corvantia_credit_incentive': 'Erhalte 20 % Bonusguthaben',
  'bookings.cancel_booking.corvantia_services_agreement': 'Corvantias Servicevereinbarung',
  'bookings.cancel_booking.credit_amount': 'Guthabenbetrag',
  'bookings.cancel_booking.credit_bonus': 'Guthabenbonus (+20 %)',
  'bookings.cancel_booking.credit_refund': 'Erstattung als Guthaben',
  'bookings.cancel_booking.day_to_event': '{0} Tag vor dem Event',
  'bookings.cancel_booking.days_to_event': '{0} Tage vor dem Event',
  'bookings.cancel_booking.easily_use_credit':
    'Löse dein Guthaben bei künftigen Buchungen einfach an der Kasse ein',
  'bookings.cancel_booking.excluding_fees': '*ohne Gebühren',
  'bookings.cancel_booking.first_payment_on': 'Erste Zahlung am {0}',
  'bookings.cancel_booking.full_refund': 'Volle Erstattung',
  'bookings.cancel_booking.guest_input_error':
    'Bitte gib eine Nachricht ein. Mindestens 6 Zeichen.',
  'bookings.cancel_booking.guest_will_be_refunded': 'Dein Gast erhält sofort eine Erstattung.',
  'bookings.cancel_booking.half_of_item': '{0} (50 %)',
  'bookings.cancel_booking.half_refund': '50 % Erstattung',
  'bookings.cancel_booking.if_you_cancel':
    'Storniere gegen Corvantia-Guthaben und erhalte 20 % Bonus auf deinen Erstattungsbetrag.',
  'bookings.cancel_booking.instantly_available': 'Sofort in deinem Corvantia-Konto verfügbar',
  'bookings.cancel_booking.learn_more': 'Mehr erfahren',
  'bookings.cancel_booking.need_to_cancel': 'Ich muss stornieren, weil...',
  'bookings.cancel_booking.no_refund': 'Keine Erstattung',
  'bookings.cancel_booking.no_thanks': 'Nein, danke',
  'bookings.cancel_booking.non_refundable_items': 'Nicht erstattbare Posten',
  'bookings.cancel_booking.non_refundable_items_due_to': 'Nicht erstattbare Posten laut',
  'bookings.cancel_booking.not_want_to_cancel': 'Ich möchte nicht stornieren',
  'bookings.cancel_booking.original_payment': 'Bezahlter Betrag',
  'bookings.cancel_booking.payment_details': 'Zahlungsdetails',
  'bookings.cancel_booking.please_review':
    'Bitte prüfe deine Erstattung, bevor du stornierst. Eine stornierte Buchung lässt sich nicht wiederherstellen.',
  'bookings.cancel_booking.previously_paid': 'Bereits bezahlt',
  'bookings.cancel_booking.processing': 'Bearbeitungsgebühr',
  'bookings.cancel_booking.processing_bottom_sheet.description':
    'Damit werden die Kosten für die Abwicklung deiner Zahlung und die Betreuung deiner Buchung gedeckt.',
  'bookings.cancel_booking.processing_bottom_sheet.title': 'Bearbeitungsgebühr',
  'bookings.cancel_booking.reason_for_guest_error':
    'Bitte gib eine Antwort ein. Mindestens 5 Zeichen',
  'bookings.cancel_booking.receive_a_bonus': 'Erhalte 20 % Bonus',
  'bookings.cancel_booking.receive_your_refund': 'Erstattung als Corvantia-Guthaben erhalten',
  'bookings.cancel_booking.refund': 'Erstattung',
  'bookings.cancel_booking.refund_amount': 'Erstattungsbetrag',
  'bookings.cancel_booking.refund_caption.amount_original_payment':
    'Deine Erstattung geht an deine ursprüngliche Zahlungsmethode zurück.',
  'bookings.cancel_booking.refund_caption.original_payment':
    'werden an deine ursprüngliche Zahlungsmethode zurückgezahlt. ',
  'bookings.cancel_booking.refund_caption.view_receipt': 'Beleg anzeigen',
  'bookings.cancel_booking.refund_caption.will_be_returned_to_credits':
    'werden deinem Corvantia-Guthaben gutgeschrieben.',
  'bookings.cancel_booking.refund_in_corvantia_credit':
    'Erhalte deine Erstattung als Corvantia-Guthaben und buche gleich deinen nächsten Raum.',
  'bookings.cancel_booking.refund_in_corvantia_credit_incentive':
    'Erhalte deine Erstattung als Corvantia-Guthaben und dazu 20 % Bonus für deine nächste Buchung.',
  'bookings.cancel_booking.refundable_items': 'Erstattbare Posten',
  'bookings.cancel_booking.second_payment_on': 'Zweite Zahlung am {0}',
  'bookings.cancel_booking.space_rental': 'Raummiete',
  'bookings.cancel_booking.staff_gratuity': 'Trinkgeld',
  'bookings.cancel_booking.tell_corvantia': 'Sag Corvantia, warum du stornierst',
  'bookings.cancel_booking.tell_your_guest': 'Sag deinem Gast, warum du stornierst',
  'bookings.cancel_booking.title':
    'Stornierungen sind für Gäste sehr ärgerlich und können zu Strafen für dein Konto führen.',
  'bookings.cancel_booking.total_refund': 'Erstattung gesamt',
  'bookings.cancel_booking.total_space_rental': 'Gesamt',
  'bookings.cancel_booking.upcoming_payment_banner': 'Deine anstehende Zahlung wird storniert',
  'bookings.cancel_booking.variants.booking_violates_rules':
    'Die Buchung verstößt gegen die Regeln meines Inserats',
  'bookings.cancel_booking.variants.incorrect_listing': 'Ich habe das falsche Inserat gebucht',
  'bookings.cancel_booking.variants.incorrect_listing_type':
    'Der Gast hat die falsche Inseratsart gebucht',
  'bookings.cancel_booking.variants.space_no_available': 'Mein Raum ist nicht mehr verfügbar',
  'bookings.cancel_booking.variants.space_no_longer': 'Der Raum passt nicht mehr zu meinem Event',
  'bookings.cancel_booking.variants.unfavorable_reviews':
    'Der Gast hat mehrere schlechte Bewertungen',
  'bookings.cancel_booking.variants.unresponsive_guest': 'Der Gast antwortet nicht',
  'bookings.cancel_booking.which_includes': 'einschließlich der',
  'bookings.cancel_booking.write_message': 'Schreib eine Nachricht an',
  'bookings.guest_list.button': 'Gästeliste anzeigen',
  'bookings.name.and': 'und',
  'bookings.name.more': 'weitere',
  'bookings.navigation_title.booking_details': 'Buchungs­details',
  'bookings.navigation_title.booking_update': 'Buchung ändern',
  'bookings.navigation_title.bookings': 'Buchungen',
  'bookings.navigation_title.guest_cancel_booking': 'Buchung stornieren',
  'bookings.navigation_title.host_cancel_booking': 'Buchung stornieren',
  'bookings.navigation_title.withdraw_booking': 'Buchung zurückziehen',
  'bookings.navigation_title.withdraw_update': 'Änderung zurückziehen',
  'bookings.no_content.authenticated':
    'Sobald eine Buchung abgeschlossen ist, findest du sie hier.',
  'bookings.no_content.button_text': 'Jetzt entdecken',
  'bookings.no_content.header': 'Keine anstehenden Buchungen',
  'bookings.no_content.not_authenticated':
    'Registriere dich, um deine anstehenden und angenommenen Buchungen zu sehen.',
  'bookings.no_content.upcoming.authenticated':
    'Sobald ein Gastgeber deine Buchung annimmt, findest du sie hier.',
  'bookings.rsvp.share': 'Sieh dir die Details an und sag zu oder ab.',
  'bookings.rsvp.title': 'Du bist eingeladen!',
  'bookings.rsvp_panel.button_text': 'Einladung ansehen',
  'bookings.text.completed': 'Abgeschlossen',
  'bookings.text.invite': 'Einladungen',
  'bookings.text.upcoming': 'Anstehend',
  'bookings.withdraw_booking.button': 'Buchung zurückziehen',
  'bookings.withdraw_booking.description':
    'Sag deinem Gastgeber, warum du deine Anfrage zurückziehst',
  'bookings.withdraw_booking.variants.another_space': 'Ich habe einen anderen Raum gefunden',
  'bookings.withdraw_booking.variants.cancelled_event': 'Mein Event fällt aus',
  'bookings.withdraw_booking.variants.dates_changing': 'Meine Termine ändern sich',
  'bookings.withdraw_booking.variants.expensive_addons': 'Die Extras sind zu teuer oder falsch.',
  'bookings.withdraw_booking.variants.expensive_space': 'Dieser Raum ist zu teuer',
  'bookings.withdraw_booking.variants.not_fit':
    'Mein Raum eignet sich nicht mehr für diese Aktivität',
  'bookings.withdraw_booking.variants.other': 'Anderer Grund',
  'bookings.withdraw_booking.variants.revise_offer': 'Ich muss dieses Angebot überarbeiten',
  'bookings.withdraw_booking.variants.revise_update': 'Ich muss diese Änderung überarbeiten',
  'bookings.withdraw_offer.button': 'Angebot zurückziehen',
  'bookings.withdraw_update_booking.button': 'Änderung zurückziehen',
  'bookings.withdraw_update_booking.description':
    'Sag deinem Gastgeber, warum du deine Änderung zurückziehst',
  'bookings.withdraw_update_booking.description_variant':
    'Sag deinem Gast, warum du dein Angebot zurückziehst',
  'bookings.withdraw_update_booking.error.withdraw_booking':
    'Buchung konnte nicht zurückgezogen werden',
  'bookings.withdraw_update_booking.subtitle': 'Deine ursprüngliche Buchung bleibt bestätigt.',
  'bookings.withdraw_update_booking.variants.another_update': 'Ich muss noch etwas anderes ändern',
}
