export const bookings = {
  'bookings.cancel_booking.add_ons': 'Options',
  'bookings.cancel_booking.are_you_sure': 'Voulez-vous vraiment annuler ?',
  'bookings.cancel_booking.back': 'Retour',
  'bookings.cancel_booking.button': 'Annuler la réservation',
  'bookings.cancel_booking.cancel_booking_corvantia_credit':
    'En cliquant sur Annuler la réservation, vous acceptez d’être remboursé en Crédit Corvantia ainsi que',
  'bookings.cancel_booking.cancel_for_corvantia_credit': 'Annuler contre du Crédit Corvantia',
  'bookings.cancel_booking.cancel_for_corvantia_credit_incentive':
    'Annuler contre du Crédit Corvantia + 20 %',
  'bookings.cancel_booking.cancel_for_credit': 'Annuler contre crédit + 20 %',
  'bookings.cancel_booking.cancellation_policy': 'les Conditions d’annulation et de remboursement',
  'bookings.cancel_booking.cleaning': 'Frais de ménage',
  'bookings.cancel_booking.clicking_cancel_booking':
    'En cliquant sur Annuler la réservation, vous acceptez',
  'bookings.cancel_booking.corvantia_credit': 'Être remboursé en Crédit Corvantia',
  'bookings.cancel_booking.corvantia_credit_incentive': 'Recevez un bonus de crédit de 20 %',
  'bookings.cancel_booking.corvantia_services_agreement': 'le Contrat de service Corvantia',
  'bookings.cancel_booking.credit_amount': 'Montant du crédit',
  'bookings.cancel_booking.credit_bonus': 'Bonus de crédit (+20 %)',
  'bookings.cancel_booking.credit_refund': 'remboursé en crédit',
  'bookings.cancel_booking.day_to_event': '{0} jour avant l’événement',
  'bookings.cancel_booking.days_to_event': '{0} jours avant l’événement',
  'bookings.cancel_booking.easily_use_credit':
    'Utilisez facilement votre crédit lors du paiement d’une prochaine réservation',
  'bookings.cancel_booking.excluding_fees': '*hors frais',
  'bookings.cancel_booking.first_payment_on': 'Premier paiement le {0}',
  'bookings.cancel_booking.full_refund': 'Remboursement intégral',
  'bookings.cancel_booking.guest_input_error':
    'Veuillez saisir un message d’au moins 6 caractères.',
  'bookings.cancel_booking.guest_will_be_refunded': 'Votre client sera immédiatement remboursé.',
  'bookings.cancel_booking.half_of_item': '{0} (50 %)',
  'bookings.cancel_booking.half_refund': 'Remboursement à 50 %',
  'bookings.cancel_booking.if_you_cancel':
    'Choisissez plutôt du Crédit Corvantia et recevez un bonus de 20 % en plus du montant remboursé.',
  'bookings.cancel_booking.instantly_available':
    'Disponible immédiatement sur votre compte Corvantia',
  'bookings.cancel_booking.learn_more': 'En savoir plus',
  'bookings.cancel_booking.need_to_cancel': 'Je dois annuler parce que...',
  'bookings.cancel_booking.no_refund': 'Aucun remboursement',
  'bookings.cancel_booking.no_thanks': 'Non merci',
  'bookings.cancel_booking.non_refundable_items': 'Éléments non remboursables',
  'bookings.cancel_booking.non_refundable_items_due_to': 'Éléments non remboursables selon les',
  'bookings.cancel_booking.not_want_to_cancel': 'Je ne veux pas annuler',
  'bookings.cancel_booking.original_payment': 'Montant payé',
  'bookings.cancel_booking.payment_details': 'Détails du paiement',
  'bookings.cancel_booking.please_review':
    'Veuillez vérifier votre remboursement avant d’annuler. Une réservation annulée ne peut pas être rétablie.',
  'bookings.cancel_booking.previously_paid': 'Déjà payé',
  'bookings.cancel_booking.processing': 'Frais de service',
  'bookings.cancel_booking.processing_bottom_sheet.description':
    'Ces frais permettent à Corvantia de traiter votre transaction et de vous accompagner pour votre réservation.',
  'bookings.cancel_booking.processing_bottom_sheet.title': 'Frais de service',
  'bookings.cancel_booking.reason_for_guest_error':
    'Veuillez saisir une réponse d’au moins 5 caractères',
  'bookings.cancel_booking.receive_a_bonus': 'Recevez un bonus de 20 %',
  'bookings.cancel_booking.receive_your_refund': 'Être remboursé en Crédits Corvantia',
  'bookings.cancel_booking.refund': 'remboursé',
  'bookings.cancel_booking.refund_amount': 'Montant remboursé',
  'bookings.cancel_booking.refund_caption.amount_original_payment':
    'Le remboursement sera versé sur votre moyen de paiement d’origine.',
  'bookings.cancel_booking.refund_caption.original_payment':
    'seront reversés sur votre moyen de paiement d’origine. ',
  'bookings.cancel_booking.refund_caption.view_receipt': 'Voir le reçu',
  'bookings.cancel_booking.refund_caption.will_be_returned_to_credits':
    'seront reversés sur vos Crédits Corvantia.',
  'bookings.cancel_booking.refund_in_corvantia_credit':
    'Recevez votre remboursement en Crédit Corvantia et réservez tout de suite votre prochain lieu.',
  'bookings.cancel_booking.refund_in_corvantia_credit_incentive':
    'Recevez votre remboursement en Crédit Corvantia et nous ajouterons un bonus de 20 % pour votre prochaine réservation.',
  'bookings.cancel_booking.refundable_items': 'Éléments remboursables',
  'bookings.cancel_booking.second_payment_on': 'Second paiement le {0}',
  'bookings.cancel_booking.space_rental': 'Location du lieu',
  'bookings.cancel_booking.staff_gratuity': 'Pourboire du personnel',
  'bookings.cancel_booking.tell_corvantia': 'Dites à Corvantia pourquoi vous annulez',
  'bookings.cancel_booking.tell_your_guest': 'Dites à votre client pourquoi vous annulez',
  'bookings.cancel_booking.title':
    'Une annulation est très pénible pour les clients et peut entraîner des pénalités sur votre compte.',
  'bookings.cancel_booking.total_refund': 'Total du remboursement',
  'bookings.cancel_booking.total_space_rental': 'Total',
  'bookings.cancel_booking.upcoming_payment_banner': 'Votre paiement à venir sera annulé',
  'bookings.cancel_booking.variants.booking_violates_rules':
    'La réservation enfreint les règles affichées sur mon annonce',
  'bookings.cancel_booking.variants.incorrect_listing': 'J’ai réservé la mauvaise annonce',
  'bookings.cancel_booking.variants.incorrect_listing_type':
    'Le client a réservé le mauvais type d’annonce',
  'bookings.cancel_booking.variants.space_no_available': 'Mon lieu n’est plus disponible',
  'bookings.cancel_booking.variants.space_no_longer': 'Le lieu ne convient plus à mon événement',
  'bookings.cancel_booking.variants.unfavorable_reviews': 'Le client a plusieurs avis défavorables',
  'bookings.cancel_booking.variants.unresponsive_guest': 'Le client ne répond pas',
  'bookings.cancel_booking.which_includes': 'qui comprend',
  'bookings.cancel_booking.write_message': 'Écrire un message à',
  'bookings.guest_list.button': 'Voir la liste des invités',
  'bookings.name.and': 'et',
  'bookings.name.more': 'de plus',
  'bookings.navigation_title.booking_details': 'Détails de la réservation',
  'bookings.navigation_title.booking_update': 'Modifier la réservation',
  'bookings.navigation_title.bookings': 'Réservations',
  'bookings.navigation_title.guest_cancel_booking': 'Annuler la réservation',
  'bookings.navigation_title.host_cancel_booking': 'Annuler la réservation',
  'bookings.navigation_title.withdraw_booking': 'Retirer la demande',
  'bookings.navigation_title.withdraw_update': 'Retirer la modification',
  'bookings.no_content.authenticated':
    'Les détails de vos réservations terminées s’afficheront ici.',
  'bookings.no_content.button_text': 'Explorer',
  'bookings.no_content.header': 'Aucune réservation à venir',
  'bookings.no_content.not_authenticated':
    'Inscrivez-vous pour voir vos réservations à venir et acceptées.',
  'bookings.no_content.upcoming.authenticated':
    'Dès qu’un hôte aura accepté votre réservation, ses détails s’afficheront ici.',
  'bookings.rsvp.share': 'Consultez les détails et dites à l’organisateur si vous pouvez venir.',
  'bookings.rsvp.title': 'Vous avez reçu une invitation !',
  'bookings.rsvp_panel.button_text': 'Voir l’invitation',
  'bookings.text.completed': 'Terminées',
  'bookings.text.invite': 'Invitations',
  'bookings.text.upcoming': 'À venir',
  'bookings.withdraw_booking.button': 'Retirer la demande',
  'bookings.withdraw_booking.description': 'Dites à votre hôte pourquoi vous retirez votre demande',
  'bookings.withdraw_booking.variants.another_space': 'J’ai trouvé un autre lieu',
  'bookings.withdraw_booking.variants.cancelled_event': 'Mon événement est annulé',
  'bookings.withdraw_booking.variants.dates_changing': 'Mes dates changent',
  'bookings.withdraw_booking.variants.expensive_addons':
    'Les options sont trop chères ou incorrectes.',
  'bookings.withdraw_booking.variants.expensive_space': 'Ce lieu est trop cher',
  'bookings.withdraw_booking.variants.not_fit': 'Mon lieu ne convient plus à cette activité',
  'bookings.withdraw_booking.variants.other': 'Autre',
  'bookings.withdraw_booking.variants.revise_offer': 'Je dois revoir cette offre',
  'bookings.withdraw_booking.variants.revise_update': 'Je dois revoir cette modification',
  'bookings.withdraw_offer.button': 'Retirer l’offre',
  'bookings.withdraw_update_booking.button': 'Retirer la modification',
  'bookings.withdraw_update_booking.description':
    'Dites à votre hôte pourquoi vous retirez votre modification',
  'bookings.withdraw_update_booking.description_variant':
    'Dites à votre client pourquoi vous retirez votre offre',
  'bookings.withdraw_update_booking.error.withdraw_booking': 'La demande n’a pas pu être retirée',
  'bookings.withdraw_update_booking.subtitle': 'Votre réservation initiale restera confirmée.',
  'bookings.withdraw_update_booking.variants.another_update':
    'Je dois faire une autre modification',
}
