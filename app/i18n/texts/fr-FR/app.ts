export const app = {
  'app.minimum_version_modal.button.cancel': 'Pas maintenant',
  'app.minimum_version_modal.button.update': 'Mettre à jour',
  'app.minimum_version_modal.content':
    'Veuillez mettre à jour l’application pour profiter de nos nouveautés',
  'app.minimum_version_modal.title': 'Mise à jour requise',
}
