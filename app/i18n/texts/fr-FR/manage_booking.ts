export const manageBooking = {
  'manage_booking.booking_details.accept_booking': 'Accepter la réservation',
  'manage_booking.booking_details.accept_offer': 'Accepter l’offre',
  'manage_booking.booking_details.accept_update': 'Accepter la modification',
  'manage_booking.booking_details.add_ons': 'Options',
  'manage_booking.booking_details.add_ons_bottom_sheet.max': 'max.',
  'manage_booking.booking_details.add_ons_bottom_sheet.taxes_fees': 'Taxes et frais',
  'manage_booking.booking_details.add_ons_bottom_sheet.title': 'Détails des options',
  'manage_booking.booking_details.add_ons_total': 'Total des options',
  'manage_booking.booking_details.attendees': 'Participants',
  'manage_booking.booking_details.booking_id': 'Nº de réservation : {0}',
  'manage_booking.booking_details.checkbox_error':
    'Veuillez accepter les règles de l’hôte pour continuer.',
  'manage_booking.booking_details.checkbox_label': 'J’ai lu et j’accepte les règles de l’hôte.',
  'manage_booking.booking_details.cleaning': 'Frais de ménage',
  'manage_booking.booking_details.current_total': 'Total actuel',
  'manage_booking.booking_details.decline': 'Refuser',
  'manage_booking.booking_details.fees': 'Frais',
  'manage_booking.booking_details.first_payment': 'Premier paiement',
  'manage_booking.booking_details.guest.summary_title': 'Récapitulatif du paiement',
  'manage_booking.booking_details.guest.title': 'Reçu',
  'manage_booking.booking_details.guest_paid.expiration': 'exp.',
  'manage_booking.booking_details.guest_paid.processed': 'Paiements traités',
  'manage_booking.booking_details.guest_paid.scheduled': 'Montant prévu',
  'manage_booking.booking_details.guest_paid.upcoming': 'Paiements à venir',
  'manage_booking.booking_details.host.summary_title': 'Récapitulatif du versement',
  'manage_booking.booking_details.host_note': 'Message de votre hôte',
  'manage_booking.booking_details.host_rules_subtitle':
    'Veuillez consulter les règles de ce lieu avant d’accepter.',
  'manage_booking.booking_details.host_rules_title': 'Règles de l’hôte',
  'manage_booking.booking_details.instead_of': 'Au lieu de {0}',
  'manage_booking.booking_details.last_updated': 'Dernière mise à jour : {0}',
  'manage_booking.booking_details.overtime': 'Dépassement d’horaire',
  'manage_booking.booking_details.payment_statuses.authorized': 'Autorisé',
  'manage_booking.booking_details.payment_statuses.canceled': 'Annulé',
  'manage_booking.booking_details.payment_statuses.captured': 'Payé',
  'manage_booking.booking_details.payment_statuses.failed': 'Échoué',
  'manage_booking.booking_details.payment_statuses.held': 'Bloqué',
  'manage_booking.booking_details.payment_statuses.released': 'Blocage levé',
  'manage_booking.booking_details.payment_statuses.releasing': 'Levée du blocage',
  'manage_booking.booking_details.payment_statuses.scheduled': 'Prévu',
  'manage_booking.booking_details.payout': 'Versement',
  'manage_booking.booking_details.payout_change': 'Évolution du versement',
  'manage_booking.booking_details.receipt': 'Reçu nº {0}',
  'manage_booking.booking_details.receipt_total': 'Total',
  'manage_booking.booking_details.second_payment': 'Second paiement',
  'manage_booking.booking_details.service_fee': 'Frais de service hôte',
  'manage_booking.booking_details.service_fee_bottom_sheet.description':
    'Ces frais permettent à Corvantia de promouvoir votre lieu et de fournir une assurance et une assistance pour vos réservations.',
  'manage_booking.booking_details.service_fee_bottom_sheet.title': 'Frais de service hôte',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_five': ' et ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_four':
    'les Règles de la communauté',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_one':
    'En acceptant cette réservation, j’accepte ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_seven':
    ', et je reconnais que Corvantia n’est pas responsable des incidents causés par le client ou un participant.',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_six':
    'les Conditions d’annulation et de remboursement',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_three':
    ', qui comprend ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_two':
    'le Contrat de service Corvantia',
  'manage_booking.booking_details.social_event_policy.confirmation.text_one':
    'Une assurance du client est exigée par ',
  'manage_booking.booking_details.social_event_policy.confirmation.text_three':
    '. Vous pouvez demander un justificatif à votre client, sans lequel la réservation sera annulée.',
  'manage_booking.booking_details.social_event_policy.confirmation.text_two':
    'le Contrat de service Corvantia',
  'manage_booking.booking_details.social_event_policy.is_appropriate':
    'Demandez-vous si ce client et son activité conviennent à votre lieu.',
  'manage_booking.booking_details.social_event_policy.sensitive_items':
    'Retirez ou mettez en sécurité les objets sensibles.',
  'manage_booking.booking_details.social_event_policy.subtitle':
    'Veuillez passer en revue cette liste avant d’accepter la réservation.',
  'manage_booking.booking_details.social_event_policy.supervise':
    'Prévoyez quelqu’un sur place pour surveiller l’événement.',
  'manage_booking.booking_details.social_event_policy.title':
    'Vous êtes responsable de la sécurité de votre lieu et de ses réservations',
  'manage_booking.booking_details.subtotal': 'Sous-total',
  'manage_booking.booking_details.taxes': 'Taxes',
  'manage_booking.booking_details.total': 'Total',
  'manage_booking.booking_details.venue_booking_total': 'Total de la réservation',
  'manage_booking.booking_info_card.booking_details': 'Détails de la réservation',
  'manage_booking.booking_info_card.booking_details.offer_submitted': 'Détails de l’offre',
  'manage_booking.booking_info_card.booking_details_pending': 'Détails de la modification',
  'manage_booking.calendar_updated.button': 'Voir dans le calendrier',
  'manage_booking.calendar_updated.caption': 'Date et heure indisponibles',
  'manage_booking.calendar_updated.close': 'Fermer',
  'manage_booking.calendar_updated.description':
    'Nous avons mis à jour votre calendrier pour indiquer que ce créneau est indisponible.',
  'manage_booking.calendar_updated.more_days.many': '+ {0} jours de plus',
  'manage_booking.calendar_updated.more_days.one': '+ {0} jour de plus',
  'manage_booking.calendar_updated.title': 'Calendrier mis à jour',
  'manage_booking.cancellation_details.activity_card.space': 'Lieu',
  'manage_booking.cancellation_details.activity_card.title': 'Détails de l’activité',
  'manage_booking.cancellation_details.breakdown.credit_bonus': 'Bonus de crédit',
  'manage_booking.cancellation_details.breakdown.new_payout': 'Nouveau versement',
  'manage_booking.cancellation_details.breakdown.no_refund': 'aucun remboursement',
  'manage_booking.cancellation_details.breakdown.service_fee': 'Frais de service hôte',
  'manage_booking.cancellation_details.cancellation_reason.title': 'Motif de l’annulation',
  'manage_booking.cancellation_details.summary_title.payout': 'Récapitulatif du versement',
  'manage_booking.cancellation_details.summary_title.refund': 'Récapitulatif du remboursement',
  'manage_booking.cancellation_details.title': 'Détails de l’annulation',
  // French has a space before the colon that follows.
  'manage_booking.contact_support.team': 'Équipe d’assistance ',
  'manage_booking.custom_offer.booking.current_label': 'Actuel',
  'manage_booking.custom_offer.booking.gratuity': 'Pourboire du personnel',
  // French has a space before the colon that follows.
  'manage_booking.custom_offer.booking.min_spend_amount': 'Dépense minimum ',
  'manage_booking.custom_offer.booking.new_label': 'Nouveau',
  'manage_booking.custom_offer.booking.space_rental_label': 'Location du lieu',
  'manage_booking.custom_offer.checkout.guest_payout': 'Le client paiera',
  'manage_booking.custom_offer.checkout.textarea.placeholder':
    'Parlez de cette offre à votre client...',
  'manage_booking.custom_offer.checkout.textarea.title': 'Message à votre client',
  'manage_booking.custom_offer.checkout.title': 'Vérifiez votre offre',
  'manage_booking.custom_offer.checkout.whats_next': 'Et ensuite ?',
  'manage_booking.custom_offer.checkout.whats_next.invitation':
    'Votre client a 7 jours pour répondre, et au plus tard jusqu’au début de la réservation. Ensuite, l’offre expire.',
  'manage_booking.custom_offer.checkout.whats_next.message':
    'Votre client a 7 jours pour répondre, et au plus tard jusqu’au début de la réservation. Si l’offre expire ou est refusée, les détails de la réservation initiale sont conservés.',
  'manage_booking.custom_offer.checkout.your_payout': 'Votre versement',
  'manage_booking.decline_booking.decline_reason.decline_on_behalf':
    'Le client m’a demandé de refuser à sa place',
  'manage_booking.decline_booking.decline_reason.incorrect_price':
    'Le prix de la demande est incorrect',
  'manage_booking.decline_booking.decline_reason.minimum_hours':
    'La demande n’atteint pas notre nombre minimum d’heures',
  'manage_booking.decline_booking.decline_reason.not_a_fit':
    'Cette activité ne convient pas à notre lieu',
  'manage_booking.decline_booking.decline_reason.outside_op_hours':
    'Cette demande est en dehors de nos horaires d’ouverture',
  'manage_booking.decline_booking.decline_reason.space_unavailable':
    'Le lieu n’est pas disponible à ce moment-là',
  'manage_booking.decline_booking.decline_reason.too_many_people':
    'Le lieu ne peut pas accueillir autant de personnes',
  'manage_booking.decline_booking.subtitle':
    'Veuillez nous dire pourquoi vous refusez cette demande.',
  'manage_booking.decline_booking.title': 'Refuser la réservation',
  'manage_booking.decline_update_request.after_decline':
    'Après votre refus, votre réservation initiale avec {0} restera confirmée.',
  'manage_booking.decline_update_request.subtitle':
    'Veuillez dire à votre client pourquoi vous refusez cette modification.',
  'manage_booking.decline_update_request.subtitle_variant':
    'Veuillez dire à votre hôte pourquoi vous refusez.',
  'manage_booking.decline_update_request.title': 'Refuser la modification',
  'manage_booking.decline_update_request.title_variant': 'Refuser l’offre',
  'manage_booking.gone': 'Cette réservation n’existe plus, ou elle appartient à un autre compte.',
  'manage_booking.guest_status.accepted_accepted': 'Acceptée',
  'manage_booking.guest_status.accepted_heading': 'Votre réservation est confirmée',
  'manage_booking.guest_status.cancelled_guest_content_1':
    'Ce ne sera pas pour cette fois. Vous pouvez contacter notre assistance au sujet de cette réservation ou chercher d’autres lieux.',
  'manage_booking.guest_status.cancelled_guest_heading': 'Vous avez annulé votre réservation',
  'manage_booking.guest_status.cancelled_host_cancellations':
    'Les annulations par les hôtes sont rares. Vous avez été intégralement remboursé et notre équipe d’assistance vous aidera à trouver un nouveau lieu.',
  'manage_booking.guest_status.cancelled_host_heading': '{0} a annulé votre réservation',
  'manage_booking.guest_status.declined_content':
    'Ce ne sera pas pour cette fois. Vous pouvez contacter votre hôte, modifier et renvoyer votre demande de réservation ou chercher d’autres lieux. Votre carte bancaire n’a pas été débitée.',
  'manage_booking.guest_status.declined_heading': '{0} a refusé votre demande de réservation',
  'manage_booking.guest_status.executed_content':
    'Votre avis compte ! Racontez votre expérience dans le lieu de {0}. Vous pouvez envoyer vos remarques privées à notre équipe d’assistance.',
  'manage_booking.guest_status.executed_heading': 'Évaluez votre expérience dans le lieu de {0}',
  'manage_booking.guest_status.expired_content':
    'Il arrive que les hôtes ne puissent pas répondre à temps. Vous pouvez modifier et renvoyer votre demande de réservation ou chercher d’autres lieux. Votre carte bancaire n’a pas été débitée.',
  'manage_booking.guest_status.expired_heading': 'Votre demande de réservation a expiré',
  'manage_booking.guest_status.inquired_inquiry': 'Demande d’infos',
  'manage_booking.guest_status.inquiry_content':
    'Dites à {0} ce dont vous avez besoin. Votre lieu n’est pas encore confirmé et d’autres clients peuvent le réserver avant vous.',
  'manage_booking.guest_status.invite_to_book.declined.subtitle':
    'Vous pouvez demander une autre offre à {0} ou envoyer une autre demande de réservation. Votre carte bancaire n’a pas été débitée.',
  'manage_booking.guest_status.invite_to_book.declined.title': 'Vous avez refusé l’offre de {0}',
  'manage_booking.guest_status.invite_to_book.expired.subtitle':
    'Vous n’avez pas répondu à temps et l’offre a expiré. Vous pouvez demander une autre offre à {0} ou envoyer une autre demande de réservation. Votre carte bancaire n’a pas été débitée.',
  'manage_booking.guest_status.invite_to_book.expired.title': 'L’offre de {0} a expiré',
  'manage_booking.guest_status.invite_to_book.request.subtitle':
    'Vous avez jusqu’à 7 jours pour examiner l’offre avant qu’elle n’expire. Elle ne s’appliquera pas tant que vous ne l’aurez pas acceptée. Si vous souhaitez la faire modifier, vous pouvez contacter l’hôte ci-dessous.',
  'manage_booking.guest_status.invite_to_book.request.title': '{0} vous invite à réserver.',
  'manage_booking.guest_status.invite_to_book.withdrawn.subtitle':
    'Vous pouvez demander une autre offre à {0} ou envoyer une autre demande de réservation. Votre carte bancaire n’a pas été débitée.',
  'manage_booking.guest_status.invite_to_book.withdrawn.title': '{0} a retiré son offre.',
  'manage_booking.guest_status.offer_declined': 'Offre refusée',
  'manage_booking.guest_status.offer_expired': 'Offre expirée',
  'manage_booking.guest_status.offer_requested_guest_content':
    'Vous avez jusqu’à 7 jours pour examiner l’offre avant qu’elle n’expire. Elle ne s’appliquera pas tant que vous ne l’aurez pas acceptée. Si vous souhaitez la faire modifier, vous pouvez contacter l’hôte ci-dessous.',
  'manage_booking.guest_status.offer_submitted_mobile_heading': 'Offre en attente',
  'manage_booking.guest_status.offer_submitted_review_button': 'Vérifier et réserver',
  'manage_booking.guest_status.offer_withdrawn': 'Offre retirée',
  'manage_booking.guest_status.overdue.update_payment': 'Modifier le moyen de paiement',
  'manage_booking.guest_status.overdue_content':
    'Un paiement de {0} pour votre réservation est en retard. Pour éviter l’annulation, veuillez mettre à jour votre moyen de paiement et régler le solde dès que possible.',
  'manage_booking.guest_status.overdue_heading': 'Vous avez un solde à régler',
  'manage_booking.guest_status.requested_content':
    'Votre hôte a 2 jours ouvrés pour répondre, et au plus tard jusqu’au début de la réservation (mais la plupart répondent bien plus vite).',
  'manage_booking.guest_status.requested_heading': 'Vous avez demandé à réserver le lieu de {0}',
  'manage_booking.guest_status.update_requested_guest_content':
    '{0} a 2 jours ouvrés pour examiner la modification, et au plus tard jusqu’au début de la réservation. En cas d’accord, elle prendra effet. En cas de refus ou si vous la retirez, vous pourrez en demander une autre.',
  'manage_booking.guest_status.update_requested_guest_heading':
    'Vous avez demandé à modifier cette réservation',
  'manage_booking.guest_status.view_offer': 'Voir l’offre',
  'manage_booking.guest_status.view_update_request': 'Voir la modification',
  'manage_booking.guest_status.withdrawn_content':
    'Ce ne sera pas pour cette fois. Vous pouvez modifier et renvoyer votre demande de réservation ou chercher d’autres lieux. Votre carte bancaire n’a pas été débitée.',
  'manage_booking.guest_status.withdrawn_heading': 'Vous avez retiré votre demande de réservation',
  'manage_booking.guest_update.checkout.submit': 'Demander la modification',
  'manage_booking.has_changed': 'Cette réservation a changé entre-temps : {0}',
  'manage_booking.host_status.accepted_heading': 'Votre réservation est confirmée',
  'manage_booking.host_status.cancel_booking': 'Annuler la réservation',
  'manage_booking.host_status.cancelled_guest_heading': '{0} a annulé cette réservation',
  'manage_booking.host_status.cancelled_host_content_1':
    'L’équipe Corvantia examinera cette annulation. L’annulation d’une réservation instantanée est sans pénalité dans certains cas.',
  'manage_booking.host_status.cancelled_host_content_2': 'En savoir plus',
  'manage_booking.host_status.cancelled_host_content_3':
    'Une annulation est très pénible pour les clients et peut entraîner des pénalités sur votre compte.',
  'manage_booking.host_status.cancelled_host_heading': 'Vous avez annulé la réservation de {0}',
  'manage_booking.host_status.contact_support': 'Contacter l’assistance Corvantia',
  'manage_booking.host_status.create_offer': 'Envoyer une offre personnalisée',
  'manage_booking.host_status.declined_content':
    'Ce ne sera pas pour cette fois. Si vous devez modifier les détails de la demande ou ajuster le tarif, vous pouvez proposer un prix personnalisé à {0}.',
  'manage_booking.host_status.declined_heading':
    'Vous avez refusé la demande de réservation de {0}',
  'manage_booking.host_status.edit_offer': 'Modifier l’offre',
  'manage_booking.host_status.executed_completed_heading':
    'Votre réservation avec {0} est terminée',
  'manage_booking.host_status.expired_content':
    'Vous n’avez pas répondu à temps et la demande a expiré. Laisser expirer des demandes peut nuire à la visibilité de votre lieu. Vous pouvez demander à {0} d’envoyer une nouvelle demande ou lui proposer un prix personnalisé.',
  'manage_booking.host_status.expired_heading': 'La demande de réservation de {0} a expiré',
  'manage_booking.host_status.expires_in_hours.many': 'Expire dans {0} h',
  'manage_booking.host_status.expires_in_hours.one': 'Expire dans {0} h',
  'manage_booking.host_status.expires_in_minutes.many': 'Expire dans {0} min',
  'manage_booking.host_status.expires_in_minutes.one': 'Expire dans {0} min',
  'manage_booking.host_status.inquired_heading': '{0} a posé une question sur votre lieu',
  'manage_booking.host_status.invite_to_book': 'Inviter à réserver',
  'manage_booking.host_status.invite_to_book.declined.subtitle': 'Offre refusée',
  'manage_booking.host_status.invite_to_book.declined.title': '{0} a refusé votre offre',
  'manage_booking.host_status.invite_to_book.expired.subtitle':
    '{0} n’a pas répondu à temps et l’offre a expiré. Vous pouvez proposer un nouveau prix à {0} ou envoyer un message pour poursuivre la conversation.',
  'manage_booking.host_status.invite_to_book.expired.title': 'Votre offre a expiré',
  'manage_booking.host_status.invite_to_book.request.subtitle':
    '{0} a jusqu’à 7 jours pour examiner l’offre. En cas d’accord, la réservation sera confirmée. En cas de refus ou si vous la retirez, vous pourrez créer une nouvelle offre.',
  'manage_booking.host_status.invite_to_book.request.title': 'Vous avez invité {0} à réserver',
  'manage_booking.host_status.invite_to_book.withdrawn.subtitle':
    'Ce ne sera pas pour cette fois. Vous pouvez envoyer une nouvelle offre à {0} ou un message pour poursuivre la conversation.',
  'manage_booking.host_status.invite_to_book.withdrawn.title': 'Vous avez retiré votre offre',
  'manage_booking.host_status.leave_review': 'Laisser un avis',
  'manage_booking.host_status.offer_requested_host_content':
    '{0} a jusqu’à 7 jours pour examiner et accepter cette offre. En cas d’accord, la modification prendra effet. En cas de refus ou si vous la retirez, vous pourrez créer une nouvelle offre.',
  'manage_booking.host_status.overdue_content':
    'Un paiement de cette réservation est en retard. Nous avons demandé à {0} de modifier son moyen de paiement.',
  'manage_booking.host_status.overdue_heading': '{0} a un solde à régler',
  'manage_booking.host_status.payment_refused':
    'Le paiement n’a pas pu être effectué, rien n’est donc encore confirmé. Nous avons demandé à {0} de modifier son moyen de paiement.',
  'manage_booking.host_status.requested.decline_booking_btn': 'Refuser',
  'manage_booking.host_status.requested_heading': '{0} a demandé à réserver votre lieu',
  'manage_booking.host_status.review_booking_request': 'Examiner la demande',
  'manage_booking.host_status.review_custom_offer': 'Examiner l’offre',
  'manage_booking.host_status.review_update_request': 'Examiner la modification',
  'manage_booking.host_status.send_new_offer': 'Envoyer une nouvelle offre',
  'manage_booking.host_status.update_booking': 'Modifier la réservation',
  'manage_booking.host_status.update_booking_additional_payment': 'Paiement supplémentaire',
  'manage_booking.host_status.update_booking_amount_paid': 'Montant payé',
  'manage_booking.host_status.update_booking_due_now': 'À payer maintenant',
  'manage_booking.host_status.update_booking_new_total': 'Nouveau total',
  'manage_booking.host_status.update_booking_potential_refund': 'Remboursement possible',
  'manage_booking.host_status.update_requested_guest_content':
    'Vous avez 2 jours ouvrés pour examiner la modification avant qu’elle n’expire, et au plus tard jusqu’au début de la réservation. Elle ne s’appliquera pas tant que vous ne l’aurez pas acceptée.',
  'manage_booking.host_status.update_requested_guest_heading':
    '{0} a demandé à modifier cette réservation',
  'manage_booking.host_status.update_requested_host_heading':
    'Vous avez demandé à modifier cette réservation',
  'manage_booking.host_status.view_booking_details': 'Voir les détails de la réservation',
  'manage_booking.host_status.view_receipt': 'Voir le reçu',
  'manage_booking.host_status.withdraw_booking': 'Retirer la demande',
  'manage_booking.host_status.withdraw_offer': 'Retirer l’offre',
  'manage_booking.host_status.withdraw_update': 'Retirer la modification',
  'manage_booking.host_status.withdrawn_content':
    'Ce ne sera pas pour cette fois. Si {0} a besoin d’un tarif spécial, vous pouvez lui proposer un prix personnalisé.',
  'manage_booking.host_status.withdrawn_heading': '{0} a retiré sa demande de réservation',
  'manage_booking.manage_payments.manage_link': 'Gérer',
  'manage_booking.manage_payments.menu_link': 'Voir et gérer les paiements',
  'manage_booking.manage_payments.page_title': 'Paiements',
  'manage_booking.manage_payments.receipt_link': 'Voir le reçu',
  'manage_booking.update_accepted': 'La modification a été acceptée et s’applique maintenant.',
  'manage_booking.update_dropped':
    'La modification n’est plus d’actualité. La réservation initiale reste confirmée.',
  'manage_booking.update_booking.attendees.empty_error_message':
    'Veuillez saisir le nombre de participants.',
  'manage_booking.update_booking.attendees.max_error_message.many':
    'Ce lieu accueille jusqu’à {0} participants.',
  'manage_booking.update_booking.attendees.max_error_message.one':
    'Ce lieu accueille jusqu’à {0} participant.',
  'manage_booking.update_booking.booking_details.date_time_title': 'Date et heure',
  'manage_booking.update_booking.booking_details.subtitle':
    'Votre hôte examinera les modifications avant qu’elles ne prennent effet.',
  'manage_booking.update_booking.booking_details.title': 'Modifiez votre réservation',
  'manage_booking.update_booking.error.withdraw_offer': 'L’offre n’a pas pu être retirée',
  'manage_booking.update_booking.error.withdraw_update': 'La modification n’a pas pu être retirée',
  'manage_booking.update_booking.price_card.new_price': 'Nouveau prix',
  'manage_booking.update_booking.price_card.original_price': 'Prix initial',
  'manage_booking.update_booking.price_card.price_difference': 'Différence de prix',
  'manage_booking.update_payment.page_subtitle':
    'Modifiez votre moyen de paiement pour le paiement de {0} prévu le {1}.',
  'manage_booking.update_payment.page_title': 'Modifier le moyen de paiement',
  'manage_booking.update_payment.save_button': 'Enregistrer le moyen de paiement',
  'manage_booking.update_payment.saving_payment': 'Enregistrement de votre moyen de paiement',
}
