export const checkoutScreen = {
  'checkout_screen.alcohol_consumed.label': 'Alkoholkonsum',
  'checkout_screen.billing.checkout': 'Zahlungsmethode hinzufügen',
  'checkout_screen.billing.select_province_message':
    'Bitte wähle deine Provinz oder dein Territorium, um fortzufahren.',
  'checkout_screen.corvantia_credits.applied': 'Eingesetzt:',
  'checkout_screen.corvantia_credits.apply': 'Einsetzen:',
  'checkout_screen.corvantia_credits.disabled':
    'Corvantia-Guthaben kannst du einsetzen, wenn du jetzt den ganzen Betrag zahlst.',
  'checkout_screen.corvantia_credits.to_booking': 'für diese Buchung',
  'checkout_screen.cv_credits.apply_credits': 'Guthaben einsetzen',
  'checkout_screen.cv_credits.remove': 'Entfernen',
  'checkout_screen.error.booking':
    'Wir konnten deine Karte nicht autorisieren, daher wurde deine Buchung nicht gesendet. Bitte prüfe deine Zahlungsmethode und versuche es erneut.',
  'checkout_screen.error.fraud_no_auth':
    'Wir konnten deine Zahlung nicht autorisieren. Bitte kontaktiere unser Support-Team, um deine Buchung abzuschließen.',
  'checkout_screen.errors.amount_changed':
    'Der Betrag hat sich inzwischen geändert, deshalb wurde nichts gesendet. Bitte prüfe ihn und versuche es erneut.',
  'checkout_screen.errors.booking_changed':
    'Die Buchung hat sich inzwischen geändert, deshalb wurde nichts gesendet. Bitte prüfe sie und versuche es erneut.',
  'checkout_screen.errors.failed_to_book_request':
    'Deine Buchungsanfrage konnte nicht gesendet werden. Bitte versuche es erneut.',
  'checkout_screen.errors.unable_to_process_request':
    'Wir können deine Anfrage gerade nicht bearbeiten. Bitte versuche es später erneut.',
}
