export const manageBooking = {
  'manage_booking.booking_details.accept_booking': 'Aceptar reserva',
  'manage_booking.booking_details.accept_offer': 'Aceptar oferta',
  'manage_booking.booking_details.accept_update': 'Aceptar cambio',
  'manage_booking.booking_details.add_ons': 'Extras',
  'manage_booking.booking_details.add_ons_bottom_sheet.max': 'máx.',
  'manage_booking.booking_details.add_ons_bottom_sheet.taxes_fees': 'Impuestos y recargos',
  'manage_booking.booking_details.add_ons_bottom_sheet.title': 'Detalles del extra',
  'manage_booking.booking_details.add_ons_total': 'Total de extras',
  'manage_booking.booking_details.attendees': 'Asistentes',
  'manage_booking.booking_details.booking_id': 'N.º de reserva: {0}',
  'manage_booking.booking_details.checkbox_error':
    'Acepta las normas del anfitrión para continuar.',
  'manage_booking.booking_details.checkbox_label': 'He leído y acepto las normas del anfitrión.',
  'manage_booking.booking_details.cleaning': 'Gastos de limpieza',
  'manage_booking.booking_details.current_total': 'Total actual',
  'manage_booking.booking_details.decline': 'Rechazar',
  'manage_booking.booking_details.fees': 'Gastos',
  'manage_booking.booking_details.first_payment': 'Primer pago',
  'manage_booking.booking_details.guest.summary_title': 'Resumen del pago',
  'manage_booking.booking_details.guest.title': 'Recibo',
  'manage_booking.booking_details.guest_paid.expiration': 'cad.',
  'manage_booking.booking_details.guest_paid.processed': 'Pagos realizados',
  'manage_booking.booking_details.guest_paid.scheduled': 'Importe programado',
  'manage_booking.booking_details.guest_paid.upcoming': 'Próximos pagos',
  'manage_booking.booking_details.host.summary_title': 'Resumen del cobro',
  'manage_booking.booking_details.host_note': 'Nota de tu anfitrión',
  'manage_booking.booking_details.host_rules_subtitle':
    'Revisa las normas de este espacio antes de aceptar.',
  'manage_booking.booking_details.host_rules_title': 'Normas del anfitrión',
  'manage_booking.booking_details.instead_of': 'En lugar de {0}',
  'manage_booking.booking_details.last_updated': 'Última actualización: {0}',
  'manage_booking.booking_details.overtime': 'Horas de más',
  'manage_booking.booking_details.payment_statuses.authorized': 'Autorizado',
  'manage_booking.booking_details.payment_statuses.canceled': 'Cancelado',
  'manage_booking.booking_details.payment_statuses.captured': 'Pagado',
  'manage_booking.booking_details.payment_statuses.failed': 'Fallido',
  'manage_booking.booking_details.payment_statuses.held': 'Retenido',
  'manage_booking.booking_details.payment_statuses.released': 'Liberado',
  'manage_booking.booking_details.payment_statuses.releasing': 'Liberando',
  'manage_booking.booking_details.payment_statuses.scheduled': 'Programado',
  'manage_booking.booking_details.payout': 'Cobro',
  'manage_booking.booking_details.payout_change': 'Cambio en el cobro',
  'manage_booking.booking_details.receipt': 'Recibo n.º {0}',
  'manage_booking.booking_details.receipt_total': 'Total',
  'manage_booking.booking_details.second_payment': 'Segundo pago',
  'manage_booking.booking_details.service_fee': 'Comisión de servicio',
  'manage_booking.booking_details.service_fee_bottom_sheet.description':
    'Permite a Corvantia promocionar tu espacio y ofrecer seguro y asistencia para tus reservas.',
  'manage_booking.booking_details.service_fee_bottom_sheet.title': 'Comisión de servicio',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_five': ' y la ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_four':
    'Normas de la comunidad',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_one':
    'Al aceptar esta reserva, acepto el ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_seven':
    ', y reconozco que Corvantia no es responsable de los incidentes causados por el cliente o un asistente.',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_six':
    'Política de cancelación y reembolso',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_three':
    ', que incluye las ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_two':
    'Contrato de servicios de Corvantia',
  'manage_booking.booking_details.social_event_policy.confirmation.text_one':
    'El seguro del cliente es obligatorio según el ',
  'manage_booking.booking_details.social_event_policy.confirmation.text_three':
    '. Puedes pedirle un justificante a tu cliente; sin él, la reserva se cancelará.',
  'manage_booking.booking_details.social_event_policy.confirmation.text_two':
    'Contrato de servicios de Corvantia',
  'manage_booking.booking_details.social_event_policy.is_appropriate':
    'Valora si este cliente y su actividad encajan con tu espacio.',
  'manage_booking.booking_details.social_event_policy.sensitive_items':
    'Retira o protege los objetos delicados.',
  'manage_booking.booking_details.social_event_policy.subtitle':
    'Repasa esta lista antes de aceptar la reserva.',
  'manage_booking.booking_details.social_event_policy.supervise':
    'Procura que haya alguien en el espacio para supervisar el evento.',
  'manage_booking.booking_details.social_event_policy.title':
    'Eres responsable de la seguridad de tu espacio y de sus reservas',
  'manage_booking.booking_details.subtotal': 'Subtotal',
  'manage_booking.booking_details.taxes': 'Impuestos',
  'manage_booking.booking_details.total': 'Total',
  'manage_booking.booking_details.venue_booking_total': 'Total de la reserva del local',
  'manage_booking.booking_info_card.booking_details': 'Detalles de la reserva',
  'manage_booking.booking_info_card.booking_details.offer_submitted': 'Detalles de la oferta',
  'manage_booking.booking_info_card.booking_details_pending': 'Detalles de la reserva modificados',
  'manage_booking.calendar_updated.button': 'Ver en el calendario',
  'manage_booking.calendar_updated.caption': 'Fecha y hora no disponibles',
  'manage_booking.calendar_updated.close': 'Cerrar',
  'manage_booking.calendar_updated.description':
    'Hemos actualizado tu calendario para marcar estas horas como no disponibles.',
  'manage_booking.calendar_updated.more_days.many': '+ {0} días más',
  'manage_booking.calendar_updated.more_days.one': '+ {0} día más',
  'manage_booking.calendar_updated.title': 'Calendario actualizado',
  'manage_booking.cancellation_details.activity_card.space': 'Espacio',
  'manage_booking.cancellation_details.activity_card.title': 'Detalles de la actividad',
  'manage_booking.cancellation_details.breakdown.credit_bonus': 'Crédito extra',
  'manage_booking.cancellation_details.breakdown.new_payout': 'Nuevo cobro',
  'manage_booking.cancellation_details.breakdown.no_refund': 'sin reembolso',
  'manage_booking.cancellation_details.breakdown.service_fee': 'Comisión de servicio',
  'manage_booking.cancellation_details.cancellation_reason.title': 'Motivo de la cancelación',
  'manage_booking.cancellation_details.summary_title.payout': 'Resumen del cobro',
  'manage_booking.cancellation_details.summary_title.refund': 'Resumen del reembolso',
  'manage_booking.cancellation_details.title': 'Detalles de la cancelación',
  'manage_booking.contact_support.team': 'Equipo de soporte',
  'manage_booking.custom_offer.booking.current_label': 'Actual',
  'manage_booking.custom_offer.booking.gratuity': 'Propina del personal',
  'manage_booking.custom_offer.booking.min_spend_amount': 'Gasto mínimo',
  'manage_booking.custom_offer.booking.new_label': 'Nuevo',
  'manage_booking.custom_offer.booking.space_rental_label': 'Alquiler del espacio',
  'manage_booking.custom_offer.checkout.guest_payout': 'El cliente pagará',
  'manage_booking.custom_offer.checkout.textarea.placeholder':
    'Cuéntale a tu cliente los detalles de esta oferta...',
  'manage_booking.custom_offer.checkout.textarea.title': 'Mensaje para tu cliente',
  'manage_booking.custom_offer.checkout.title': 'Revisa tu oferta',
  'manage_booking.custom_offer.checkout.whats_next': '¿Y ahora qué?',
  'manage_booking.custom_offer.checkout.whats_next.invitation':
    'Tu cliente tiene 7 días para responder, y como máximo hasta el comienzo de la reserva. Después, la oferta caduca.',
  'manage_booking.custom_offer.checkout.whats_next.message':
    'Tu cliente tiene 7 días para responder, y como máximo hasta el comienzo de la reserva. Si la oferta caduca o la rechaza, se mantendrán los detalles originales de la reserva.',
  'manage_booking.custom_offer.checkout.your_payout': 'Tu cobro',
  'manage_booking.decline_booking.decline_reason.decline_on_behalf':
    'El cliente me ha pedido que lo rechace en su nombre',
  'manage_booking.decline_booking.decline_reason.incorrect_price':
    'El precio de la solicitud no es correcto',
  'manage_booking.decline_booking.decline_reason.minimum_hours':
    'La solicitud no llega a nuestro mínimo de horas',
  'manage_booking.decline_booking.decline_reason.not_a_fit':
    'Esta actividad no encaja con nuestro espacio',
  'manage_booking.decline_booking.decline_reason.outside_op_hours':
    'Esta solicitud está fuera de nuestro horario',
  'manage_booking.decline_booking.decline_reason.space_unavailable':
    'El espacio no está disponible a esa hora',
  'manage_booking.decline_booking.decline_reason.too_many_people':
    'El espacio no tiene capacidad para tantas personas',
  'manage_booking.decline_booking.subtitle': 'Cuéntanos por qué rechazas esta solicitud.',
  'manage_booking.decline_booking.title': 'Rechazar reserva',
  'manage_booking.decline_update_request.after_decline':
    'Si lo rechazas, tu reserva original con {0} seguirá confirmada.',
  'manage_booking.decline_update_request.subtitle':
    'Explica a tu cliente por qué rechazas este cambio.',
  'manage_booking.decline_update_request.subtitle_variant':
    'Explica a tu anfitrión el motivo de tu rechazo.',
  'manage_booking.decline_update_request.title': 'Rechazar cambio',
  'manage_booking.decline_update_request.title_variant': 'Rechazar oferta',
  'manage_booking.gone': 'Esta reserva ya no existe o pertenece a otra cuenta.',
  'manage_booking.guest_status.accepted_accepted': 'Invitación aceptada',
  'manage_booking.guest_status.accepted_heading': 'Tu reserva está confirmada',
  'manage_booking.guest_status.cancelled_guest_content_1':
    'Parece que no ha podido ser. Puedes contactar con nuestro equipo de soporte sobre esta reserva o buscar otros espacios.',
  'manage_booking.guest_status.cancelled_guest_heading': 'Has cancelado tu reserva',
  'manage_booking.guest_status.cancelled_host_cancellations':
    'Los anfitriones cancelan muy pocas veces. Has recibido un reembolso íntegro y nuestro equipo de soporte te ayudará a encontrar otro espacio.',
  'manage_booking.guest_status.cancelled_host_heading': '{0} ha cancelado tu reserva',
  'manage_booking.guest_status.declined_content':
    'Parece que no ha podido ser. Puedes escribir a tu anfitrión, modificar y reenviar tu solicitud de reserva, o buscar otros espacios. No se ha hecho ningún cargo en tu tarjeta de crédito.',
  'manage_booking.guest_status.declined_heading': '{0} ha rechazado tu solicitud de reserva',
  'manage_booking.guest_status.executed_content':
    '¡Tu opinión es muy valiosa! Valora tu experiencia en el espacio de {0}. Si tienes comentarios privados, puedes enviárselos a nuestro equipo de soporte.',
  'manage_booking.guest_status.executed_heading': 'Valora tu experiencia en el espacio de {0}',
  'manage_booking.guest_status.expired_content':
    'A veces los anfitriones no pueden responder a tiempo. Puedes modificar y reenviar tu solicitud de reserva, o buscar otros espacios. No se ha hecho ningún cargo en tu tarjeta de crédito.',
  'manage_booking.guest_status.expired_heading': 'Tu solicitud de reserva ha caducado',
  'manage_booking.guest_status.inquired_inquiry': 'Consulta',
  'manage_booking.guest_status.inquiry_content':
    'Cuéntale a {0} lo que necesitas. Tu espacio aún no está confirmado y otros clientes podrían reservarlo antes.',
  'manage_booking.guest_status.invite_to_book.declined.subtitle':
    'Puedes pedirle a {0} que te envíe otra oferta o enviar otra solicitud de reserva. No se ha hecho ningún cargo en tu tarjeta de crédito.',
  'manage_booking.guest_status.invite_to_book.declined.title': 'Has rechazado la oferta de {0}',
  'manage_booking.guest_status.invite_to_book.expired.subtitle':
    'No has respondido a tiempo, así que la oferta ha caducado. Puedes pedirle a {0} que te envíe otra oferta o enviar otra solicitud de reserva. No se ha hecho ningún cargo en tu tarjeta de crédito.',
  'manage_booking.guest_status.invite_to_book.expired.title': 'La oferta de {0} ha caducado',
  'manage_booking.guest_status.invite_to_book.request.subtitle':
    'Tienes hasta 7 días para revisar la oferta antes de que caduque. La oferta no se aplicará hasta que la aceptes. Si quieres cambios en la oferta, puedes escribir al anfitrión a continuación.',
  'manage_booking.guest_status.invite_to_book.request.title': '{0} te ha invitado a reservar.',
  'manage_booking.guest_status.invite_to_book.withdrawn.subtitle':
    'Puedes pedirle a {0} que te envíe otra oferta o enviar otra solicitud de reserva. No se ha hecho ningún cargo en tu tarjeta de crédito.',
  'manage_booking.guest_status.invite_to_book.withdrawn.title': '{0} ha retirado su oferta.',
  'manage_booking.guest_status.offer_declined': 'Oferta rechazada',
  'manage_booking.guest_status.offer_expired': 'Oferta caducada',
  'manage_booking.guest_status.offer_requested_guest_content':
    'Tienes hasta 7 días para revisar la oferta antes de que caduque. La oferta no se aplicará hasta que la aceptes. Si quieres cambios en la oferta, puedes escribir al anfitrión a continuación.',
  'manage_booking.guest_status.offer_submitted_mobile_heading': 'Oferta pendiente',
  'manage_booking.guest_status.offer_submitted_review_button': 'Revisar y reservar',
  'manage_booking.guest_status.offer_withdrawn': 'Oferta retirada',
  'manage_booking.guest_status.overdue.update_payment': 'Actualizar método de pago',
  'manage_booking.guest_status.overdue_content':
    'Tienes un pago atrasado de {0} por tu reserva. Para evitar que se cancele, actualiza tu método de pago y abona el saldo lo antes posible.',
  'manage_booking.guest_status.overdue_heading': 'Tienes un saldo pendiente',
  'manage_booking.guest_status.requested_content':
    'Tu anfitrión tiene 2 días laborables para responder, y como máximo hasta el comienzo de la reserva (aunque la mayoría responde mucho antes).',
  'manage_booking.guest_status.requested_heading': 'Has solicitado reservar el espacio de {0}',
  'manage_booking.guest_status.update_requested_guest_content':
    '{0} tiene 2 días laborables para revisar el cambio, y como máximo hasta el comienzo de la reserva. Si lo acepta, se aplicará. Si lo rechaza o tú lo retiras, puedes solicitar otro cambio.',
  'manage_booking.guest_status.update_requested_guest_heading':
    'Has solicitado modificar esta reserva',
  'manage_booking.guest_status.view_offer': 'Ver oferta',
  'manage_booking.guest_status.view_update_request': 'Ver solicitud de cambio',
  'manage_booking.guest_status.withdrawn_content':
    'Parece que no ha podido ser. Puedes modificar y reenviar tu solicitud de reserva, o buscar otros espacios. No se ha hecho ningún cargo en tu tarjeta de crédito.',
  'manage_booking.guest_status.withdrawn_heading': 'Has retirado tu solicitud de reserva',
  'manage_booking.guest_update.checkout.submit': 'Solicitar cambio',
  'manage_booking.has_changed': 'Esta reserva ha cambiado entretanto: {0}',
  'manage_booking.host_status.accepted_heading': 'Tu reserva está confirmada',
  'manage_booking.host_status.cancel_booking': 'Cancelar reserva',
  'manage_booking.host_status.cancelled_guest_heading': '{0} ha cancelado esta reserva',
  'manage_booking.host_status.cancelled_host_content_1':
    'El equipo de Corvantia revisará esta cancelación. En determinadas circunstancias, cancelar una reserva inmediata no tiene penalización.',
  'manage_booking.host_status.cancelled_host_content_2': 'Más información',
  'manage_booking.host_status.cancelled_host_content_3':
    'Las cancelaciones causan muchos problemas a los clientes y pueden suponer penalizaciones en tu cuenta.',
  'manage_booking.host_status.cancelled_host_heading': 'Has cancelado la reserva de {0}',
  'manage_booking.host_status.contact_support': 'Contactar con soporte de Corvantia',
  'manage_booking.host_status.create_offer': 'Enviar oferta personalizada',
  'manage_booking.host_status.declined_content':
    'Parece que no ha podido ser. Si necesitas cambiar los detalles de la solicitud o ajustar la tarifa, puedes ofrecerle a {0} un precio personalizado.',
  'manage_booking.host_status.declined_heading': 'Has rechazado la solicitud de reserva de {0}',
  'manage_booking.host_status.edit_offer': 'Editar oferta',
  'manage_booking.host_status.executed_completed_heading': 'Tu reserva con {0} ha finalizado',
  'manage_booking.host_status.expired_content':
    'No has respondido a tiempo, así que la solicitud ha caducado. Dejar que caduquen las solicitudes puede reducir la visibilidad de tu espacio. Puedes pedirle a {0} que envíe otra solicitud u ofrecerle un precio personalizado.',
  'manage_booking.host_status.expired_heading': 'La solicitud de reserva de {0} ha caducado',
  'manage_booking.host_status.expires_in_hours.many': 'Caduca en {0} h',
  'manage_booking.host_status.expires_in_hours.one': 'Caduca en {0} h',
  'manage_booking.host_status.expires_in_minutes.many': 'Caduca en {0} min',
  'manage_booking.host_status.expires_in_minutes.one': 'Caduca en {0} min',
  'manage_booking.host_status.inquired_heading': '{0} ha hecho una consulta sobre tu espacio',
  'manage_booking.host_status.invite_to_book': 'Invitar a reservar',
  'manage_booking.host_status.invite_to_book.declined.subtitle': 'Oferta rechazada',
  'manage_booking.host_status.invite_to_book.declined.title': '{0} ha rechazado tu oferta',
  'manage_booking.host_status.invite_to_book.expired.subtitle':
    '{0} no ha respondido a tiempo, así que la oferta ha caducado. Puedes ofrecerle a {0} un precio nuevo o enviarle un mensaje para seguir la conversación.',
  'manage_booking.host_status.invite_to_book.expired.title': 'Tu oferta ha caducado',
  'manage_booking.host_status.invite_to_book.request.subtitle':
    '{0} tiene hasta 7 días para revisar la oferta. Si la acepta, la reserva quedará confirmada. Si la rechaza o tú la retiras, puedes crear otra oferta.',
  'manage_booking.host_status.invite_to_book.request.title': 'Has invitado a {0} a reservar',
  'manage_booking.host_status.invite_to_book.withdrawn.subtitle':
    'Parece que no ha podido ser. Puedes enviarle a {0} otra oferta o un mensaje para seguir la conversación.',
  'manage_booking.host_status.invite_to_book.withdrawn.title': 'Has retirado tu oferta',
  'manage_booking.host_status.leave_review': 'Dejar una reseña',
  'manage_booking.host_status.offer_requested_host_content':
    '{0} tiene hasta 7 días para revisar y aceptar esta oferta. Si la acepta, el cambio se aplicará. Si la rechaza o tú la retiras, puedes crear otra oferta.',
  'manage_booking.host_status.overdue_content':
    'Un pago de esta reserva está vencido. Le hemos pedido a {0} que actualice su método de pago.',
  'manage_booking.host_status.overdue_heading': '{0} tiene un saldo pendiente',
  'manage_booking.host_status.payment_refused':
    'No se ha podido completar el pago, así que todavía no hay nada confirmado. Le hemos pedido a {0} que actualice su método de pago.',
  'manage_booking.host_status.requested.decline_booking_btn': 'Rechazar',
  'manage_booking.host_status.requested_heading': '{0} ha solicitado reservar tu espacio',
  'manage_booking.host_status.review_booking_request': 'Revisar solicitud de reserva',
  'manage_booking.host_status.review_custom_offer': 'Revisar oferta personalizada',
  'manage_booking.host_status.review_update_request': 'Revisar solicitud de cambio',
  'manage_booking.host_status.send_new_offer': 'Enviar otra oferta',
  'manage_booking.host_status.update_booking': 'Modificar reserva',
  'manage_booking.host_status.update_booking_additional_payment': 'Pago adicional',
  'manage_booking.host_status.update_booking_amount_paid': 'Importe pagado',
  'manage_booking.host_status.update_booking_due_now': 'A pagar ahora',
  'manage_booking.host_status.update_booking_new_total': 'Nuevo total',
  'manage_booking.host_status.update_booking_potential_refund': 'Posible reembolso',
  'manage_booking.host_status.update_requested_guest_content':
    'Tienes 2 días laborables para revisar el cambio antes de que caduque, y como máximo hasta el comienzo de la reserva. No se aplicará hasta que lo aceptes.',
  'manage_booking.host_status.update_requested_guest_heading':
    '{0} ha solicitado modificar esta reserva',
  'manage_booking.host_status.update_requested_host_heading':
    'Has solicitado modificar esta reserva',
  'manage_booking.host_status.view_booking_details': 'Ver detalles de la reserva',
  'manage_booking.host_status.view_receipt': 'Ver recibo',
  'manage_booking.host_status.withdraw_booking': 'Retirar solicitud',
  'manage_booking.host_status.withdraw_offer': 'Retirar oferta',
  'manage_booking.host_status.withdraw_update': 'Retirar cambio',
  'manage_booking.host_status.withdrawn_content':
    'Parece que no ha podido ser. Si {0} necesita una tarifa especial, puedes ofrecerle un precio personalizado.',
  'manage_booking.host_status.withdrawn_heading': '{0} ha retirado su solicitud de reserva',
  'manage_booking.manage_payments.manage_link': 'Gestionar',
  'manage_booking.manage_payments.menu_link': 'Ver y gestionar pagos',
  'manage_booking.manage_payments.page_title': 'Pagos',
  'manage_booking.manage_payments.receipt_link': 'Ver recibo',
  'manage_booking.update_accepted': 'El cambio se ha aceptado y ya se aplica.',
  'manage_booking.update_dropped':
    'El cambio ya no es válido. La reserva original sigue confirmada.',
  'manage_booking.update_booking.attendees.empty_error_message':
    'Introduce el número de asistentes.',
  'manage_booking.update_booking.attendees.max_error_message.many':
    'Este espacio admite hasta {0} asistentes.',
  'manage_booking.update_booking.attendees.max_error_message.one':
    'Este espacio admite hasta {0} asistente.',
  'manage_booking.update_booking.booking_details.date_time_title': 'Fecha y hora',
  'manage_booking.update_booking.booking_details.subtitle':
    'Tu anfitrión revisará los cambios antes de que se apliquen.',
  'manage_booking.update_booking.booking_details.title': 'Modifica tu reserva',
  'manage_booking.update_booking.error.withdraw_offer': 'No se ha podido retirar la oferta',
  'manage_booking.update_booking.error.withdraw_update': 'No se ha podido retirar el cambio',
  'manage_booking.update_booking.price_card.new_price': 'Precio nuevo',
  'manage_booking.update_booking.price_card.original_price': 'Precio original',
  'manage_booking.update_booking.price_card.price_difference': 'Diferencia de precio',
  'manage_booking.update_payment.page_subtitle':
    'Edita tu método de pago para el pago programado de {0} el {1}.',
  'manage_booking.update_payment.page_title': 'Actualizar método de pago',
  'manage_booking.update_payment.save_button': 'Guardar método de pago',
  'manage_booking.update_payment.saving_payment': 'Guardando tu método de pago',
}
