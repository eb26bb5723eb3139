export const components = {
  'components.add_ons.label.provided_by': 'Fourni par {0}',
  'components.add_ons.title': 'Options',
  'components.attendees.title': 'Participants',
  'components.attendees.title.add': 'Ajouter des participants',
  'components.attendees.title.enter': 'Indiquez le nombre de participants',
  'components.attendees.title.select': 'Sélectionnez le nombre de participants',
  'components.billing_address.change_address': 'Modifier',
  'components.billing_address.empty.button_label': 'Ajouter une adresse',
  'components.billing_address.title': 'Adresse de facturation',
  'components.boards_bottom_sheet.create_new_board': 'Créer un tableau',
  'components.boards_bottom_sheet.title': 'Vos tableaux',
  'components.cleaning_bottom_sheet.description':
    'Ces frais couvrent le ménage du lieu après votre réservation.',
  'components.cleaning_bottom_sheet.title': 'Frais de ménage',
  'components.date_and_time.error.start_time_in_past':
    'Cette heure de début est déjà passée. Veuillez en choisir une autre.',
  'components.date_and_time.extend_day.title': 'Ajouter une journée',
  'components.date_and_time.title': 'Date et heure',
  'components.discounts_bottom_sheet.description':
    'Les remises sont déjà comprises dans le sous-total ci-dessus.',
  'components.gratuity_bottom_sheet.description':
    'Le pourboire est inclus d’avance afin que le personnel soit rémunéré équitablement. Aucuns frais de service ni taxes ne s’y appliquent.',
  'components.gratuity_bottom_sheet.title': 'Pourboire',
  'components.host_badge.label': 'Hôte Dravel',
  'components.host_message.text_area.placeholder': 'Présentez-vous et parlez de votre projet à {0}',
  'components.learn_more_button': 'En savoir plus',
  'components.list_item.label.dravel_host': 'Hôte Dravel',
  'components.list_item.label.instant_book': 'Réservation instantanée',
  'components.load_failure.message': 'Le chargement a échoué.',
  'components.load_failure.try_again': 'Réessayer',
  'components.menu_actions.label': 'Plus d’options',
  'components.next_button': 'Suivant',
  'components.payments.app_needed': 'Cela n’est possible que dans notre application mobile.',
  'components.prepaid_menu_bottom_sheet.description':
    'La réservation de cet établissement comprend un crédit pour des repas, des boissons ou les deux. Il s’agit du montant minimum requis pour réserver cet établissement. ',
  'components.prepaid_menu_bottom_sheet.title': 'Crédit repas et boissons',
  'components.price_details.add_ons_bottom_sheet.title': 'Options',
  'components.price_details.prepaid_menu.subtitle': 'Crédit repas et boissons',
  'components.price_details.total_before_tax': 'Total hors taxes',
  'components.price_details.total_including_tax': 'Total taxes comprises',
  'components.price_details_bottom_sheet.calculated_at_checkout': 'Calculé au moment du paiement',
  'components.price_details_bottom_sheet.title': 'Détail du prix',
  'components.processing_bottom_sheet.title': 'Frais de service',
  'components.processing_bottom_sheet_v2.description':
    'Ces frais couvrent le traitement de votre transaction et l’assistance liée à votre réservation.',
  'components.read_more_button.read_less': 'Afficher moins',
  'components.read_more_button.read_more': 'Lire la suite',
  'components.screen_loader.button.go_back': 'Retour',
  'components.screen_loader.button.wait': 'Patienter',
  'components.screen_loader.message': 'Un problème de connexion empêche le chargement de ce lieu.',
  'components.screen_loader.problem': 'Connexion',
  'components.screen_reader.loading_text': 'Votre demande est en cours d’envoi',
  'components.share_board_bottom_sheet.collaborators.view_collaborators':
    'Voir les collaborateurs ({0})',
  'components.share_board_bottom_sheet.not_now': 'Pas maintenant',
  'components.share_board_bottom_sheet.option.add_collaborators.description':
    'Les collaborateurs peuvent consulter, commenter, voter, ajouter et retirer des lieux, et partager ce tableau.',
  'components.share_board_bottom_sheet.option.add_collaborators.title':
    'Ajouter des collaborateurs',
  'components.share_board_bottom_sheet.option.share_link.description':
    'Toute personne disposant du lien peut voir les lieux actuels et futurs de ce tableau.',
  'components.share_board_bottom_sheet.option.share_link.title':
    'Partager un lien en lecture seule',
  'components.share_board_bottom_sheet.saved_to': 'Enregistré dans {0}',
  'components.share_board_bottom_sheet.title': 'Partagez votre nouveau tableau',
  'components.share_board_bottom_sheet.title.how_to_share': 'Comment souhaitez-vous partager ?',
  'components.show_all_button': 'Tout afficher',
  'components.show_less_button': 'Afficher moins',
  'components.show_more_button': 'Afficher plus',
  'components.space_rental.subtitle.add_ons': 'Options',
  'components.space_rental.subtitle.cleaning': 'Frais de ménage',
  'components.space_rental.subtitle.estimated_total': 'Estimation du total',
  'components.space_rental.subtitle.processing': 'Frais de service',
  'components.space_rental.subtitle.sales_tax': 'Taxes',
  'components.space_rental.subtitle.total': 'Total',
  'components.space_rental.subtitle.total_before_taxes': 'Total hors taxes',
  'components.space_rental.subtitle.total_including_taxes': 'Total taxes comprises',
  'components.space_rental.title.price': 'Prix',
  'components.space_rental.title.space_rental': 'Location du lieu',
  'components.space_rental.total': 'Total location du lieu',
  'components.space_rental.total_included': 'Location du lieu incluse',
  'components.space_rental_bottom_sheet.description':
    'Le prix de la location du lieu réunit les tarifs horaires de cette annonce et ses suppléments selon le nombre de participants.',
  'components.space_rental_bottom_sheet.title': 'Location du lieu',
  'components.space_rental_bottom_sheet_v2.cleaning.description':
    'Couvre le ménage du lieu après votre réservation',
  'components.space_rental_bottom_sheet_v2.hourly_price.description':
    'Selon vos dates, vos horaires et le nombre de participants',
  'components.split_payment_bottom_sheet.description':
    'Ces frais vous permettent de payer une partie de votre réservation maintenant et le reste plus tard.',
  'components.split_payment_bottom_sheet.title': 'Frais de paiement en deux fois',
  'components.toasts.board_deleted.title': 'a été supprimé',
  'components.toasts.board_duplicated.title': 'a été dupliqué',
  'components.toasts.calendar_availability.remind_later':
    'Nous vous rappellerons plus tard de confirmer vos disponibilités.',
  'components.toasts.calendar_availability.success': 'Merci d’avoir confirmé vos disponibilités.',
  'components.toasts.invited_collaborator.title.added': 'sur votre tableau',
  'components.toasts.invited_collaborator.title.multiple': 'Nouveaux collaborateurs',
  'components.toasts.invited_collaborator.title.single': 'Nouveau collaborateur',
  'components.toasts.listing_in_boards_message.button.undo': 'Annuler',
  'components.toasts.listing_in_boards_message.button.view': 'Voir',
  'components.toasts.listing_in_boards_message.title.removed.multiple':
    'Retiré de plusieurs tableaux',
  'components.toasts.listing_in_boards_message.title.removed.single': 'Retiré de {0}',
  'components.toasts.listing_in_boards_message.title.saved.multiple':
    'Enregistré dans plusieurs tableaux',
  'components.toasts.listing_in_boards_message.title.saved.single': 'Enregistré dans {0}',
  'components.toasts.listing_in_boards_message.title.saved_and_removed':
    'Modifications enregistrées',
  'components.toasts.message_reported.title':
    'Merci pour votre signalement. Nous examinerons ce message selon nos Règles de la communauté.',
  'components.total_price_bottom_sheet.button': 'Compris',
  'components.total_price_bottom_sheet.content':
    'Les prix affichés sont des totaux, tous frais compris, hors taxes.',
  'components.total_price_bottom_sheet.title': 'Prix totaux',
  'components.view_board_collaborators_sheet.creator': 'Créateur',
  'components.view_board_collaborators_sheet.title': 'Collaborateurs',
}
