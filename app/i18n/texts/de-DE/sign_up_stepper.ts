export const signUpStepper = {
  'sign_up_stepper.buttons.titles.continue': 'Weiter',
  'sign_up_stepper.buttons.titles.finish': 'Fertigstellen',
  'sign_up_stepper.buttons.titles.resend_code': 'Code erneut senden',
  'sign_up_stepper.confirm_email.description':
    'An diese E-\u2060Mail-Adresse senden wir Buchungsbestätigungen und Neuigkeiten.',
  'sign_up_stepper.confirm_email.title': 'Bestätige deine E-\u2060Mail-Adresse',
  'sign_up_stepper.name.first_name': 'Vorname',
  'sign_up_stepper.name.last_name': 'Nachname',
  'sign_up_stepper.name.organization': 'Unternehmen',
  'sign_up_stepper.name.phone': 'Telefonnummer',
  'sign_up_stepper.name.profession': 'Beruf',
  'sign_up_stepper.name.title': 'Wie heißt du?',
  'sign_up_stepper.profession.description': 'Erzähle Gastgebern ein wenig mehr über dich.',
  'sign_up_stepper.profession.title': 'Was machst du beruflich?',
  'sign_up_stepper.profile_picture.description':
    'Gastgeber und Gäste wissen gern, wen sie treffen.',
  'sign_up_stepper.profile_picture.title': 'Profilfoto hinzufügen',
  'sign_up_stepper.verify_email.description':
    'Gib den 4-stelligen Code ein, den wir an deine E-\u2060Mail-Adresse gesendet haben.',
  'sign_up_stepper.verify_email.note': 'Es kann ein paar Minuten dauern, bis dein Code ankommt.',
  'sign_up_stepper.verify_email.placeholder': 'Bestätigungscode',
  'sign_up_stepper.verify_email.title': 'Bestätige deine E-\u2060Mail-Adresse',
  'sign_up_stepper.verify_phone.description':
    'Wir senden dir per SMS einen Code, um deine Nummer zu bestätigen. Es können Standardgebühren für Nachrichten und Daten anfallen.',
  'sign_up_stepper.verify_phone.title': 'Bestätige deine Telefonnummer',
  'sign_up_stepper.verify_phone_confirmation.description':
    'Gib den 4-stelligen Code ein, den wir an dein Telefon gesendet haben.',
  'sign_up_stepper.verify_phone_confirmation.title': 'Füge deine Telefonnummer hinzu',
}
