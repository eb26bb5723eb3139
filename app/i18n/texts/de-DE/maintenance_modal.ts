export const maintenanceModal = {
  'maintenance_modal.content':
    'Wir arbeiten an Verbesserungen und sind voraussichtlich um {0} Uhr zurück',
  'maintenance_modal.content_variant': 'Wir arbeiten an Verbesserungen und sind bald zurück',
  'maintenance_modal.disclaimer_1': 'Brauchst du inzwischen Hilfe? Besuche unser',
  'maintenance_modal.disclaimer_2': 'Support-Portal',
  'maintenance_modal.title': 'Wir sind gleich zurück',
}
