export const app = {
  'app.minimum_version_modal.button.cancel': 'Nicht jetzt',
  'app.minimum_version_modal.button.update': 'Aktualisieren',
  'app.minimum_version_modal.content':
    'Bitte aktualisiere die App, um unsere neuen Funktionen zu nutzen',
  'app.minimum_version_modal.title': 'App-Update erforderlich',
}
