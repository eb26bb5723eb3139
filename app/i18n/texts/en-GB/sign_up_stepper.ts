export const signUpStepper = {
  'sign_up_stepper.name.organization': 'Organisation',
}
