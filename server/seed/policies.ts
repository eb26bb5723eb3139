export const cancellationPolicies = [
  {
    id: 'very_flexible',
    title: 'Very flexible',
    description: 'Guests may cancel until 24 hours before the event start time for a full refund.',
  },
  {
    id: 'flexible',
    title: 'Flexible',
    description:
      'Guests may cancel until 7 days before the event start time for a full refund, and until 24 hours before it for half of the amount.',
  },
  {
    id: 'standard',
    title: 'Standard 30 day',
    description:
      'Guests may cancel until 30 days before the event start time for a full refund, and until 7 days before it for half of the amount.',
  },
  {
    id: 'standard_90',
    title: 'Standard 90 day',
    description:
      'Guests may cancel until 90 days before the event start time for a full refund, and until 14 days before it for half of the amount.',
  },
]

const category = (id: string, display_string: string, names: string[]) => ({
  id,
  display_string,
  names: names.map((name) => ({
    id: name.toLowerCase().replace(/\W+/g, '_'),
    display_string: name,
  })),
})

const categories = [
  category('food_and_beverage', 'Food and drink', [
    'Catering',
    'Coffee and tea',
    'Bar service',
    'Snacks',
  ]),
  category('equipment', 'Equipment', ['Lighting', 'Backdrops', 'Projector', 'Sound system']),
  category('staff', 'Staff', ['Event manager', 'Photo assistant', 'Security', 'Bartender']),
  category('furniture', 'Furniture', ['Chairs', 'Tables', 'Lounge set']),
  category('services', 'Services', ['Extra cleaning', 'Parking', 'Early access']),
  category('other', 'Other', []),
]

export const addonCategories = {
  categories: categories.map(({ id, display_string }) => ({ id, display_string })),
  subcategories: Object.fromEntries(categories.map(({ id, names }) => [id, names])),
}
