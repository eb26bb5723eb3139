export const screensEditListing = {
  'screens.edit_listing.about.amenities.add_amenity.title': 'Añadir equipamiento propio',
  'screens.edit_listing.about.amenities.add_custom_amenity': 'Añadir equipamiento propio',
  'screens.edit_listing.about.amenities.add_edit_amenity.description':
    'Se incluirá en tu tarifa por hora.',
  'screens.edit_listing.about.amenities.add_edit_amenity.input_error':
    'El nombre del equipamiento es obligatorio.',
  'screens.edit_listing.about.amenities.add_edit_amenity.input_title': 'Nombre del equipamiento',
  'screens.edit_listing.about.amenities.all_amenities': 'Todo el equipamiento',
  'screens.edit_listing.about.amenities.custom_amenities': 'Equipamiento propio',
  'screens.edit_listing.about.amenities.delete': 'Eliminar',
  'screens.edit_listing.about.amenities.description':
    'El equipamiento ayuda a los clientes a encontrarte. Está incluido en tu tarifa por hora.',
  'screens.edit_listing.about.amenities.edit': 'Editar',
  'screens.edit_listing.about.amenities.edit_amenity.title': 'Editar equipamiento propio',
  'screens.edit_listing.about.amenities.required_for': 'Obligatorio para',
  'screens.edit_listing.about.amenities.title': 'Equipamiento',
  'screens.edit_listing.about.brand.description':
    'Si tu espacio tiene un nombre comercial visible al público, ahora puedes añadirlo a tu anuncio para aumentar tu visibilidad.',
  'screens.edit_listing.about.brand.emoji_error': 'El nombre comercial no puede incluir emojis.',
  'screens.edit_listing.about.brand.length_error':
    'El nombre comercial debe tener entre 2 y 80 caracteres.',
  'screens.edit_listing.about.brand.placeholder': 'Opcional',
  'screens.edit_listing.about.brand.title': 'Nombre comercial',
  'screens.edit_listing.about.description.description':
    'Describe tu espacio con detalle para que los clientes sepan todo lo que ofrece. ',
  'screens.edit_listing.about.description.input_placeholder': 'Este espacio...',
  'screens.edit_listing.about.description.title': 'Descripción',
  'screens.edit_listing.about.event_faq.activities.available.arcade_games': 'Máquinas recreativas',
  'screens.edit_listing.about.event_faq.activities.available.darts': 'Dardos',
  'screens.edit_listing.about.event_faq.activities.available.karaoke': 'Karaoke',
  'screens.edit_listing.about.event_faq.activities.available.misc_activities': 'Otras actividades',
  'screens.edit_listing.about.event_faq.activities.available.misc_activities.placeholder':
    'Describe las demás actividades...',
  'screens.edit_listing.about.event_faq.activities.available.ping_pong_table': 'Mesa de ping-pong',
  'screens.edit_listing.about.event_faq.activities.available.pool_table': 'Mesa de billar',
  'screens.edit_listing.about.event_faq.activities.available.shuffleboard': 'Juego de tejo',
  'screens.edit_listing.about.event_faq.activities.available.title':
    'Actividades disponibles durante la reserva',
  'screens.edit_listing.about.event_faq.activities.prohibited.after_party': 'Fiesta de madrugada',
  'screens.edit_listing.about.event_faq.activities.prohibited.album_release':
    'Fiesta de presentación de un disco',
  'screens.edit_listing.about.event_faq.activities.prohibited.bachelor_party':
    'Despedidas de soltera y soltero',
  'screens.edit_listing.about.event_faq.activities.prohibited.concert':
    'Conciertos y actuaciones en directo',
  'screens.edit_listing.about.event_faq.activities.prohibited.holiday_party':
    'Fiesta de temporada (Halloween, Carnaval, Nochevieja)',
  'screens.edit_listing.about.event_faq.activities.prohibited.influencer': 'Evento de influencers',
  'screens.edit_listing.about.event_faq.activities.prohibited.kids_party':
    'Fiesta de cumpleaños infantil',
  'screens.edit_listing.about.event_faq.activities.prohibited.listing_note':
    'Es posible que los anfitriones no acepten tu reserva si es para estas actividades.',
  'screens.edit_listing.about.event_faq.activities.prohibited.listing_title':
    'Eventos que este espacio prefiere no acoger',
  'screens.edit_listing.about.event_faq.activities.prohibited.other': 'Otras actividades',
  'screens.edit_listing.about.event_faq.activities.prohibited.other_placeholder':
    'Describe las demás actividades que prefieres no acoger...',
  'screens.edit_listing.about.event_faq.activities.prohibited.sports_party':
    'Fiesta para ver un partido',
  'screens.edit_listing.about.event_faq.activities.prohibited.subtitle':
    'Tu espacio se verá menos en los resultados de búsqueda de las actividades seleccionadas y tu anuncio indicará que prefieres no acogerlas.',
  'screens.edit_listing.about.event_faq.activities.prohibited.title':
    'Limita la visibilidad para las actividades que prefieres no acoger',
  'screens.edit_listing.about.event_faq.activities.prohibited.twenty_first_bday':
    'Fiesta del 21.º cumpleaños',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.full_service':
    'Se puede comprar alcohol en el bar de servicio completo del local',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.licensed':
    'Todo el alcohol debe servirlo un proveedor autorizado',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.other':
    'Otras normas',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.other_placeholder':
    'Describe tus normas sobre el consumo de alcohol...',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.purchase_available':
    'Se puede comprar cerveza y vino en el bar del local',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.title':
    'Opciones disponibles para el consumo de alcohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.allowed':
    'Los clientes pueden traer su propio alcohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.consumption_na':
    'No se permite consumir alcohol en el espacio',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.not_allowed':
    'Los clientes no pueden traer su propio alcohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.title':
    'Normas sobre el alcohol para los clientes',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.any':
    'Cualquier tipo de alcohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.no_liquor':
    'Solo cerveza, vino y bebidas ligeras con gas. No se permiten licores.',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.served_liquor':
    'Solo cerveza, vino y bebidas ligeras con gas. Los licores debe servirlos un proveedor autorizado.',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.title':
    'Alcohol que pueden traer los clientes',
  'screens.edit_listing.about.event_faq.av.amenities_for_a_fee':
    'El equipamiento de pago debe añadirse como extra',
  'screens.edit_listing.about.event_faq.av.available.microphones': 'Micrófonos',
  'screens.edit_listing.about.event_faq.av.available.other': 'Otro equipo audiovisual',
  'screens.edit_listing.about.event_faq.av.available.other.placeholder':
    'Describe los demás equipos audiovisuales...',
  'screens.edit_listing.about.event_faq.av.available.projector': 'Proyector',
  'screens.edit_listing.about.event_faq.av.available.speakers': 'Altavoces',
  'screens.edit_listing.about.event_faq.av.available.television': 'Televisión',
  'screens.edit_listing.about.event_faq.av.available.title': 'Equipo audiovisual disponible',
  'screens.edit_listing.about.event_faq.av.rules.amplified_music':
    'Se permite la música amplificada',
  'screens.edit_listing.about.event_faq.av.rules.connected_music':
    'Los clientes pueden poner música conectando un dispositivo personal a los altavoces del espacio',
  'screens.edit_listing.about.event_faq.av.rules.dj': 'Se permiten DJ',
  'screens.edit_listing.about.event_faq.av.rules.live_music': 'Se permite la música en directo',
  'screens.edit_listing.about.event_faq.av.rules.title': 'Normas sobre música y equipo audiovisual',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.allowed':
    'Se permite cocinar y preparar comida en el espacio',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.none':
    'No se permite cocinar en el espacio',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.onsite_only':
    'Solo se permite preparar comida en el espacio',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.placeholder':
    'Describe tus normas sobre cocinar y preparar comida...',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.title':
    'Normas para cocinar y preparar comida',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.licensed':
    'La comida y las bebidas sin alcohol debe ofrecerlas un proveedor autorizado',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.onsite_only':
    'La comida y las bebidas sin alcohol solo se pueden comprar en el local',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.outside_allowed':
    'Se puede traer comida y bebidas sin alcohol',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.placeholder':
    'Describe tus normas sobre la comida y las bebidas sin alcohol...',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.specialty':
    'No se puede traer comida, salvo productos especiales (p. ej., tartas o postres)',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.title':
    'Normas sobre la comida y las bebidas sin alcohol',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.cups_glasses': 'Vasos',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.cups_glasses.tooltip':
    'Número de vasos a disposición de los clientes durante la reserva.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings':
    'Servicios de mesa',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings.subtitle':
    'Platos, cubiertos, etc.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings.tooltip':
    'Número máximo de personas para las que hay servicio de mesa.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.title':
    'Equipamiento de cocina',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.utensils':
    'Utensilios para servir',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.utensils.subtitle':
    'Cucharones, pinzas, etc.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.wine_glasses':
    'Copas de vino',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.wine_glasses.tooltip':
    'Número de copas de vino a disposición de los clientes durante la reserva.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.catering':
    'Zona para preparar comida',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.commercial': 'Cocina industrial',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.full': 'Cocina completa',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.kitchenette': 'Cocina pequeña',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.title':
    'Tipos de cocina disponibles',
  'screens.edit_listing.about.event_faq.furniture.chairs.label':
    'Sillas de comedor, taburetes, etc.',
  'screens.edit_listing.about.event_faq.furniture.chairs.title': 'Sillas',
  'screens.edit_listing.about.event_faq.furniture.chairs.tooltip':
    'Total de sillas. Describe los tipos de silla en la descripción de abajo.',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.label': 'Sofás, butacas, etc.',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.title': 'Asientos blandos',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.tooltip':
    'Número máximo de plazas en asientos blandos (p. ej., un sofá de 3 plazas y 2 butacas suman 5 plazas). ',
  'screens.edit_listing.about.event_faq.furniture.tables.label':
    'Mesas de comedor, mesas altas, etc.',
  'screens.edit_listing.about.event_faq.furniture.tables.title': 'Mesas',
  'screens.edit_listing.about.event_faq.furniture.tables.tooltip':
    'Total de mesas. Describe los tipos de mesa y cuántas personas caben en la descripción de abajo.',
  'screens.edit_listing.about.event_faq.quantity': 'Cantidad',
  'screens.edit_listing.about.event_faq.restrooms.ada.label': 'Aseos accesibles',
  'screens.edit_listing.about.event_faq.restrooms.amount.tooltip':
    'Número de aseos (incluidas las cabinas) a disposición de los clientes durante la reserva.',
  'screens.edit_listing.about.event_faq.restrooms.facilities.title': 'Aseos e instalaciones',
  'screens.edit_listing.about.event_faq.restrooms.nursing.label':
    'Sala de lactancia o para familias',
  'screens.edit_listing.about.event_faq.restrooms.on_site.label': 'Aseos en el espacio',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.hours_adusted':
    'Sí, el horario se puede ajustar si se solicita',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.not_flexible':
    'No, el horario no es flexible',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.title':
    '¿El horario de reservas es flexible?',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.loud_music_ends_by':
    'La música alta y el ruido deben terminar a las',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.no_restrictions':
    'No hay límite de ruido durante el horario del espacio',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.residential_note_body':
    'Todos los eventos sociales en {0} deben empezar antes de las 21:00 y terminar como muy tarde a las 00:00 (hora local), incluido el tiempo para montar y recoger.',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.title':
    '¿Hay horas de silencio en el espacio?',
  'screens.edit_listing.about.event_faq.rules.related.flames': 'Se permiten velas y llamas',
  'screens.edit_listing.about.event_faq.rules.related.glitter': 'Se permite confeti o purpurina',
  'screens.edit_listing.about.event_faq.rules.related.hired_security':
    'Los eventos grandes deben contratar seguridad',
  'screens.edit_listing.about.event_faq.rules.related.note':
    'En {0} no se permiten eventos con entrada.',
  'screens.edit_listing.about.event_faq.rules.related.other': 'Otras normas para eventos',
  'screens.edit_listing.about.event_faq.rules.related.other.placeholder':
    'Describe las demás normas para las reservas de eventos...',
  'screens.edit_listing.about.event_faq.rules.related.pets': 'Se admiten mascotas',
  'screens.edit_listing.about.event_faq.rules.related.smoking': 'Se permite fumar',
  'screens.edit_listing.about.event_faq.rules.related.ticketed_events':
    'Se permiten eventos con entrada',
  'screens.edit_listing.about.event_faq.rules.related.title': 'Normas y restricciones para eventos',
  'screens.edit_listing.about.event_faq.rules.residential_spaces': 'espacios residenciales',
  'screens.edit_listing.about.event_faq.rules.social_event_policy':
    'Política de eventos sociales de Corvantia',
  'screens.edit_listing.about.event_faq.rules.social_event_policy_body':
    'Todos los eventos están sujetos a la {0}. Las normas para eventos forman parte de tus normas del anfitrión, que los clientes deben aceptar.',
  'screens.edit_listing.about.event_faq.short_description': 'Añade una descripción breve...',
  'screens.edit_listing.about.instant_book.description':
    'Consigue más reservas dejando que los clientes reserven tu espacio al instante. ',
  'screens.edit_listing.about.instant_book.radio_buttons.off.hint':
    'Todos los clientes deben enviar una solicitud de reserva.',
  'screens.edit_listing.about.instant_book.radio_buttons.off.title':
    'Reserva inmediata desactivada',
  'screens.edit_listing.about.instant_book.radio_buttons.on.hint':
    'Los clientes que acepten tus normas del anfitrión pueden reservar al instante.',
  'screens.edit_listing.about.instant_book.radio_buttons.on.title': 'Reserva inmediata activada',
  'screens.edit_listing.about.instant_book.title': 'Reserva inmediata',
  'screens.edit_listing.about.production_faq.electrical.description':
    'En los rodajes se suelen usar equipos de mucha potencia y hace falta fácil acceso a enchufes.',
  'screens.edit_listing.about.production_faq.electrical.electrical_system_error_message':
    'La descripción de la instalación eléctrica debe tener al menos 15 caracteres',
  'screens.edit_listing.about.production_faq.electrical.input_placeholder':
    'La instalación eléctrica es...',
  'screens.edit_listing.about.production_faq.electrical.section_subTitle':
    'Por ejemplo, la potencia del espacio, el número de enchufes, dónde está el cuadro eléctrico, etc.',
  'screens.edit_listing.about.production_faq.electrical.section_title':
    'Describe la instalación eléctrica de tu espacio',
  'screens.edit_listing.about.production_faq.electrical.switcher.circuit_breaker.title':
    '¿Los clientes pueden acceder al cuadro eléctrico?',
  'screens.edit_listing.about.production_faq.electrical.title': 'Electricidad',
  'screens.edit_listing.about.production_faq.lighting.description':
    'La iluminación es uno de los elementos más importantes en los rodajes y las sesiones de fotos. Cuenta a los clientes qué pueden esperar.',
  'screens.edit_listing.about.production_faq.lighting.error_message':
    'La descripción de la iluminación debe tener al menos 35 caracteres',
  'screens.edit_listing.about.production_faq.lighting.input_placeholder': 'La iluminación es...',
  'screens.edit_listing.about.production_faq.lighting.section_subTitle':
    'Por ejemplo, las cortinas, si se puede controlar la luz natural, la hora más luminosa del día, etc.',
  'screens.edit_listing.about.production_faq.lighting.section_title':
    'Describe la iluminación de tu espacio',
  'screens.edit_listing.about.production_faq.lighting.switcher.blocked_out.hintText':
    'Por ejemplo, con estores opacos.',
  'screens.edit_listing.about.production_faq.lighting.switcher.blocked_out.title':
    '¿Se puede bloquear?',
  'screens.edit_listing.about.production_faq.lighting.switcher.natural_light.title':
    '¿Hay luz natural?',
  'screens.edit_listing.about.production_faq.lighting.title': 'Iluminación',
  'screens.edit_listing.about.production_faq.production_rules.description':
    'Cuenta a los productores de foto y vídeo qué está permitido en tu espacio y qué no.',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.input_placeholder':
    'Los muebles se pueden...',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.subTitle':
    'Por ejemplo, si se puede quitar la decoración de las paredes o si los muebles no pueden salir del edificio, etc.',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.title':
    'Describe tus normas para mover muebles o decoración.',
  'screens.edit_listing.about.production_faq.production_rules.switcher.allow_nudity.title':
    '¿Permites los desnudos?',
  'screens.edit_listing.about.production_faq.production_rules.switcher.furniture_decorations.title':
    '¿Se pueden mover los muebles o la decoración?',
  'screens.edit_listing.about.production_faq.production_rules.switcher.smoke_machines.title':
    '¿Se pueden usar máquinas de humo?',
  'screens.edit_listing.about.production_faq.production_rules.title': 'Normas de producción',
  'screens.edit_listing.about.production_faq.rules.decoration_error_message':
    'Las normas para mover la decoración deben tener al menos 3 caracteres',
  'screens.edit_listing.about.production_faq.rules.insurance_error_message':
    'La descripción de los requisitos de seguro debe tener al menos 3 caracteres',
  'screens.edit_listing.about.production_faq.sound.description':
    'En muchos rodajes se graba sonido en tu espacio. Da una idea del nivel de ruido.',
  'screens.edit_listing.about.production_faq.sound.error_message':
    'La descripción del sonido debe tener al menos 15 caracteres',
  'screens.edit_listing.about.production_faq.sound.input_placeholder': 'El sonido es...',
  'screens.edit_listing.about.production_faq.sound.section_subTitle':
    'Por ejemplo, ruido de los vecinos, calles con tráfico, zumbido de electrodomésticos, etc.',
  'screens.edit_listing.about.production_faq.sound.section_title':
    'Describe el ruido ambiental de tu espacio',
  'screens.edit_listing.about.production_faq.sound.switcher.soundproofed.title':
    '¿Tu espacio está insonorizado?',
  'screens.edit_listing.about.production_faq.sound.title': 'Sonido',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.elevator.title':
    'Ascensor',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.freight_elevator.title':
    'Montacargas',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.ground_floor.title':
    'Planta baja',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.stairs.title':
    'Escaleras',
  'screens.edit_listing.about.production_faq.space_access.checkbox_list.space_accessed.subtitle':
    'Marca todo lo que corresponda',
  'screens.edit_listing.about.production_faq.space_access.checkbox_list.space_accessed.title':
    '¿Cómo se accede a tu espacio?',
  'screens.edit_listing.about.production_faq.space_access.crew_talent_error_message':
    'La descripción del espacio para el equipo y los artistas debe tener al menos 3 caracteres',
  'screens.edit_listing.about.production_faq.space_access.description':
    'En los rodajes y las sesiones de fotos se suele descargar material pesado e interesa conocer la distribución de tu espacio.',
  'screens.edit_listing.about.production_faq.space_access.equipment_error_message':
    'La descripción del material debe tener al menos 15 caracteres',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.input_placeholder':
    'Hay espacio para el equipo...',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.subtitle':
    'En los rodajes suele hacer falta una zona de preparación para maquillaje, vestuario, etc.',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.title':
    'Espacio para el equipo y los artistas',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.input_placeholder':
    'La zona de carga es...',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.subtitle':
    'Describe cómo se puede llevar el material hasta el espacio.',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.title':
    'Carga y descarga de material',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.input_placeholder':
    'Los siguientes espacios están...',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.subtitle':
    'Describe las zonas o salas que los clientes no pueden usar durante su reserva.',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.title':
    'Zonas de acceso prohibido',
  'screens.edit_listing.about.production_faq.space_access.off_limit_error_message':
    'La descripción de las zonas de acceso prohibido debe tener al menos 3 caracteres',
  'screens.edit_listing.about.production_faq.space_access.switcher.exterior_usage.hintText':
    '¿Se puede grabar o fotografiar el exterior del edificio?',
  'screens.edit_listing.about.production_faq.space_access.switcher.exterior_usage.title':
    'Uso del exterior del edificio',
  'screens.edit_listing.about.production_faq.space_access.title': 'Acceso al espacio',
  'screens.edit_listing.about.production_faq.title': 'Preguntas sobre producciones',
  'screens.edit_listing.about.security_devices.description':
    'Describe cualquier dispositivo que grabe vídeo, audio o imágenes fijas.',
  'screens.edit_listing.about.security_devices.input_error':
    'Describe los dispositivos de seguridad.',
  'screens.edit_listing.about.security_devices.input_placeholder': 'Añade dispositivos...',
  'screens.edit_listing.about.security_devices.section_subTitle':
    'Por ejemplo, qué dispositivos hay en el espacio, dónde están, si estarán encendidos o apagados, etc. ',
  'screens.edit_listing.about.security_devices.section_themed_message':
    'Los dispositivos de grabación en baños o vestuarios están prohibidos por el ',
  'screens.edit_listing.about.security_devices.section_title': 'Describe tus dispositivos',
  'screens.edit_listing.about.security_devices.switcher_label':
    'Cámaras y dispositivos de grabación',
  'screens.edit_listing.about.security_devices.title': 'Dispositivos de seguridad',
  'screens.edit_listing.about.size.description':
    'Indica la superficie que los clientes pueden usar durante su reserva. ',
  'screens.edit_listing.about.size.input_description':
    'Indica solo la superficie que se puede usar.',
  'screens.edit_listing.about.size.input_error': 'La superficie que se puede usar es obligatoria.',
  'screens.edit_listing.about.size.input_title.sqft': 'Pies cuadrados',
  'screens.edit_listing.about.size.input_title.sqm': 'Metros cuadrados',
  'screens.edit_listing.about.size.title': 'Superficie',
  'screens.edit_listing.about.title.description':
    'Crea un título que atraiga a los clientes y describa tu espacio. ',
  'screens.edit_listing.about.title.input_error':
    'El título de tu anuncio debe tener al menos 1 carácter.',
  'screens.edit_listing.about.title.title': 'Título',
  'screens.edit_listing.buttons.help': 'Ayuda',
  'screens.edit_listing.buttons.learn_more': 'Más información',
  'screens.edit_listing.error_alert.title': 'Error al guardar',
  'screens.edit_listing.help.about.description.label.do_not_include': 'No incluyas:',
  'screens.edit_listing.help.about.description.label.questions': 'Responde a preguntas como:',
  'screens.edit_listing.help.about.description.link.example_description': 'Ejemplo de descripción',
  'screens.edit_listing.help.about.description.text.contact_information': 'Datos de contacto',
  'screens.edit_listing.help.about.description.text.do_not_include':
    'No incluyas tu número de teléfono, el nombre del local, la dirección, el correo electrónico ni enlaces a tu web.',
  'screens.edit_listing.help.about.description.text.what_activities':
    '¿Qué actividades encajan bien en tu espacio?',
  'screens.edit_listing.help.about.description.text.what_layout_of_space':
    '¿Cómo está distribuido el espacio y cómo se pueden usar sus zonas?',
  'screens.edit_listing.help.about.description.text.what_unique_features':
    '¿Qué características o equipamiento especiales tiene tu espacio?',
  'screens.edit_listing.help.about.description.title': 'Descripción',
  'screens.edit_listing.help.about.size.description.sqft':
    'Si tu espacio tiene 2000 ft², pero los clientes reservan una sala de reuniones de 500 ft², escribe «500».',
  'screens.edit_listing.help.about.size.description.sqm':
    'Si tu espacio tiene 2000 m², pero los clientes reservan una sala de reuniones de 500 m², escribe «500».',
  'screens.edit_listing.help.about.size.label': 'Ejemplo de superficie que se puede usar',
  'screens.edit_listing.help.about.size.title': 'Superficie',
  'screens.edit_listing.help.about.title.label': 'Intenta incluir lo siguiente:',
  'screens.edit_listing.help.about.title.text.downtown': 'Loft en el centro con vistas a la ciudad',
  'screens.edit_listing.help.about.title.text.example': 'Ejemplo:',
  'screens.edit_listing.help.about.title.text.industrial': '«industrial, rústico, amplio»',
  'screens.edit_listing.help.about.title.text.location_of_space': 'La ubicación de tu espacio',
  'screens.edit_listing.help.about.title.text.loft': '«loft, estudio, sala de baile, ático»',
  'screens.edit_listing.help.about.title.text.type_of_space': 'El tipo de espacio',
  'screens.edit_listing.help.about.title.text.unique_adjectives': 'Adjetivos originales',
  'screens.edit_listing.help.about.title.text.urban': '«urbano, céntrico, puerto deportivo»',
  'screens.edit_listing.help.about.title.title': 'Título',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.building':
    'Información para entrar en el edificio (telefonillo, códigos de acceso, números de piso o puerta)',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.description.example':
    'Estamos en la esquina de la calle del Pino con la 4.ª Avenida, enfrente de Correos. Llama al telefonillo 12 y pregunta por Sam. Sube en ascensor hasta la 3.ª planta, puerta 302.',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.directions':
    'Cómo llegar a tu espacio',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.label.example': 'Ejemplo:',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.label.try_to_include':
    'Intenta incluir:',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.stair':
    'Acceso por escalera o ascensor',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.title':
    'Instrucciones de llegada',
  'screens.edit_listing.help.pricing.discounts.description':
    'Si tu precio por hora es de 100 US$ y tu descuento es del 20 %.',
  'screens.edit_listing.help.pricing.discounts.discount': 'de descuento',
  'screens.edit_listing.help.pricing.discounts.hrs': 'h',
  'screens.edit_listing.help.pricing.discounts.label': 'Ejemplo',
  'screens.edit_listing.help.pricing.discounts.title': '¿Cómo se calcula el descuento por 8 horas?',
  'screens.edit_listing.help.pricing.discounts.total': 'Total',
  'screens.edit_listing.help.rules.cancellation_policy.description':
    'Todas las reservas están sujetas al periodo de gracia de Corvantia: se reembolsa íntegramente toda reserva cancelada en las 24 horas siguientes a su confirmación, siempre que falten al menos 48 horas para el inicio del evento.',
  'screens.edit_listing.help.rules.cancellation_policy.title': 'Periodo de gracia',
  'screens.edit_listing.help.rules.house_rules.do_not_include.cleaning.description.basic_cleaning':
    'La limpieza básica es responsabilidad del anfitrión.',
  'screens.edit_listing.help.rules.house_rules.do_not_include.cleaning.title':
    'Gastos de limpieza ',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.corvantia_bookings':
    'Las reservas de Corvantia están cubiertas por nuestro',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.do_not_paste':
    'No pegues tu contrato, tu política de cancelación ni tu política de responsabilidad.',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.service_agreement':
    'Contrato de servicios',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.title': 'Contratos ',
  'screens.edit_listing.help.rules.house_rules.example_rules.catering':
    'Se permite catering externo',
  'screens.edit_listing.help.rules.house_rules.example_rules.no_alcohol':
    'Sin alcohol a partir de las 20:00',
  'screens.edit_listing.help.rules.house_rules.example_rules.no_smoking':
    'Prohibido fumar en el edificio',
  'screens.edit_listing.help.rules.house_rules.label.do_not_include': 'No incluyas:',
  'screens.edit_listing.help.rules.house_rules.label.example_rules': 'Ejemplos de normas:',
  'screens.edit_listing.help.rules.house_rules.title': 'Normas de la casa',
  'screens.edit_listing.hints.hidden_until_booked': 'Oculto hasta reservar',
  'screens.edit_listing.info_for_guests.arrival_instructions.description':
    'Ayuda a tus clientes y a sus asistentes a encontrar tu espacio y entrar en él. ',
  'screens.edit_listing.info_for_guests.arrival_instructions.input_placeholder':
    'Cuando llegues...',
  'screens.edit_listing.info_for_guests.arrival_instructions.title': 'Instrucciones de llegada',
  'screens.edit_listing.info_for_guests.parking.checkbox_title': 'Marca todo lo que corresponda',
  'screens.edit_listing.info_for_guests.parking.description':
    'Ayuda a tus clientes y a sus asistentes a aparcar bien cerca de tu espacio.',
  'screens.edit_listing.info_for_guests.parking.description_error_message':
    'La descripción del aparcamiento debe tener al menos 35 caracteres',
  'screens.edit_listing.info_for_guests.parking.free_onsite': 'Aparcamiento gratuito en el recinto',
  'screens.edit_listing.info_for_guests.parking.free_street': 'Aparcamiento gratuito en la calle',
  'screens.edit_listing.info_for_guests.parking.input_placeholder': 'Añade aparcamiento...',
  'screens.edit_listing.info_for_guests.parking.metered_street': 'Aparcamiento de pago en la calle',
  'screens.edit_listing.info_for_guests.parking.nearby_lot': 'Aparcamiento cercano',
  'screens.edit_listing.info_for_guests.parking.paid_onsite': 'Aparcamiento de pago en el recinto',
  'screens.edit_listing.info_for_guests.parking.section_sub_title':
    'Por ejemplo, aparcamiento propio, aparcamientos cercanos, si es difícil aparcar en la calle, etc.',
  'screens.edit_listing.info_for_guests.parking.section_themed_message':
    'Se muestra públicamente. No incluyas datos privados.',
  'screens.edit_listing.info_for_guests.parking.section_title':
    'Describe las opciones de aparcamiento disponibles',
  'screens.edit_listing.info_for_guests.parking.switcher_label':
    'Opciones de aparcamiento en tu espacio o cerca',
  'screens.edit_listing.info_for_guests.parking.title': 'Aparcamiento',
  'screens.edit_listing.info_for_guests.parking.valet': 'Aparcacoches',
  'screens.edit_listing.info_for_guests.wifi.description':
    'Comparte los datos de tu wifi para que tus clientes se conecten fácilmente.',
  'screens.edit_listing.info_for_guests.wifi.title': 'Wifi',
  'screens.edit_listing.pricing.attendee_pricing.attendees': 'Asistentes',
  'screens.edit_listing.pricing.attendee_pricing.button.add_tier': 'Añadir tramo de precio',
  'screens.edit_listing.pricing.attendee_pricing.button.edit': 'Editar',
  'screens.edit_listing.pricing.attendee_pricing.description':
    'Añade un suplemento según el número de asistentes. ',
  'screens.edit_listing.pricing.attendee_pricing.error_message.invalid_tier':
    'Revisa tus tramos de precio. Cada uno debe empezar donde termina el anterior.',
  'screens.edit_listing.pricing.attendee_pricing.extra_charge': 'Suplemento',
  'screens.edit_listing.pricing.attendee_pricing.hr': 'h',
  'screens.edit_listing.pricing.attendee_pricing.max_guests': 'Máx. de asistentes: {0}',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.description':
    'Fija el número máximo de asistentes que se puede solicitar en una reserva.',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.input_error':
    'El máximo debe ser de al menos 2.',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.title': 'Máximo de asistentes',
  'screens.edit_listing.pricing.attendee_pricing.no_extra_charge': 'Ninguno',
  'screens.edit_listing.pricing.attendee_pricing.title': 'Precio por asistentes',
  'screens.edit_listing.pricing.calendar_pricing.add_new_rate.title': 'Añadir tarifa nueva',
  'screens.edit_listing.pricing.calendar_pricing.alert.delete_rate.message':
    '¿Eliminar la tarifa de calendario?',
  'screens.edit_listing.pricing.calendar_pricing.alert.delete_rate.title': 'Tarifa de calendario',
  'screens.edit_listing.pricing.calendar_pricing.buttons.add_calendar_rate':
    'Añadir tarifa de calendario',
  'screens.edit_listing.pricing.calendar_pricing.description':
    'Añade tarifas para días y horas concretos (como una tarifa de fin de semana o de noche).',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.delete': 'Eliminar',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.label.apply_to_days':
    'Aplicar a los días',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.label.apply_to_times':
    'Aplicar a las horas',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.title': 'Editar tarifa',
  'screens.edit_listing.pricing.calendar_pricing.label.all_day': 'Todo el día',
  'screens.edit_listing.pricing.calendar_pricing.label.everyday': 'Todos los días',
  'screens.edit_listing.pricing.calendar_pricing.label.friday': 'Vie',
  'screens.edit_listing.pricing.calendar_pricing.label.monday': 'Lun',
  'screens.edit_listing.pricing.calendar_pricing.label.saturday': 'Sáb',
  'screens.edit_listing.pricing.calendar_pricing.label.sunday': 'Dom',
  'screens.edit_listing.pricing.calendar_pricing.label.thursday': 'Jue',
  'screens.edit_listing.pricing.calendar_pricing.label.tuesday': 'Mar',
  'screens.edit_listing.pricing.calendar_pricing.label.wednesday': 'Mié',
  'screens.edit_listing.pricing.calendar_pricing.label.weekdays': 'Entre semana',
  'screens.edit_listing.pricing.calendar_pricing.label.weekends': 'Fines de semana',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.end_after_start':
    'La hora de fin debe ser posterior a la de inicio',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.gone':
    'Esta tarifa ya no existe.',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.rates_conflicts':
    'Esta tarifa coincide con las tarifas de: ',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.select_day':
    'Selecciona al menos un día',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_description.hourly_rate':
    'La tarifa base por hora en Corvantia es el precio mínimo por reservar un espacio durante una hora. Tu cobro incluirá esta tarifa base, menos nuestra comisión de servicio habitual.',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_error.hourly_rate':
    'Introduce una tarifa por hora',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_error.title': 'Introduce un título',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_placeholder.hourly_rate': '0,00',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_placeholder.title':
    'P. ej., Tarifa de fin de semana, Tarifa de noche',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_title.hourly_rate':
    'Tarifa base por hora',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_title.title': 'Título',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_error.invalid_time':
    'Las horas de inicio y fin no son válidas. Comprueba las horas introducidas',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_label.ends': 'Termina',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_label.starts': 'Empieza',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.after': 'Después de',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.all_day': 'Todo el día',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.custom_time': 'Otras horas',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.friday': 'V',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.monday': 'L',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.saturday': 'S',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.sunday': 'D',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.thursday': 'J',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.tuesday': 'M',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.wednesday': 'X',
  'screens.edit_listing.pricing.calendar_pricing.title': 'Precios de calendario',
  'screens.edit_listing.pricing.cleaning_fee.additional.input_error': 'Introduce un precio válido.',
  'screens.edit_listing.pricing.cleaning_fee.additional.input_placeholder': '0,00',
  'screens.edit_listing.pricing.cleaning_fee.description':
    'Eres responsable de limpiar después de cada reserva. Puedes cobrar un importe para cubrir los gastos. ',
  'screens.edit_listing.pricing.cleaning_fee.radio_buttons.additional': 'Importe adicional',
  'screens.edit_listing.pricing.cleaning_fee.radio_buttons.included':
    'Incluidos en la tarifa por hora',
  'screens.edit_listing.pricing.cleaning_fee.title': 'Gastos de limpieza',
  'screens.edit_listing.pricing.discounts.description':
    'Anima a tus clientes a reservar más tiempo con un descuento para las reservas más largas.',
  'screens.edit_listing.pricing.discounts.info': '¿Cómo se calcula?',
  'screens.edit_listing.pricing.discounts.input_error': 'Debe ser de entre 0 y 100 %.',
  'screens.edit_listing.pricing.discounts.input_placeholder': '15',
  'screens.edit_listing.pricing.discounts.title': 'Descuento por 8 horas',
  'screens.edit_listing.pricing.hourly_rate.description':
    'La tarifa base por hora en Corvantia es el precio mínimo por reservar un espacio durante una hora. Tu cobro incluirá esta tarifa base, menos nuestra comisión de servicio habitual.',
  'screens.edit_listing.pricing.hourly_rate.input_error': 'Introduce un precio válido.',
  'screens.edit_listing.pricing.hourly_rate.input_placeholder': '0,00',
  'screens.edit_listing.pricing.hourly_rate.title': 'Tarifa base por hora',
  'screens.edit_listing.rules.age_requirements.description':
    'Fija una edad mínima. Normalmente, solo los locales que sirven alcohol tienen límite de edad.',
  'screens.edit_listing.rules.age_requirements.radio_buttons.ages': '{0} o más',
  'screens.edit_listing.rules.age_requirements.radio_buttons.all_ages': 'Sin edad mínima',
  'screens.edit_listing.rules.age_requirements.title': 'Edad mínima',
  'screens.edit_listing.rules.cancellation_policy.description':
    'Todas las políticas están sujetas al periodo de gracia de Corvantia. ',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.hint':
    'Reembolso íntegro del precio de la reserva (gastos incluidos) hasta 7 días antes del inicio del evento.\nDespués, reembolso del 50 % (sin incluir gastos) hasta 24 horas antes del inicio del evento.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.message':
    'Las políticas flexibles atraen más reservas',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.title': 'Flexible',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_30_day.hint':
    'Reembolso íntegro del precio de la reserva (gastos incluidos) hasta 30 días antes del inicio del evento.\nDespués, reembolso del 50 % (sin incluir gastos) hasta 7 días antes del inicio del evento.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_30_day.title':
    'Estándar de 30 días',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_90_day.hint':
    'Reembolso íntegro del precio de la reserva (gastos incluidos) hasta 90 días antes del inicio del evento.\nDespués, reembolso del 50 % (sin incluir gastos) hasta 14 días antes del inicio del evento.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_90_day.title':
    'Estándar de 90 días',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.hint':
    'Reembolso íntegro del precio de la reserva (gastos incluidos) hasta 24 horas antes del inicio del evento.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.message':
    'Las políticas flexibles atraen más reservas',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.title':
    'Muy flexible',
  'screens.edit_listing.rules.cancellation_policy.title': 'Política de cancelación',
  'screens.edit_listing.rules.host_rules.description':
    'Indica qué puede hacer y qué no puede hacer tu cliente en tu espacio. ',
  'screens.edit_listing.rules.host_rules.input_placeholder': 'Añade normas de la casa...',
  'screens.edit_listing.rules.host_rules.title': 'Normas de la casa',
  'screens.edit_listing.rules.maximum_guests.description':
    'Fija el número máximo de asistentes que se puede solicitar en una reserva. ',
  'screens.edit_listing.rules.maximum_guests.input_error': 'El número máximo es obligatorio.',
  'screens.edit_listing.rules.maximum_guests.input_placeholder': '20',
  'screens.edit_listing.rules.maximum_guests.title': 'Máximo de asistentes',
  'screens.edit_listing.rules.minimum_hours.description':
    'Fija un mínimo de horas recomendado que los clientes verán en tu anuncio. ',
  'screens.edit_listing.rules.minimum_hours.input_error': 'Debe ser de entre 1 y 12 horas.',
  'screens.edit_listing.rules.minimum_hours.input_placeholder': '3',
  'screens.edit_listing.rules.minimum_hours.title': 'Mínimo de horas',
  'screens.edit_listing.subtitle.listing_type.events': 'Eventos',
  'screens.edit_listing.subtitle.listing_type.meeting': 'Reunión',
  'screens.edit_listing.subtitle.listing_type.meetings': 'Reuniones',
  'screens.edit_listing.subtitle.listing_type.production': 'Producción',
  'screens.edit_listing.subtitle.listing_type.productions': 'Producciones',
}
