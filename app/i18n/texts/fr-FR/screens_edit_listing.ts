export const screensEditListing = {
  'screens.edit_listing.about.amenities.add_amenity.title': 'Ajouter un équipement',
  'screens.edit_listing.about.amenities.add_custom_amenity': 'Ajouter un équipement',
  'screens.edit_listing.about.amenities.add_edit_amenity.description':
    'Il sera inclus dans votre tarif horaire.',
  'screens.edit_listing.about.amenities.add_edit_amenity.input_error':
    'Le nom de l’équipement est requis.',
  'screens.edit_listing.about.amenities.add_edit_amenity.input_title': 'Nom de l’équipement',
  'screens.edit_listing.about.amenities.all_amenities': 'Tous les équipements',
  'screens.edit_listing.about.amenities.custom_amenities': 'Équipements personnalisés',
  'screens.edit_listing.about.amenities.delete': 'Supprimer',
  'screens.edit_listing.about.amenities.description':
    'Les équipements aident les clients à vous trouver. Ils sont inclus dans votre tarif horaire.',
  'screens.edit_listing.about.amenities.edit': 'Modifier',
  'screens.edit_listing.about.amenities.edit_amenity.title': 'Modifier l’équipement',
  'screens.edit_listing.about.amenities.required_for': 'Requis pour',
  'screens.edit_listing.about.amenities.title': 'Équipements',
  'screens.edit_listing.about.brand.description':
    'Si votre lieu porte un nom d’établissement ou un nom commercial public, vous pouvez maintenant l’ajouter à votre annonce pour gagner en visibilité.',
  'screens.edit_listing.about.brand.emoji_error': 'Le nom commercial ne peut pas contenir d’emoji.',
  'screens.edit_listing.about.brand.length_error':
    'Le nom commercial doit contenir entre 2 et 80 caractères.',
  'screens.edit_listing.about.brand.placeholder': 'Facultatif',
  'screens.edit_listing.about.brand.title': 'Nom commercial',
  'screens.edit_listing.about.description.description':
    'Décrivez votre lieu en détail afin que les clients sachent tout ce qu’il offre. ',
  'screens.edit_listing.about.description.input_placeholder': 'Ce lieu...',
  'screens.edit_listing.about.description.title': 'Description',
  'screens.edit_listing.about.event_faq.activities.available.arcade_games': 'Jeux d’arcade',
  'screens.edit_listing.about.event_faq.activities.available.darts': 'Fléchettes',
  'screens.edit_listing.about.event_faq.activities.available.karaoke': 'Karaoké',
  'screens.edit_listing.about.event_faq.activities.available.misc_activities': 'Autres activités',
  'screens.edit_listing.about.event_faq.activities.available.misc_activities.placeholder':
    'Veuillez décrire les autres activités...',
  'screens.edit_listing.about.event_faq.activities.available.ping_pong_table': 'Table de ping-pong',
  'screens.edit_listing.about.event_faq.activities.available.pool_table': 'Billard',
  'screens.edit_listing.about.event_faq.activities.available.shuffleboard': 'Jeu de palets',
  'screens.edit_listing.about.event_faq.activities.available.title':
    'Activités disponibles pendant la réservation',
  'screens.edit_listing.about.event_faq.activities.prohibited.after_party': 'After',
  'screens.edit_listing.about.event_faq.activities.prohibited.album_release':
    'Soirée de lancement d’album',
  'screens.edit_listing.about.event_faq.activities.prohibited.bachelor_party':
    'Enterrements de vie de jeune fille et de garçon',
  'screens.edit_listing.about.event_faq.activities.prohibited.concert': 'Concerts et spectacles',
  'screens.edit_listing.about.event_faq.activities.prohibited.holiday_party':
    'Festival ou soirée de fête (Halloween, Mardi gras, réveillon du Nouvel An)',
  'screens.edit_listing.about.event_faq.activities.prohibited.influencer':
    'Événement d’influenceurs',
  'screens.edit_listing.about.event_faq.activities.prohibited.kids_party': 'Anniversaire d’enfant',
  'screens.edit_listing.about.event_faq.activities.prohibited.listing_note':
    'Les hôtes peuvent refuser votre réservation si vous choisissez ces activités.',
  'screens.edit_listing.about.event_faq.activities.prohibited.listing_title':
    'Événements que ce lieu ne souhaite pas accueillir',
  'screens.edit_listing.about.event_faq.activities.prohibited.other': 'Autres activités',
  'screens.edit_listing.about.event_faq.activities.prohibited.other_placeholder':
    'Veuillez décrire les autres activités que vous préférez ne pas accueillir...',
  'screens.edit_listing.about.event_faq.activities.prohibited.sports_party':
    'Diffusion d’événements sportifs',
  'screens.edit_listing.about.event_faq.activities.prohibited.subtitle':
    'Votre lieu sera moins visible dans les résultats de recherche pour les activités sélectionnées, et votre annonce indiquera que vous préférez ne pas les accueillir.',
  'screens.edit_listing.about.event_faq.activities.prohibited.title':
    'Limitez la visibilité pour les activités que vous préférez ne pas accueillir',
  'screens.edit_listing.about.event_faq.activities.prohibited.twenty_first_bday': 'Fête des 21 ans',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.full_service':
    'Tout type d’alcool est en vente à notre bar sur place',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.licensed':
    'Tout alcool doit être servi par un professionnel agréé',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.other':
    'Autres règles',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.other_placeholder':
    'Veuillez décrire vos règles sur la consommation d’alcool...',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.purchase_available':
    'De la bière et du vin sont en vente à notre bar sur place',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.title':
    'Options proposées pour la consommation d’alcool',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.allowed':
    'Les clients peuvent apporter leur alcool',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.consumption_na':
    'La consommation d’alcool est interdite dans le lieu',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.not_allowed':
    'Les clients ne peuvent pas apporter leur alcool',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.title':
    'Règles sur l’alcool pour les clients',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.any':
    'Tout type d’alcool',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.no_liquor':
    'Bière, vin et seltzers uniquement. Les alcools forts sont interdits.',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.served_liquor':
    'Bière, vin et seltzers uniquement. Les alcools forts doivent être servis par un professionnel agréé.',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.title':
    'Alcools que les clients peuvent apporter',
  'screens.edit_listing.about.event_faq.av.amenities_for_a_fee':
    'Les équipements payants doivent être ajoutés en tant qu’options',
  'screens.edit_listing.about.event_faq.av.available.microphones': 'Micros',
  'screens.edit_listing.about.event_faq.av.available.other': 'Autre matériel audiovisuel',
  'screens.edit_listing.about.event_faq.av.available.other.placeholder':
    'Veuillez décrire le reste du matériel audiovisuel...',
  'screens.edit_listing.about.event_faq.av.available.projector': 'Projecteur',
  'screens.edit_listing.about.event_faq.av.available.speakers': 'Enceintes',
  'screens.edit_listing.about.event_faq.av.available.television': 'Télévision',
  'screens.edit_listing.about.event_faq.av.available.title': 'Matériel audiovisuel disponible',
  'screens.edit_listing.about.event_faq.av.rules.amplified_music':
    'La musique amplifiée est autorisée',
  'screens.edit_listing.about.event_faq.av.rules.connected_music':
    'Les clients peuvent amplifier la musique en connectant un appareil personnel aux enceintes du lieu',
  'screens.edit_listing.about.event_faq.av.rules.dj': 'Les DJ sont autorisés',
  'screens.edit_listing.about.event_faq.av.rules.live_music': 'La musique live est autorisée',
  'screens.edit_listing.about.event_faq.av.rules.title': 'Règles sur l’audiovisuel et la musique',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.allowed':
    'La cuisine et la préparation des repas sont autorisées sur place',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.none':
    'Il est interdit de cuisiner sur place',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.onsite_only':
    'Seule la préparation des repas est autorisée sur place',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.placeholder':
    'Veuillez décrire vos règles sur la cuisine et la préparation des repas...',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.title':
    'Règles sur la cuisine et la préparation des repas',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.licensed':
    'La nourriture et les boissons sans alcool doivent être fournies par un professionnel agréé',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.onsite_only':
    'La nourriture et les boissons sans alcool s’achètent uniquement sur place',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.outside_allowed':
    'Nourriture et boissons sans alcool extérieures autorisées',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.placeholder':
    'Veuillez décrire vos règles sur la nourriture et les boissons sans alcool...',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.specialty':
    'Pas de nourriture extérieure, sauf pour les spécialités (gâteaux, desserts, etc.)',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.title':
    'Règles sur la nourriture et les boissons sans alcool',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.cups_glasses':
    'Verres et tasses',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.cups_glasses.tooltip':
    'Nombre de verres et de tasses à la disposition des clients pendant leur réservation.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings': 'Couverts',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings.subtitle':
    'Assiettes, couverts, etc.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings.tooltip':
    'Nombre maximum de personnes pour lesquelles il y a des couverts.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.title':
    'Équipements de cuisine',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.utensils':
    'Ustensiles de service',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.utensils.subtitle':
    'Cuillères de service, pinces, etc.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.wine_glasses':
    'Verres à vin',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.wine_glasses.tooltip':
    'Nombre de verres à vin à la disposition des clients pendant leur réservation.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.catering':
    'Espace de préparation des repas',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.commercial':
    'Cuisine professionnelle',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.full': 'Cuisine complète',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.kitchenette': 'Kitchenette',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.title': 'Cuisines disponibles',
  'screens.edit_listing.about.event_faq.furniture.chairs.label':
    'Chaises de table, tabourets, etc.',
  'screens.edit_listing.about.event_faq.furniture.chairs.title': 'Chaises',
  'screens.edit_listing.about.event_faq.furniture.chairs.tooltip':
    'Nombre total de chaises. Décrivez les styles de chaises dans la description ci-dessous.',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.label': 'Canapés, fauteuils, etc.',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.title': 'Assises confortables',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.tooltip':
    'Nombre maximum de places sur vos assises confortables (par exemple, un canapé de 3 places et 2 fauteuils font 5 places). ',
  'screens.edit_listing.about.event_faq.furniture.tables.label':
    'Tables à manger, mange-debout, etc.',
  'screens.edit_listing.about.event_faq.furniture.tables.title': 'Tables',
  'screens.edit_listing.about.event_faq.furniture.tables.tooltip':
    'Nombre total de tables. Décrivez les types de tables et le nombre de places dans la description ci-dessous.',
  'screens.edit_listing.about.event_faq.quantity': 'Quantité',
  'screens.edit_listing.about.event_faq.restrooms.ada.label': 'Toilettes accessibles PMR',
  'screens.edit_listing.about.event_faq.restrooms.amount.tooltip':
    'Nombre de toilettes (cabines comprises) à la disposition des clients pendant leur réservation.',
  'screens.edit_listing.about.event_faq.restrooms.facilities.title': 'Toilettes et installations',
  'screens.edit_listing.about.event_faq.restrooms.nursing.label':
    'Salle d’allaitement ou parentale',
  'screens.edit_listing.about.event_faq.restrooms.on_site.label': 'Toilettes sur place',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.hours_adusted':
    'Oui, les horaires peuvent être adaptés sur demande',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.not_flexible':
    'Non, les horaires ne sont pas flexibles',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.title':
    'Les horaires de réservation sont-ils flexibles ?',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.loud_music_ends_by':
    'Toute musique forte ou tout bruit doit cesser avant',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.no_restrictions':
    'Aucune restriction de bruit pendant les horaires d’ouverture du lieu',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.residential_note_body':
    'Tous les événements festifs dans les {0} doivent commencer avant 21 h 00 et se terminer au plus tard à minuit (heure locale), installation et rangement compris.',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.title':
    'Le lieu a-t-il des horaires de silence ?',
  'screens.edit_listing.about.event_faq.rules.related.flames': 'Les flammes nues sont autorisées',
  'screens.edit_listing.about.event_faq.rules.related.glitter':
    'Les confettis et les paillettes sont autorisés',
  'screens.edit_listing.about.event_faq.rules.related.hired_security':
    'Les grands événements exigent un service de sécurité',
  'screens.edit_listing.about.event_faq.rules.related.note':
    'Les {0} ne peuvent pas accueillir d’événements avec billetterie.',
  'screens.edit_listing.about.event_faq.rules.related.other': 'Autres règles pour les événements',
  'screens.edit_listing.about.event_faq.rules.related.other.placeholder':
    'Veuillez décrire les autres règles concernant les réservations d’événements...',
  'screens.edit_listing.about.event_faq.rules.related.pets': 'Les animaux sont autorisés',
  'screens.edit_listing.about.event_faq.rules.related.smoking': 'Il est permis de fumer',
  'screens.edit_listing.about.event_faq.rules.related.ticketed_events':
    'Les événements avec billetterie sont autorisés',
  'screens.edit_listing.about.event_faq.rules.related.title':
    'Règles et restrictions pour les événements',
  'screens.edit_listing.about.event_faq.rules.residential_spaces': 'lieux résidentiels',
  'screens.edit_listing.about.event_faq.rules.social_event_policy':
    'Règlement des événements Corvantia',
  'screens.edit_listing.about.event_faq.rules.social_event_policy_body':
    'Tous les événements sont soumis au {0}. Les règles pour les événements font partie de vos règles de l’hôte, que les clients doivent accepter.',
  'screens.edit_listing.about.event_faq.short_description': 'Ajoutez une courte description...',
  'screens.edit_listing.about.instant_book.description':
    'Obtenez plus de réservations en permettant aux clients de réserver instantanément votre lieu. ',
  'screens.edit_listing.about.instant_book.radio_buttons.off.hint':
    'Tous les clients doivent envoyer une demande de réservation.',
  'screens.edit_listing.about.instant_book.radio_buttons.off.title':
    'Réservation instantanée désactivée',
  'screens.edit_listing.about.instant_book.radio_buttons.on.hint':
    'Les clients qui lisent et acceptent vos règles peuvent réserver instantanément.',
  'screens.edit_listing.about.instant_book.radio_buttons.on.title':
    'Réservation instantanée activée',
  'screens.edit_listing.about.instant_book.title': 'Réservation instantanée',
  'screens.edit_listing.about.production_faq.electrical.description':
    'Les tournages utilisent souvent du matériel gourmand en énergie et nécessitent un accès facile aux prises électriques.',
  'screens.edit_listing.about.production_faq.electrical.electrical_system_error_message':
    'La description de l’installation électrique doit contenir au moins 15 caractères',
  'screens.edit_listing.about.production_faq.electrical.input_placeholder':
    'L’installation électrique est...',
  'screens.edit_listing.about.production_faq.electrical.section_subTitle':
    'Par exemple, la puissance disponible, le nombre de prises, l’emplacement des disjoncteurs, etc.',
  'screens.edit_listing.about.production_faq.electrical.section_title':
    'Décrivez l’installation électrique de votre lieu',
  'screens.edit_listing.about.production_faq.electrical.switcher.circuit_breaker.title':
    'Les clients ont-ils accès au disjoncteur ?',
  'screens.edit_listing.about.production_faq.electrical.title': 'Électricité',
  'screens.edit_listing.about.production_faq.lighting.description':
    'L’éclairage est l’un des éléments les plus importants pour les tournages et les séances photo. Dites aux clients à quoi s’attendre.',
  'screens.edit_listing.about.production_faq.lighting.error_message':
    'La description de l’éclairage doit contenir au moins 35 caractères',
  'screens.edit_listing.about.production_faq.lighting.input_placeholder': 'L’éclairage est...',
  'screens.edit_listing.about.production_faq.lighting.section_subTitle':
    'Par exemple, les stores et rideaux, la possibilité de contrôler la lumière naturelle, le moment le plus lumineux de la journée, etc.',
  'screens.edit_listing.about.production_faq.lighting.section_title':
    'Décrivez l’éclairage de votre lieu',
  'screens.edit_listing.about.production_faq.lighting.switcher.blocked_out.hintText':
    'Par exemple, avec des stores ou des rideaux.',
  'screens.edit_listing.about.production_faq.lighting.switcher.blocked_out.title':
    'Peut-elle être occultée ?',
  'screens.edit_listing.about.production_faq.lighting.switcher.natural_light.title':
    'Y a-t-il de la lumière naturelle ?',
  'screens.edit_listing.about.production_faq.lighting.title': 'Éclairage',
  'screens.edit_listing.about.production_faq.production_rules.description':
    'Indiquez aux équipes photo et vidéo ce qui est permis ou non dans votre lieu.',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.input_placeholder':
    'Les meubles peuvent...',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.subTitle':
    'Par exemple, la décoration murale peut être retirée, ou les meubles ne peuvent pas sortir du bâtiment, etc.',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.title':
    'Décrivez vos règles sur le déplacement des meubles ou de la décoration.',
  'screens.edit_listing.about.production_faq.production_rules.switcher.allow_nudity.title':
    'Autorisez-vous la nudité ?',
  'screens.edit_listing.about.production_faq.production_rules.switcher.furniture_decorations.title':
    'Peut-on déplacer les meubles ou la décoration ?',
  'screens.edit_listing.about.production_faq.production_rules.switcher.smoke_machines.title':
    'Peut-on utiliser des machines à fumée ?',
  'screens.edit_listing.about.production_faq.production_rules.title': 'Règles de production',
  'screens.edit_listing.about.production_faq.rules.decoration_error_message':
    'Les règles sur le déplacement de la décoration doivent contenir au moins 3 caractères',
  'screens.edit_listing.about.production_faq.rules.insurance_error_message':
    'La description de l’assurance requise doit contenir au moins 3 caractères',
  'screens.edit_listing.about.production_faq.sound.description':
    'De nombreux tournages enregistrent du son dans votre lieu. Donnez une idée du niveau sonore.',
  'screens.edit_listing.about.production_faq.sound.error_message':
    'La description du son doit contenir au moins 15 caractères',
  'screens.edit_listing.about.production_faq.sound.input_placeholder': 'Le son est...',
  'screens.edit_listing.about.production_faq.sound.section_subTitle':
    'Par exemple, le bruit des voisins, des rues animées, le ronronnement d’appareils, etc.',
  'screens.edit_listing.about.production_faq.sound.section_title':
    'Décrivez le bruit ambiant de votre lieu',
  'screens.edit_listing.about.production_faq.sound.switcher.soundproofed.title':
    'Votre lieu est-il insonorisé ?',
  'screens.edit_listing.about.production_faq.sound.title': 'Son',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.elevator.title':
    'Ascenseur',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.freight_elevator.title':
    'Monte-charge',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.ground_floor.title':
    'Rez-de-chaussée',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.stairs.title':
    'Escaliers',
  'screens.edit_listing.about.production_faq.space_access.checkbox_list.space_accessed.subtitle':
    'Cochez tout ce qui convient',
  'screens.edit_listing.about.production_faq.space_access.checkbox_list.space_accessed.title':
    'Comment accède-t-on à votre lieu ?',
  'screens.edit_listing.about.production_faq.space_access.crew_talent_error_message':
    'La description de l’espace pour l’équipe et les artistes doit contenir au moins 3 caractères',
  'screens.edit_listing.about.production_faq.space_access.description':
    'Pour les tournages et les séances photo, il faut souvent décharger du matériel lourd et connaître la disposition de votre lieu.',
  'screens.edit_listing.about.production_faq.space_access.equipment_error_message':
    'La description du matériel doit contenir au moins 15 caractères',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.input_placeholder':
    'Il y a de la place pour l’équipe...',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.subtitle':
    'Les tournages nécessitent souvent un espace pour le maquillage, les costumes, etc.',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.title':
    'Espace pour l’équipe et les artistes',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.input_placeholder':
    'La zone de chargement est...',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.subtitle':
    'Décrivez comment le matériel peut être chargé dans le lieu.',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.title':
    'Chargement et déchargement du matériel',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.input_placeholder':
    'Les espaces suivants sont...',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.subtitle':
    'Décrivez les zones ou les pièces que les clients ne peuvent pas utiliser pendant leur réservation.',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.title':
    'Zones interdites',
  'screens.edit_listing.about.production_faq.space_access.off_limit_error_message':
    'La description des zones interdites doit contenir au moins 3 caractères',
  'screens.edit_listing.about.production_faq.space_access.switcher.exterior_usage.hintText':
    'Peut-on filmer ou photographier l’extérieur du bâtiment ?',
  'screens.edit_listing.about.production_faq.space_access.switcher.exterior_usage.title':
    'Utilisation de l’extérieur du bâtiment',
  'screens.edit_listing.about.production_faq.space_access.title': 'Accès au lieu',
  'screens.edit_listing.about.production_faq.title': 'FAQ production',
  'screens.edit_listing.about.security_devices.description':
    'Décrivez tout appareil qui enregistre de la vidéo, du son ou des images fixes.',
  'screens.edit_listing.about.security_devices.input_error':
    'Décrivez les dispositifs de sécurité.',
  'screens.edit_listing.about.security_devices.input_placeholder': 'Ajoutez des appareils...',
  'screens.edit_listing.about.security_devices.section_subTitle':
    'Par exemple, les appareils présents dans le lieu, leur emplacement, s’ils seront allumés ou éteints, etc. ',
  'screens.edit_listing.about.security_devices.section_themed_message':
    'Les appareils d’enregistrement dans les toilettes ou les loges sont interdits par le ',
  'screens.edit_listing.about.security_devices.section_title': 'Décrivez vos appareils',
  'screens.edit_listing.about.security_devices.switcher_label':
    'Caméras et appareils d’enregistrement',
  'screens.edit_listing.about.security_devices.title': 'Dispositifs de sécurité',
  'screens.edit_listing.about.size.description':
    'Indiquez la surface que les clients peuvent utiliser pendant leur réservation. ',
  'screens.edit_listing.about.size.input_description': 'N’indiquez que la surface utilisable.',
  'screens.edit_listing.about.size.input_error': 'La surface utilisable est requise.',
  'screens.edit_listing.about.size.input_title.sqft': 'Pieds carrés',
  'screens.edit_listing.about.size.input_title.sqm': 'Mètres carrés',
  'screens.edit_listing.about.size.title': 'Surface',
  'screens.edit_listing.about.title.description':
    'Créez un titre qui attire l’attention des clients et décrit votre lieu. ',
  'screens.edit_listing.about.title.input_error':
    'Le titre de votre annonce doit contenir au moins 1 caractère.',
  'screens.edit_listing.about.title.title': 'Titre',
  'screens.edit_listing.buttons.help': 'Aide',
  'screens.edit_listing.buttons.learn_more': 'En savoir plus',
  'screens.edit_listing.error_alert.title': 'Erreur d’enregistrement',
  'screens.edit_listing.help.about.description.label.do_not_include': 'À ne pas indiquer :',
  'screens.edit_listing.help.about.description.label.questions': 'Répondez à des questions comme :',
  'screens.edit_listing.help.about.description.link.example_description': 'Exemple de description',
  'screens.edit_listing.help.about.description.text.contact_information': 'Coordonnées',
  'screens.edit_listing.help.about.description.text.do_not_include':
    'N’indiquez pas votre numéro de téléphone, le nom du lieu, l’adresse, l’e-\u2060mail ni de liens vers votre site web.',
  'screens.edit_listing.help.about.description.text.what_activities':
    'Quelles activités conviennent à votre lieu ?',
  'screens.edit_listing.help.about.description.text.what_layout_of_space':
    'Comment le lieu est-il agencé et comment peut-on utiliser les différents espaces ?',
  'screens.edit_listing.help.about.description.text.what_unique_features':
    'Quels éléments ou équipements uniques votre lieu possède-t-il ?',
  'screens.edit_listing.help.about.description.title': 'Description',
  'screens.edit_listing.help.about.size.description.sqft':
    'Si votre lieu fait 2 000 pi², mais que les clients réservent une salle de conférence de 500 pi², indiquez « 500 ».',
  'screens.edit_listing.help.about.size.description.sqm':
    'Si votre lieu fait 2 000 m², mais que les clients réservent une salle de conférence de 500 m², indiquez « 500 ».',
  'screens.edit_listing.help.about.size.label': 'Exemple de surface utilisable',
  'screens.edit_listing.help.about.size.title': 'Surface',
  'screens.edit_listing.help.about.title.label': 'Essayez d’indiquer les éléments suivants :',
  'screens.edit_listing.help.about.title.text.downtown':
    'Loft au centre-ville avec vue panoramique',
  'screens.edit_listing.help.about.title.text.example': 'Exemple :',
  'screens.edit_listing.help.about.title.text.industrial': '« industriel, rustique, spacieux »',
  'screens.edit_listing.help.about.title.text.location_of_space': 'L’emplacement de votre lieu',
  'screens.edit_listing.help.about.title.text.loft': '« loft, studio, salle de danse, penthouse »',
  'screens.edit_listing.help.about.title.text.type_of_space': 'Le type de lieu',
  'screens.edit_listing.help.about.title.text.unique_adjectives': 'Des adjectifs originaux',
  'screens.edit_listing.help.about.title.text.urban': '« urbain, centre-ville, port de plaisance »',
  'screens.edit_listing.help.about.title.title': 'Titre',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.building':
    'Les informations d’accès au bâtiment (interphone, codes, numéro de bureau ou d’appartement)',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.description.example':
    'Nous sommes à l’angle de la rue des Pins et de la 4e avenue, en face de la poste. Appuyez sur l’interphone 12 et demandez Sam. Prenez l’ascenseur jusqu’au 3e étage, appartement 302.',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.directions':
    'L’itinéraire jusqu’à votre lieu',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.label.example': 'Exemple :',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.label.try_to_include':
    'Essayez d’indiquer :',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.stair':
    'L’accès par escalier ou ascenseur',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.title': 'Instructions d’arrivée',
  'screens.edit_listing.help.pricing.discounts.description':
    'Si votre prix horaire est de 100 $US et que votre remise est fixée à 20 %.',
  'screens.edit_listing.help.pricing.discounts.discount': 'de remise',
  'screens.edit_listing.help.pricing.discounts.hrs': ' h',
  'screens.edit_listing.help.pricing.discounts.label': 'Exemple',
  'screens.edit_listing.help.pricing.discounts.title':
    'Comment la remise « 8 heures et plus » est-elle calculée ?',
  'screens.edit_listing.help.pricing.discounts.total': 'Total',
  'screens.edit_listing.help.rules.cancellation_policy.description':
    'Toutes les réservations sont soumises au délai de grâce de Corvantia, qui prévoit un remboursement intégral des réservations annulées dans les 24 heures suivant la réception de la confirmation, mais au plus tard 48 heures avant le début de l’événement.',
  'screens.edit_listing.help.rules.cancellation_policy.title': 'Délai de grâce',
  'screens.edit_listing.help.rules.house_rules.do_not_include.cleaning.description.basic_cleaning':
    'Le ménage de base est à la charge de l’hôte.',
  'screens.edit_listing.help.rules.house_rules.do_not_include.cleaning.title': 'Frais de ménage ',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.corvantia_bookings':
    'Les réservations Corvantia sont couvertes par notre',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.do_not_paste':
    'Ne collez pas votre contrat, vos conditions d’annulation ni vos clauses de responsabilité.',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.service_agreement':
    'Contrat de service',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.title': 'Contrats ',
  'screens.edit_listing.help.rules.house_rules.example_rules.catering':
    'Les traiteurs extérieurs sont autorisés',
  'screens.edit_listing.help.rules.house_rules.example_rules.no_alcohol': 'Pas d’alcool après 20 h',
  'screens.edit_listing.help.rules.house_rules.example_rules.no_smoking':
    'Il est interdit de fumer dans le bâtiment',
  'screens.edit_listing.help.rules.house_rules.label.do_not_include': 'À ne pas indiquer :',
  'screens.edit_listing.help.rules.house_rules.label.example_rules': 'Exemples de règles :',
  'screens.edit_listing.help.rules.house_rules.title': 'Règles du lieu',
  'screens.edit_listing.hints.hidden_until_booked': 'Masqué jusqu’à la réservation',
  'screens.edit_listing.info_for_guests.arrival_instructions.description':
    'Aidez vos clients et leurs participants à trouver votre lieu et à y entrer. ',
  'screens.edit_listing.info_for_guests.arrival_instructions.input_placeholder':
    'À votre arrivée...',
  'screens.edit_listing.info_for_guests.arrival_instructions.title': 'Instructions d’arrivée',
  'screens.edit_listing.info_for_guests.parking.checkbox_title': 'Cochez tout ce qui convient',
  'screens.edit_listing.info_for_guests.parking.description':
    'Aidez vos clients et leurs participants à se garer facilement près de votre lieu.',
  'screens.edit_listing.info_for_guests.parking.description_error_message':
    'La description du stationnement doit contenir au moins 35 caractères',
  'screens.edit_listing.info_for_guests.parking.free_onsite': 'Stationnement gratuit sur place',
  'screens.edit_listing.info_for_guests.parking.free_street': 'Stationnement gratuit dans la rue',
  'screens.edit_listing.info_for_guests.parking.input_placeholder': 'Ajoutez des détails...',
  'screens.edit_listing.info_for_guests.parking.metered_street': 'Stationnement payant dans la rue',
  'screens.edit_listing.info_for_guests.parking.nearby_lot': 'Parking à proximité',
  'screens.edit_listing.info_for_guests.parking.paid_onsite': 'Stationnement payant sur place',
  'screens.edit_listing.info_for_guests.parking.section_sub_title':
    'Par exemple, le stationnement sur place, les parkings à proximité, la difficulté à se garer dans la rue, etc.',
  'screens.edit_listing.info_for_guests.parking.section_themed_message':
    'Ce texte est public, n’y indiquez aucune information privée.',
  'screens.edit_listing.info_for_guests.parking.section_title':
    'Décrivez les options de stationnement',
  'screens.edit_listing.info_for_guests.parking.switcher_label':
    'Options de stationnement dans votre lieu ou à proximité',
  'screens.edit_listing.info_for_guests.parking.title': 'Stationnement',
  'screens.edit_listing.info_for_guests.parking.valet': 'Voiturier',
  'screens.edit_listing.info_for_guests.wifi.description':
    'Permettez à vos clients de se connecter facilement en indiquant les informations de votre Wi-Fi.',
  'screens.edit_listing.info_for_guests.wifi.title': 'Wi-Fi',
  'screens.edit_listing.pricing.attendee_pricing.attendees': 'Participants',
  'screens.edit_listing.pricing.attendee_pricing.button.add_tier': 'Ajouter un palier de prix',
  'screens.edit_listing.pricing.attendee_pricing.button.edit': 'Modifier',
  'screens.edit_listing.pricing.attendee_pricing.description':
    'Ajoutez un supplément selon le nombre de participants. ',
  'screens.edit_listing.pricing.attendee_pricing.error_message.invalid_tier':
    'Veuillez vérifier vos paliers de prix. Chacun doit commencer là où le précédent se termine.',
  'screens.edit_listing.pricing.attendee_pricing.extra_charge': 'Supplément',
  'screens.edit_listing.pricing.attendee_pricing.hr': 'h',
  'screens.edit_listing.pricing.attendee_pricing.max_guests': 'Max. : {0} personnes',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.description':
    'Fixez le nombre maximum de participants qu’un client peut demander pour sa réservation.',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.input_error':
    'Le nombre maximum doit être d’au moins 2.',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.title': 'Participants maximum',
  'screens.edit_listing.pricing.attendee_pricing.no_extra_charge': 'Aucun',
  'screens.edit_listing.pricing.attendee_pricing.title': 'Prix selon le nombre de participants',
  'screens.edit_listing.pricing.calendar_pricing.add_new_rate.title': 'Ajouter un tarif',
  'screens.edit_listing.pricing.calendar_pricing.alert.delete_rate.message':
    'Supprimer le tarif calendaire ?',
  'screens.edit_listing.pricing.calendar_pricing.alert.delete_rate.title': 'Tarif calendaire',
  'screens.edit_listing.pricing.calendar_pricing.buttons.add_calendar_rate':
    'Ajouter un tarif calendaire',
  'screens.edit_listing.pricing.calendar_pricing.description':
    'Ajoutez des tarifs pour des jours et des heures précis (comme un tarif de week-end ou de soirée en semaine).',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.delete': 'Supprimer',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.label.apply_to_days':
    'Appliquer aux jours',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.label.apply_to_times':
    'Appliquer aux heures',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.title': 'Modifier le tarif',
  'screens.edit_listing.pricing.calendar_pricing.label.all_day': 'Toute la journée',
  'screens.edit_listing.pricing.calendar_pricing.label.everyday': 'Tous les jours',
  'screens.edit_listing.pricing.calendar_pricing.label.friday': 'Ven.',
  'screens.edit_listing.pricing.calendar_pricing.label.monday': 'Lun.',
  'screens.edit_listing.pricing.calendar_pricing.label.saturday': 'Sam.',
  'screens.edit_listing.pricing.calendar_pricing.label.sunday': 'Dim.',
  'screens.edit_listing.pricing.calendar_pricing.label.thursday': 'Jeu.',
  'screens.edit_listing.pricing.calendar_pricing.label.tuesday': 'Mar.',
  'screens.edit_listing.pricing.calendar_pricing.label.wednesday': 'Mer.',
  'screens.edit_listing.pricing.calendar_pricing.label.weekdays': 'En semaine',
  'screens.edit_listing.pricing.calendar_pricing.label.weekends': 'Week-ends',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.end_after_start':
    'L’heure de fin doit être postérieure à l’heure de début',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.gone':
    'Ce tarif n’existe plus.',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.rates_conflicts':
    'Ce tarif chevauche actuellement les tarifs des jours suivants : ',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.select_day':
    'Sélectionnez au moins un jour',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_description.hourly_rate':
    'Le tarif horaire de base sur Corvantia est le montant minimum pour réserver un lieu pendant une heure. Votre versement comprendra ce tarif de base, moins nos frais de service standard.',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_error.hourly_rate':
    'Saisissez un tarif horaire',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_error.title': 'Saisissez un titre',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_placeholder.hourly_rate': '0,00',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_placeholder.title':
    'Ex. : Tarif week-end, tarif soirée',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_title.hourly_rate':
    'Tarif horaire de base',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_title.title': 'Titre',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_error.invalid_time':
    'Les heures de début et de fin ne sont pas valides. Veuillez les vérifier',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_label.ends': 'Fin',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_label.starts': 'Début',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.after': 'Après',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.all_day': 'Toute la journée',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.custom_time':
    'Horaires personnalisés',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.friday': 'V',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.monday': 'L',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.saturday': 'S',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.sunday': 'D',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.thursday': 'J',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.tuesday': 'M',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.wednesday': 'M',
  'screens.edit_listing.pricing.calendar_pricing.title': 'Tarifs calendaires',
  'screens.edit_listing.pricing.cleaning_fee.additional.input_error':
    'Veuillez saisir un prix valide.',
  'screens.edit_listing.pricing.cleaning_fee.additional.input_placeholder': '0,00',
  'screens.edit_listing.pricing.cleaning_fee.description':
    'Vous êtes responsable du ménage après chaque réservation. Vous pouvez facturer des frais pour couvrir les coûts. ',
  'screens.edit_listing.pricing.cleaning_fee.radio_buttons.additional': 'Frais supplémentaires',
  'screens.edit_listing.pricing.cleaning_fee.radio_buttons.included':
    'Inclus dans le tarif horaire',
  'screens.edit_listing.pricing.cleaning_fee.title': 'Frais de ménage',
  'screens.edit_listing.pricing.discounts.description':
    'Encouragez vos clients à réserver plus longtemps en proposant une remise sur les longues réservations.',
  'screens.edit_listing.pricing.discounts.info': 'Comment est-ce calculé ?',
  'screens.edit_listing.pricing.discounts.input_error': 'Doit être compris entre 0 et 100 %.',
  'screens.edit_listing.pricing.discounts.input_placeholder': '15',
  'screens.edit_listing.pricing.discounts.title': 'Remise 8 heures et plus',
  'screens.edit_listing.pricing.hourly_rate.description':
    'Le tarif horaire de base sur Corvantia est le montant minimum pour réserver un lieu pendant une heure. Votre versement comprendra ce tarif de base, moins nos frais de service standard.',
  'screens.edit_listing.pricing.hourly_rate.input_error': 'Veuillez saisir un prix valide.',
  'screens.edit_listing.pricing.hourly_rate.input_placeholder': '0,00',
  'screens.edit_listing.pricing.hourly_rate.title': 'Tarif horaire de base',
  'screens.edit_listing.rules.age_requirements.description':
    'Fixez un âge minimum. En général, seuls les lieux qui servent de l’alcool ont une limite d’âge.',
  'screens.edit_listing.rules.age_requirements.radio_buttons.ages': '{0} ans et plus',
  'screens.edit_listing.rules.age_requirements.radio_buttons.all_ages': 'Aucun âge requis',
  'screens.edit_listing.rules.age_requirements.title': 'Âge requis',
  'screens.edit_listing.rules.cancellation_policy.description':
    'Toutes les conditions sont soumises au délai de grâce de Corvantia. ',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.hint':
    'Remboursement intégral du prix de la réservation (frais compris) jusqu’à 7 jours avant le début de l’événement.\nEnsuite, remboursement de 50 % (hors frais) jusqu’à 24 heures avant le début de l’événement.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.message':
    'Des conditions flexibles attirent plus de réservations',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.title': 'Flexible',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_30_day.hint':
    'Remboursement intégral du prix de la réservation (frais compris) jusqu’à 30 jours avant le début de l’événement.\nEnsuite, remboursement de 50 % (hors frais) jusqu’à 7 jours avant le début de l’événement.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_30_day.title':
    'Standard 30 jours',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_90_day.hint':
    'Remboursement intégral du prix de la réservation (frais compris) jusqu’à 90 jours avant le début de l’événement.\nEnsuite, remboursement de 50 % (hors frais) jusqu’à 14 jours avant le début de l’événement.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_90_day.title':
    'Standard 90 jours',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.hint':
    'Remboursement intégral du prix de la réservation (frais compris) jusqu’à 24 heures avant le début de l’événement.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.message':
    'Des conditions flexibles attirent plus de réservations',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.title':
    'Très flexible',
  'screens.edit_listing.rules.cancellation_policy.title': 'Conditions d’annulation',
  'screens.edit_listing.rules.host_rules.description':
    'Indiquez ce que votre client peut faire ou non dans votre lieu. ',
  'screens.edit_listing.rules.host_rules.input_placeholder': 'Ajoutez des règles...',
  'screens.edit_listing.rules.host_rules.title': 'Règles du lieu',
  'screens.edit_listing.rules.maximum_guests.description':
    'Fixez le nombre maximum de participants qu’un client peut demander pour sa réservation. ',
  'screens.edit_listing.rules.maximum_guests.input_error': 'Un nombre maximum est requis.',
  'screens.edit_listing.rules.maximum_guests.input_placeholder': '20',
  'screens.edit_listing.rules.maximum_guests.title': 'Participants maximum',
  'screens.edit_listing.rules.minimum_hours.description':
    'Suggérez un nombre minimum d’heures, visible par les clients sur votre annonce. ',
  'screens.edit_listing.rules.minimum_hours.input_error': 'Doit être compris entre 1 et 12 heures.',
  'screens.edit_listing.rules.minimum_hours.input_placeholder': '3',
  'screens.edit_listing.rules.minimum_hours.title': 'Durée minimum',
  'screens.edit_listing.subtitle.listing_type.events': 'Événements',
  'screens.edit_listing.subtitle.listing_type.meeting': 'Réunion',
  'screens.edit_listing.subtitle.listing_type.meetings': 'Réunions',
  'screens.edit_listing.subtitle.listing_type.production': 'Production',
  'screens.edit_listing.subtitle.listing_type.productions': 'Productions',
}
