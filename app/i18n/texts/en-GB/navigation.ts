export const navigation = {
  'navigation.screen_title.verify_identity': 'Verify your identity',
}
