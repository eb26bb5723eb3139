export const firstLaunch = {
  'first_launch.text_component.continue_as_guest': 'Continuer sans compte',
  'first_launch.text_component.find_space': 'Trouvez un lieu pour chaque moment',
  'first_launch.text_component.get_started': 'Commencer',
  'first_launch.text_component.log_in': 'Se connecter',
  'first_launch.text_component.sign_up': 'S’inscrire',
}
