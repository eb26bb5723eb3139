export const maintenanceModal = {
  'maintenance_modal.content': 'Nous apportons quelques améliorations et serons de retour vers {0}',
  'maintenance_modal.content_variant':
    'Nous apportons quelques améliorations et serons bientôt de retour',
  'maintenance_modal.disclaimer_1': 'Besoin d’aide en attendant ? Consultez notre',
  'maintenance_modal.disclaimer_2': 'portail d’assistance',
  'maintenance_modal.title': 'Nous revenons tout de suite',
}
