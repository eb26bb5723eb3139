export const app = {
  'app.minimum_version_modal.button.cancel': 'Ahora no',
  'app.minimum_version_modal.button.update': 'Actualizar',
  'app.minimum_version_modal.content': 'Actualiza la aplicación para usar las nuevas funciones',
  'app.minimum_version_modal.title': 'Es necesario actualizar la aplicación',
}
