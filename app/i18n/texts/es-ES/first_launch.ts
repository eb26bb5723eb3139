export const firstLaunch = {
  'first_launch.text_component.continue_as_guest': 'Continuar sin cuenta',
  'first_launch.text_component.find_space': 'Un espacio para cada momento',
  'first_launch.text_component.get_started': 'Empezar',
  'first_launch.text_component.log_in': 'Iniciar sesión',
  'first_launch.text_component.sign_up': 'Registrarse',
}
