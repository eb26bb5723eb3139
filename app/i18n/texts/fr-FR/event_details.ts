export const eventDetails = {
  'event_details.avatar_panel.anonymous': 'Anonyme',
  'event_details.avatar_panel.notes':
    'Découvrez le lieu que j’ai réservé sur Corvantia. Dites-moi si vous pouvez venir !',
  'event_details.avatar_panel.organizer': 'Organisateur',
  'event_details.button.contact_support': 'Contacter l’assistance',
  'event_details.button.manage_booking': 'Gérer la réservation',
  'event_details.button.messaage_guest': 'Contacter le client',
  'event_details.button.messaage_host': 'Contacter l’hôte',
  'event_details.button.view_listing': 'Voir l’annonce',
  'event_details.button.view_profile': 'Voir le profil de {0}',
  'event_details.title.your_guest': 'Votre client',
  'event_details.title.your_host': 'Votre hôte',
}
