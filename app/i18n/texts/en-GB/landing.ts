export const landing = {
  'landing.list_item.earn_fifty': 'Refer a friend, earn £50',
}
