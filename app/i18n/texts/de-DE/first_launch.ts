export const firstLaunch = {
  'first_launch.text_component.continue_as_guest': 'Als Gast fortfahren',
  'first_launch.text_component.find_space': 'Finde Räume für jeden Moment',
  'first_launch.text_component.get_started': 'Los geht’s',
  'first_launch.text_component.log_in': 'Anmelden',
  'first_launch.text_component.sign_up': 'Registrieren',
}
