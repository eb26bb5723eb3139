export const maintenanceModal = {
  'maintenance_modal.content': 'Estamos haciendo mejoras y esperamos volver a las {0}',
  'maintenance_modal.content_variant': 'Estamos haciendo mejoras y volveremos pronto',
  'maintenance_modal.disclaimer_1': '¿Necesitas ayuda mientras tanto? Visita nuestro',
  'maintenance_modal.disclaimer_2': 'portal de ayuda',
  'maintenance_modal.title': 'Volvemos enseguida',
}
