export const screensCheckout = {
  'screens.checkout.button.confirm_and_pay': 'Bestätigen und zahlen',
  'screens.checkout.button.pay_with': 'Zahlen mit',
  'screens.checkout.button.request_to_book': 'Buchung anfragen',
  // The soft hyphen lets the long word break on narrow screens.
  'screens.checkout.cancellation_policy.title': 'Stornierungs\u00adbedingungen',
  'screens.checkout.cancellation_policy_bottom_sheet.title': 'Stornierungs­bedingungen',
  'screens.checkout.errors.booking_duplicated.button.go_inbox': 'Zum Postfach',
  'screens.checkout.errors.booking_duplicated.button.got_it': 'Alles klar',
  'screens.checkout.errors.booking_duplicated.description':
    'Bitte sieh für Details in deinem Corvantia-Postfach nach.',
  'screens.checkout.errors.booking_duplicated.title': 'Deine Buchung wurde bereits gesendet.',
  'screens.checkout.errors.full_billing_address': 'Bitte füge eine Rechnungsadresse hinzu',
  'screens.checkout.hint.pay_today_new': 'Zahle heute {0} (inkl. {1} Gebühr), dann {2} am {3}.',
  'screens.checkout.hint.pay_today_new_without_fee': 'Zahle heute {0}, dann {1} am {2}.',
  'screens.checkout.label.add_billing_province': 'Rechnungsprovinz hinzufügen',
  'screens.checkout.label.choose_how_to_pay': 'Wähle, wie du zahlst',
  'screens.checkout.label.pay_in_full_amount': 'Jetzt {0} zahlen',
  'screens.checkout.label.pay_part_now': 'Teils jetzt, teils später zahlen',
  'screens.checkout.label.pay_part_now_line_item': 'Gebühr für Teilzahlung',
  'screens.checkout.label.pay_with_klarna': 'Mit Klarna zahlen',
  'screens.checkout.label.pay_with_klarna.description':
    'Zahle mit Klarna in Raten. Es können Zinsen anfallen',
  'screens.checkout.split_payment.hint.instant_booking':
    'Nach der Zahlung ist deine Buchung sofort bestätigt.',
  'screens.checkout.split_payment.hint.request_to_book':
    'Wenn du den Raum von {0} anfragst, wird der Betrag auf deiner Karte reserviert. Nimmt {1} an, ist deine Buchung bestätigt und deine Karte wird belastet.',
  'screens.checkout.split_payment.hint.request_to_book_for_credits':
    'Du zahlst diese Buchung mit deinem Guthaben. Nimmt {0} an, ist sie bestätigt, sonst bekommst du es zurück.',
  'screens.checkout.split_payment.hint.request_to_book_with_klarna':
    'Du zahlst diese Buchung mit Klarna. Nimmt {0} an, ist sie bestätigt, sonst zahlst du nichts.',
  'screens.checkout.t&c.text_four': 'Stornierungs- und Erstattungsrichtlinie.',
  'screens.checkout.t&c.text_one': 'Ich verstehe und akzeptiere ',
  'screens.checkout.t&c.text_three': ', einschließlich der ',
  'screens.checkout.t&c.text_two': 'Corvantias Servicevereinbarung',
  'screens.checkout.title.billing.country': 'Rechnungsland',
  'screens.checkout.title.billing_province': 'Rechnungsprovinz',
  'screens.checkout.title.corvantia_credits': 'Corvantia-Guthaben',
}
