export const accountEditScreen = {
  'account_edit_screen.account_detail.label.add_phone_number': 'Add phone number',
  'account_edit_screen.account_detail.occupation': 'Organization',
  'account_edit_screen.account_detail.phone_banner.add': 'Add your number and never miss an update',
  'account_edit_screen.account_detail.phone_banner.verify': 'Your number needs to be verified',
  'account_edit_screen.account_detail.phone_number': 'Phone number',
  'account_edit_screen.action_button.save': 'Save',
  'account_edit_screen.navigation_header.add': 'Add',
  'account_edit_screen.navigation_header.close': 'Close',
  'account_edit_screen.navigation_header.save': 'Save',
  'account_edit_screen.profile_imagery.change': 'Edit Photo',
}
