export const maintenanceModal = {
  'maintenance_modal.content': 'We are making some improvements and expect to be back at {0}',
  'maintenance_modal.content_variant': 'We are making some improvements and will be back soon',
  'maintenance_modal.disclaimer_1': 'Need help in the meantime? Visit our',
  'maintenance_modal.disclaimer_2': 'support portal',
  'maintenance_modal.title': 'We’ll be right back',
}
