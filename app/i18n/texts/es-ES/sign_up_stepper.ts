export const signUpStepper = {
  'sign_up_stepper.buttons.titles.continue': 'Continuar',
  'sign_up_stepper.buttons.titles.finish': 'Finalizar',
  'sign_up_stepper.buttons.titles.resend_code': 'Reenviar código',
  'sign_up_stepper.confirm_email.description':
    'Usaremos este correo para enviarte confirmaciones y novedades de tus reservas.',
  'sign_up_stepper.confirm_email.title': 'Confirma tu correo electrónico',
  'sign_up_stepper.name.first_name': 'Nombre',
  'sign_up_stepper.name.last_name': 'Apellidos',
  'sign_up_stepper.name.organization': 'Organización',
  'sign_up_stepper.name.phone': 'Número de teléfono',
  'sign_up_stepper.name.profession': 'Profesión',
  'sign_up_stepper.name.title': '¿Cómo te llamas?',
  'sign_up_stepper.profession.description': 'Cuenta a los anfitriones un poco más sobre ti.',
  'sign_up_stepper.profession.title': '¿A qué te dedicas?',
  'sign_up_stepper.profile_picture.description':
    'A los anfitriones y a los clientes les gusta saber con quién van a tratar.',
  'sign_up_stepper.profile_picture.title': 'Añade una foto de perfil',
  'sign_up_stepper.verify_email.description':
    'Introduce el código de 4 cifras que te hemos enviado por correo.',
  'sign_up_stepper.verify_email.note': 'El código puede tardar unos minutos en llegar.',
  'sign_up_stepper.verify_email.placeholder': 'Código de verificación',
  'sign_up_stepper.verify_email.title': 'Verifica tu correo electrónico',
  'sign_up_stepper.verify_phone.description':
    'Te enviaremos un código por SMS para verificar tu número. Pueden aplicarse las tarifas habituales de mensajes y datos.',
  'sign_up_stepper.verify_phone.title': 'Verifica tu número de teléfono',
  'sign_up_stepper.verify_phone_confirmation.description':
    'Introduce el código de 4 cifras que te hemos enviado por SMS.',
  'sign_up_stepper.verify_phone_confirmation.title': 'Añade tu número de teléfono',
}
