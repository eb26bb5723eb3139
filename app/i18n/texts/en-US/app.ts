export const app = {
  'app.minimum_version_modal.button.cancel': 'Not now',
  'app.minimum_version_modal.button.update': 'Update',
  'app.minimum_version_modal.content': 'Please update your app to use our new features',
  'app.minimum_version_modal.title': 'App update required',
}
