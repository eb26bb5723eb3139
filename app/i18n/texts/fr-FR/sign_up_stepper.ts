export const signUpStepper = {
  'sign_up_stepper.buttons.titles.continue': 'Continuer',
  'sign_up_stepper.buttons.titles.finish': 'Terminer',
  'sign_up_stepper.buttons.titles.resend_code': 'Renvoyer le code',
  'sign_up_stepper.confirm_email.description':
    'Nous utiliserons cette adresse pour vous envoyer les confirmations et les nouvelles de vos réservations.',
  'sign_up_stepper.confirm_email.title': 'Confirmez votre e-\u2060mail',
  'sign_up_stepper.name.first_name': 'Prénom',
  'sign_up_stepper.name.last_name': 'Nom',
  'sign_up_stepper.name.organization': 'Entreprise',
  'sign_up_stepper.name.phone': 'Numéro de téléphone',
  'sign_up_stepper.name.profession': 'Profession',
  'sign_up_stepper.name.title': 'Comment vous appelez-vous ?',
  'sign_up_stepper.profession.description': 'Parlez un peu de vous aux hôtes.',
  'sign_up_stepper.profession.title': 'Que faites-vous dans la vie ?',
  'sign_up_stepper.profile_picture.description':
    'Les hôtes et les clients aiment savoir qui ils vont rencontrer.',
  'sign_up_stepper.profile_picture.title': 'Ajoutez une photo de profil',
  'sign_up_stepper.verify_email.description':
    'Saisissez le code à 4 chiffres envoyé à votre adresse e-\u2060mail.',
  'sign_up_stepper.verify_email.note': 'La réception du code peut prendre quelques minutes.',
  'sign_up_stepper.verify_email.placeholder': 'Code de vérification',
  'sign_up_stepper.verify_email.title': 'Vérifiez votre e-\u2060mail',
  'sign_up_stepper.verify_phone.description':
    'Nous vous enverrons un code par SMS pour vérifier votre numéro. Les tarifs standard des messages et des données peuvent s’appliquer.',
  'sign_up_stepper.verify_phone.title': 'Vérifiez votre numéro de téléphone',
  'sign_up_stepper.verify_phone_confirmation.description':
    'Saisissez le code à 4 chiffres envoyé à votre téléphone.',
  'sign_up_stepper.verify_phone_confirmation.title': 'Ajoutez votre numéro de téléphone',
}
