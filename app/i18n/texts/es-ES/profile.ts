export const profile = {
  'profile.verify_state.success': 'Verificar',
}
