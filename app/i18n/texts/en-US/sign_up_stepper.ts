export const signUpStepper = {
  'sign_up_stepper.buttons.titles.continue': 'Continue',
  'sign_up_stepper.buttons.titles.finish': 'Finish',
  'sign_up_stepper.buttons.titles.resend_code': 'Resend code',
  'sign_up_stepper.confirm_email.description':
    'We’ll use this email to send you booking confirmations and updates.',
  'sign_up_stepper.confirm_email.title': 'Confirm your email',
  'sign_up_stepper.name.first_name': 'First name',
  'sign_up_stepper.name.last_name': 'Last name',
  'sign_up_stepper.name.organization': 'Organization',
  'sign_up_stepper.name.phone': 'Phone number',
  'sign_up_stepper.name.profession': 'Profession',
  'sign_up_stepper.name.title': 'What’s your name?',
  'sign_up_stepper.profession.description': 'Let hosts know a little more about you.',
  'sign_up_stepper.profession.title': 'What do you do?',
  'sign_up_stepper.profile_picture.description':
    'Hosts and guests like to know who they are meeting.',
  'sign_up_stepper.profile_picture.title': 'Add a profile photo',
  'sign_up_stepper.verify_email.description': 'Enter the 4-digit code we sent to your email.',
  'sign_up_stepper.verify_email.note': 'It may take a few minutes for your code to arrive.',
  'sign_up_stepper.verify_email.placeholder': 'Verification code',
  'sign_up_stepper.verify_email.title': 'Verify your email',
  'sign_up_stepper.verify_phone.description':
    'We’ll text you a code to verify your number. Standard message and data rates may apply.',
  'sign_up_stepper.verify_phone.title': 'Verify your phone number',
  'sign_up_stepper.verify_phone_confirmation.description':
    'Enter the 4-digit code we sent to your phone.',
  'sign_up_stepper.verify_phone_confirmation.title': 'Add your phone number',
}
