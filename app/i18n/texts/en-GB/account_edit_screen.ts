export const accountEditScreen = {
  'account_edit_screen.account_detail.occupation': 'Organisation',
  'account_edit_screen.profile_imagery.change': 'Edit photo',
}
