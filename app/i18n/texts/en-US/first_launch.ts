export const firstLaunch = {
  'first_launch.text_component.continue_as_guest': 'Continue as guest',
  'first_launch.text_component.find_space': 'Find a space for every moment',
  'first_launch.text_component.get_started': 'Get started',
  'first_launch.text_component.log_in': 'Log in',
  'first_launch.text_component.sign_up': 'Sign up',
}
