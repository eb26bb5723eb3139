/**
 * Holds the en-US text of the listing editor: space details, guest information, pricing, rules and
 * help. Some keys, such as av.available.other, have a value and are also the prefix of a
 * placeholder key, so nesting the map by dots would make them collide. Limits in error messages
 * (35 characters for lighting, 15 for sound) are plain text and enforce nothing, so they must
 * change together with the matching checks. The {0} slots need filling, some with a phrase that
 * reads on in the sentence. One-letter weekdays repeat S and T, so a label can't identify a day.
 */
export const screensEditListing = {
  'screens.edit_listing.about.amenities.add_amenity.title': 'Add custom amenity',
  'screens.edit_listing.about.amenities.add_custom_amenity': 'Add custom amenity',
  'screens.edit_listing.about.amenities.add_edit_amenity.description':
    'This will be included in your hourly rate.',
  'screens.edit_listing.about.amenities.add_edit_amenity.input_error': 'Amenity name is required.',
  'screens.edit_listing.about.amenities.add_edit_amenity.input_title': 'Amenity name',
  'screens.edit_listing.about.amenities.all_amenities': 'All amenities',
  'screens.edit_listing.about.amenities.custom_amenities': 'Custom amenities',
  'screens.edit_listing.about.amenities.delete': 'Delete',
  'screens.edit_listing.about.amenities.description':
    'Amenities help your guests find you. They are included in your hourly rate.',
  'screens.edit_listing.about.amenities.edit': 'Edit',
  'screens.edit_listing.about.amenities.edit_amenity.title': 'Edit custom amenity',
  'screens.edit_listing.about.amenities.required_for': 'Required for',
  'screens.edit_listing.about.amenities.title': 'Amenities',
  'screens.edit_listing.about.brand.description':
    'If your space has a publicly displayed venue or business name you can now add it to your listing to increase your visibility.',
  'screens.edit_listing.about.brand.emoji_error': 'Brand name cannot include an emoji.',
  'screens.edit_listing.about.brand.length_error': 'Brand name must be between 2-80 characters.',
  'screens.edit_listing.about.brand.placeholder': 'Optional',
  'screens.edit_listing.about.brand.title': 'Brand name',
  'screens.edit_listing.about.description.description':
    'Include details about your space so that guests will know everything it offers. ',
  'screens.edit_listing.about.description.input_placeholder': 'This space...',
  'screens.edit_listing.about.description.title': 'Description',
  'screens.edit_listing.about.event_faq.activities.available.arcade_games': 'Arcade games',
  'screens.edit_listing.about.event_faq.activities.available.darts': 'Darts',
  'screens.edit_listing.about.event_faq.activities.available.karaoke': 'Karaoke',
  'screens.edit_listing.about.event_faq.activities.available.misc_activities': 'Other activities',
  'screens.edit_listing.about.event_faq.activities.available.misc_activities.placeholder':
    'Please describe any other activities...',
  'screens.edit_listing.about.event_faq.activities.available.ping_pong_table': 'Ping pong table',
  'screens.edit_listing.about.event_faq.activities.available.pool_table': 'Pool table',
  'screens.edit_listing.about.event_faq.activities.available.shuffleboard': 'Shuffleboard',
  'screens.edit_listing.about.event_faq.activities.available.title':
    'Activities available during booking',
  'screens.edit_listing.about.event_faq.activities.prohibited.after_party': 'After party',
  'screens.edit_listing.about.event_faq.activities.prohibited.album_release': 'Album release party',
  'screens.edit_listing.about.event_faq.activities.prohibited.bachelor_party':
    'Bachelorette and bachelor parties',
  'screens.edit_listing.about.event_faq.activities.prohibited.concert':
    'Concert and live performances',
  'screens.edit_listing.about.event_faq.activities.prohibited.holiday_party':
    'Festival or holiday party (Halloween, Mardi Gras, New Years Eve)',
  'screens.edit_listing.about.event_faq.activities.prohibited.influencer': 'Influencer event',
  'screens.edit_listing.about.event_faq.activities.prohibited.kids_party': 'Kids birthday party',
  'screens.edit_listing.about.event_faq.activities.prohibited.listing_note':
    'Hosts may not accept your booking if you choose to book for these activities.',
  'screens.edit_listing.about.event_faq.activities.prohibited.listing_title':
    'Events this space does not wish to host',
  'screens.edit_listing.about.event_faq.activities.prohibited.other': 'Other activities',
  'screens.edit_listing.about.event_faq.activities.prohibited.other_placeholder':
    'Please describe any other activities you prefer not to host...',
  'screens.edit_listing.about.event_faq.activities.prohibited.sports_party':
    'Sporting event viewing party',
  'screens.edit_listing.about.event_faq.activities.prohibited.subtitle':
    'Your space will appear less prominent in search results for selected activities, and your listing page will indicate these are activities you prefer not to host.',
  'screens.edit_listing.about.event_faq.activities.prohibited.title':
    'Limit visibility for certain activities you prefer not to host',
  'screens.edit_listing.about.event_faq.activities.prohibited.twenty_first_bday':
    '21st birthday party',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.full_service':
    'Alcohol is available for purchase at our full service bar on-site',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.licensed':
    'All alcohol must be served by a licensed vendor',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.other':
    'Other rules',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.other_placeholder':
    'Please describe your rules regarding alcohol consumption...',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.purchase_available':
    'Beer and wine is available for purchase at our bar on-site',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.title':
    'Available options for alcohol consumption',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.allowed':
    'Guests can bring their own alcohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.consumption_na':
    'Alcohol consumption is not allowed in the space',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.not_allowed':
    'Guests are not allowed to bring their own alcohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.title':
    'Rules for guests and alcohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.any':
    'Any type of alcohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.no_liquor':
    'Beer, wine, and seltzers only. Liquor is not allowed.',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.served_liquor':
    'Beer, wine, and seltzers only. Liquor must be served by a licensed vendor.',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.title':
    'Alcohol that guests are allowed to bring',
  'screens.edit_listing.about.event_faq.av.amenities_for_a_fee':
    'Amenities available for a fee must be added as an add-on item',
  'screens.edit_listing.about.event_faq.av.available.microphones': 'Microphones',
  'screens.edit_listing.about.event_faq.av.available.other': 'Other AV equipment',
  'screens.edit_listing.about.event_faq.av.available.other.placeholder':
    'Please describe any other AV equipment...',
  'screens.edit_listing.about.event_faq.av.available.projector': 'Projector',
  'screens.edit_listing.about.event_faq.av.available.speakers': 'Speakers',
  'screens.edit_listing.about.event_faq.av.available.television': 'Television',
  'screens.edit_listing.about.event_faq.av.available.title': 'Available AV equipment',
  'screens.edit_listing.about.event_faq.av.rules.amplified_music': 'Amplified music is allowed',
  'screens.edit_listing.about.event_faq.av.rules.connected_music':
    'Guests may amplify music by connecting a personal device to speakers within the space',
  'screens.edit_listing.about.event_faq.av.rules.dj': 'DJs are allowed',
  'screens.edit_listing.about.event_faq.av.rules.live_music': 'Live music is allowed',
  'screens.edit_listing.about.event_faq.av.rules.title': 'Rules for AV and music',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.allowed':
    'Cooking and food preparation is allowed on-site',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.none':
    'No cooking is allowed on-site',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.onsite_only':
    'Only food preparation is allowed on-site',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.placeholder':
    'Please describe your rules regarding cooking and food preparation...',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.title':
    'Rules for cooking and food preparation',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.licensed':
    'Food and non-alcoholic beverages must be provided by a licensed vendor',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.onsite_only':
    'Food and non-alcoholic beverages is available for purchase on-site only',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.outside_allowed':
    'Outside food and non-alcoholic beverages allowed',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.placeholder':
    'Please describe your rules regarding food and non-alcoholic beverages...',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.specialty':
    'No outside food, guests are allowed to bring specialty items (ie: cakes, dessert, etc)',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.title':
    'Rules for food and non-alcoholic beverages',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.cups_glasses': 'Cups',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.cups_glasses.tooltip':
    'Amount of cups available to guests during their booking.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings':
    'Place settings',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings.subtitle':
    'Plates, utensils, etc.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings.tooltip':
    'Maximum amount of guests the available place settings can accommodate.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.title': 'Kitchen amenities',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.utensils':
    'Serving utensils',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.utensils.subtitle':
    'Serving spoons, tongs, etc.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.wine_glasses':
    'Wine glasses',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.wine_glasses.tooltip':
    'Amount of wine glasses available to guests during their booking.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.catering': 'Meal prep area',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.commercial':
    'Commercial kitchen',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.full': 'Full kitchen',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.kitchenette': 'Kitchenette',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.title':
    'Available kitchen setups',
  'screens.edit_listing.about.event_faq.furniture.chairs.label': 'Dining chairs, stools, etc',
  'screens.edit_listing.about.event_faq.furniture.chairs.title': 'Chairs',
  'screens.edit_listing.about.event_faq.furniture.chairs.tooltip':
    'Total chairs. Describe styles of chairs in the description below.',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.label': 'Sofas, lounge chairs, etc',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.title': 'Soft seating',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.tooltip':
    'Maximum seating capacity for your soft seating (e.g. a sofa that seats 3, plus 2 lounge chairs, would be a seating capacity of 5). ',
  'screens.edit_listing.about.event_faq.furniture.tables.label':
    'Dining tables, cocktail tables, etc',
  'screens.edit_listing.about.event_faq.furniture.tables.title': 'Tables',
  'screens.edit_listing.about.event_faq.furniture.tables.tooltip':
    'Total tables. Describe types of tables and seating capacity in the description below.',
  'screens.edit_listing.about.event_faq.quantity': 'Quantity',
  'screens.edit_listing.about.event_faq.restrooms.ada.label': 'ADA accessible restrooms',
  'screens.edit_listing.about.event_faq.restrooms.amount.tooltip':
    'Amount of restrooms (including stalls) available for guests during their booking.',
  'screens.edit_listing.about.event_faq.restrooms.facilities.title': 'Restrooms and facilities',
  'screens.edit_listing.about.event_faq.restrooms.nursing.label': 'Nursing or parent room',
  'screens.edit_listing.about.event_faq.restrooms.on_site.label': 'Restrooms on-site',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.hours_adusted':
    'Yes, hours may be adjusted upon request',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.not_flexible':
    'No, hours are not flexible',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.title':
    'Are your bookable hours flexible?',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.loud_music_ends_by':
    'Any loud music or noise must end by',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.no_restrictions':
    "No restrictions on noise during your space's operating hours",
  'screens.edit_listing.about.event_faq.rules.quiet_hours.residential_note_body':
    'All social events at {0} must start prior to 9:00 pm and end no later than 12:00 am (local time), inclusive of set-up and clean-up time.',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.title':
    'Does your space have quiet hours?',
  'screens.edit_listing.about.event_faq.rules.related.flames': 'Open flames are allowed',
  'screens.edit_listing.about.event_faq.rules.related.glitter': 'Confetti or glitter are allowed',
  'screens.edit_listing.about.event_faq.rules.related.hired_security':
    'Large events require hired security',
  'screens.edit_listing.about.event_faq.rules.related.note':
    '{0} are not allowed to hold ticketed events.',
  'screens.edit_listing.about.event_faq.rules.related.other': 'Other event rules',
  'screens.edit_listing.about.event_faq.rules.related.other.placeholder':
    'Please describe any other rules regarding event bookings...',
  'screens.edit_listing.about.event_faq.rules.related.pets': 'Pets are allowed',
  'screens.edit_listing.about.event_faq.rules.related.smoking': 'Smoking is allowed',
  'screens.edit_listing.about.event_faq.rules.related.ticketed_events':
    'Ticketed events are allowed',
  'screens.edit_listing.about.event_faq.rules.related.title':
    'Event related rules and restrictions',
  'screens.edit_listing.about.event_faq.rules.residential_spaces': 'residential spaces',
  'screens.edit_listing.about.event_faq.rules.social_event_policy': 'Corvantia Social Event Policy',
  'screens.edit_listing.about.event_faq.rules.social_event_policy_body':
    'All events are subject to the {0}. Event rules are considered part of your host rules which guests must agree to.',
  'screens.edit_listing.about.event_faq.short_description': 'Add a short description...',
  'screens.edit_listing.about.instant_book.description':
    'Get more bookings by allowing guests instantly book your space. ',
  'screens.edit_listing.about.instant_book.radio_buttons.off.hint':
    'All guests must send a booking request.',
  'screens.edit_listing.about.instant_book.radio_buttons.off.title': 'Instant book off',
  'screens.edit_listing.about.instant_book.radio_buttons.on.hint':
    'Guests who acknowledge and accept your host rules can book instantly.',
  'screens.edit_listing.about.instant_book.radio_buttons.on.title': 'Instant book on',
  'screens.edit_listing.about.instant_book.title': 'Instant book',
  'screens.edit_listing.about.production_faq.electrical.description':
    'Shoots often involve power-intense equipment and need easy access to electrical outlets.',
  'screens.edit_listing.about.production_faq.electrical.electrical_system_error_message':
    'Electrical system description must be at least 15 characters',
  'screens.edit_listing.about.production_faq.electrical.input_placeholder':
    'The electrical system is...',
  'screens.edit_listing.about.production_faq.electrical.section_subTitle':
    'For example, the power rating of the space, number of power outlets, and where circuit breakers may be etc.',
  'screens.edit_listing.about.production_faq.electrical.section_title':
    'Describe the electrical system in your space',
  'screens.edit_listing.about.production_faq.electrical.switcher.circuit_breaker.title':
    'Can guests access the circuit breaker?',
  'screens.edit_listing.about.production_faq.electrical.title': 'Electrical',
  'screens.edit_listing.about.production_faq.lighting.description':
    'Lighting is one of the most important elements for video and photo shoots. Let guests know what to expect.',
  'screens.edit_listing.about.production_faq.lighting.error_message':
    'Lighting description must be at least 35 characters',
  'screens.edit_listing.about.production_faq.lighting.input_placeholder': 'The lighting is...',
  'screens.edit_listing.about.production_faq.lighting.section_subTitle':
    'For example, window treatments, ability to control the natural light, and the brightest time of day etc.',
  'screens.edit_listing.about.production_faq.lighting.section_title':
    'Describe the lighting in your space',
  'screens.edit_listing.about.production_faq.lighting.switcher.blocked_out.hintText':
    'Only list the amount of usable space.',
  'screens.edit_listing.about.production_faq.lighting.switcher.blocked_out.title':
    'Can it be blocked out?',
  'screens.edit_listing.about.production_faq.lighting.switcher.natural_light.title':
    'Is there natural light?',
  'screens.edit_listing.about.production_faq.lighting.title': 'Lighting',
  'screens.edit_listing.about.production_faq.production_rules.description':
    'Let photo and video producers know what is and isn’t allowed in your space.',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.input_placeholder':
    'Furniture can...',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.subTitle':
    'For example, wall decorations can be removed, or furniture may not be removed from the building etc.',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.title':
    'Describe your rules with moving furniture or decorations.',
  'screens.edit_listing.about.production_faq.production_rules.switcher.allow_nudity.title':
    'Do you allow nudity?',
  'screens.edit_listing.about.production_faq.production_rules.switcher.furniture_decorations.title':
    'Can furniture or decorations be moved?',
  'screens.edit_listing.about.production_faq.production_rules.switcher.smoke_machines.title':
    'Can smoke machines be used?',
  'screens.edit_listing.about.production_faq.production_rules.title': 'Production rules',
  'screens.edit_listing.about.production_faq.rules.decoration_error_message':
    'Decorations movement rules must be at least 3 characters',
  'screens.edit_listing.about.production_faq.rules.insurance_error_message':
    'Insurance requirements description must be at least 3 characters',
  'screens.edit_listing.about.production_faq.sound.description':
    'Many video shoots will want to record audio in your space. Give them an idea of what the noise level is like.',
  'screens.edit_listing.about.production_faq.sound.error_message':
    'Sound description must be at least 15 characters',
  'screens.edit_listing.about.production_faq.sound.input_placeholder': 'The sound is...',
  'screens.edit_listing.about.production_faq.sound.section_subTitle':
    'For example, noise from neighbors, busy streets, or humming from appliances etc.',
  'screens.edit_listing.about.production_faq.sound.section_title':
    'Describe the ambient noise in your space',
  'screens.edit_listing.about.production_faq.sound.switcher.soundproofed.title':
    'Is your space soundproofed?',
  'screens.edit_listing.about.production_faq.sound.title': 'Sound',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.elevator.title':
    'Elevator',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.freight_elevator.title':
    'Freight Elevator',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.ground_floor.title':
    'Ground floor',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.stairs.title':
    'Stairs',
  'screens.edit_listing.about.production_faq.space_access.checkbox_list.space_accessed.subtitle':
    'Check all that apply',
  'screens.edit_listing.about.production_faq.space_access.checkbox_list.space_accessed.title':
    'How is your space accessed?',
  'screens.edit_listing.about.production_faq.space_access.crew_talent_error_message':
    "Crew's and talent's space description must be at least 3 characters",
  'screens.edit_listing.about.production_faq.space_access.description':
    'Video and photo shoots often involve unloading heavy equipment and will want to know the layout of your space.',
  'screens.edit_listing.about.production_faq.space_access.equipment_error_message':
    'Equipment description must be at least 15 characters',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.input_placeholder':
    'There is space for crew...',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.subtitle':
    'Shoots often require a staging area to set up makeup, wardrobe, etc.',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.title':
    'Crew and talent space',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.input_placeholder':
    'The loading area is...',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.subtitle':
    'Describe how equipment can be loaded into the space.',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.title':
    'Equipment loading and unloading',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.input_placeholder':
    'The following spaces are...',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.subtitle':
    'Describe any areas or rooms guests are not allowed to use during their booking.',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.title':
    'Off limit areas',
  'screens.edit_listing.about.production_faq.space_access.off_limit_error_message':
    'Off limit areas description must be at least 3 characters',
  'screens.edit_listing.about.production_faq.space_access.switcher.exterior_usage.hintText':
    'Can the exterior of the building be filmed or photographed?',
  'screens.edit_listing.about.production_faq.space_access.switcher.exterior_usage.title':
    'Building exterior usage',
  'screens.edit_listing.about.production_faq.space_access.title': 'Space access',
  'screens.edit_listing.about.production_faq.title': 'Production FAQ',
  'screens.edit_listing.about.security_devices.description':
    'Describe any device that records video, audio, or still images.',
  'screens.edit_listing.about.security_devices.input_error':
    'Description of security devices is required.',
  'screens.edit_listing.about.security_devices.input_placeholder': 'Add devices...',
  'screens.edit_listing.about.security_devices.section_subTitle':
    'For example, devices in the space, where they are located, if they will be on or off etc. ',
  'screens.edit_listing.about.security_devices.section_themed_message':
    'Recording devices in bathrooms or dressing rooms are prohibited by the ',
  'screens.edit_listing.about.security_devices.section_title': 'Describe your devices',
  'screens.edit_listing.about.security_devices.switcher_label': 'Cameras and recording devices',
  'screens.edit_listing.about.security_devices.title': 'Security devices',
  'screens.edit_listing.about.size.description':
    'Include the amount of space guests can use during their booking. ',
  'screens.edit_listing.about.size.input_description': 'Only list the amount of usable space.',
  'screens.edit_listing.about.size.input_error': 'Size of usable space is required.',
  'screens.edit_listing.about.size.input_title.sqft': 'Square feet',
  'screens.edit_listing.about.size.input_title.sqm': 'Square meters',
  'screens.edit_listing.about.size.title': 'Size',
  'screens.edit_listing.about.title.description':
    'Create a title that grabs a guest’s interest and describes your space. ',
  'screens.edit_listing.about.title.input_error':
    'Your listing title must have at least 1 character.',
  'screens.edit_listing.about.title.title': 'Title',
  'screens.edit_listing.buttons.help': 'Help',
  'screens.edit_listing.buttons.learn_more': 'Learn more',
  'screens.edit_listing.error_alert.title': 'Saving error',
  'screens.edit_listing.help.about.description.label.do_not_include': 'Do not include:',
  'screens.edit_listing.help.about.description.label.questions': 'Answer questions like:',
  'screens.edit_listing.help.about.description.link.example_description': 'Example description',
  'screens.edit_listing.help.about.description.text.contact_information': 'Contact information',
  'screens.edit_listing.help.about.description.text.do_not_include':
    'Do not include your phone number, venue name, address, email, or links to your website.',
  'screens.edit_listing.help.about.description.text.what_activities':
    'What activities work well in your space?',
  'screens.edit_listing.help.about.description.text.what_layout_of_space':
    'What is the layout of the space and how can different areas be used?',
  'screens.edit_listing.help.about.description.text.what_unique_features':
    'What unique features or amenities does your space have?',
  'screens.edit_listing.help.about.description.title': 'Description',
  'screens.edit_listing.help.about.size.description.sqft':
    'If your space is 2,000 sq ft, but guests are booking a 500 sq ft conference room, you would enter “500”.',
  'screens.edit_listing.help.about.size.description.sqm':
    'If your space is 2,000 m², but guests are booking a 500 m² conference room, you would enter “500”.',
  'screens.edit_listing.help.about.size.label': 'Example of usable space',
  'screens.edit_listing.help.about.size.title': 'Size',
  'screens.edit_listing.help.about.title.label': 'Try to include the following:',
  'screens.edit_listing.help.about.title.text.downtown': 'Downtown loft with skyline view',
  'screens.edit_listing.help.about.title.text.example': 'Example:',
  'screens.edit_listing.help.about.title.text.industrial': '”industrial, rustic, roomy”',
  'screens.edit_listing.help.about.title.text.location_of_space': 'Location of your space',
  'screens.edit_listing.help.about.title.text.loft': '”loft, studio, dance hall, penthouse”',
  'screens.edit_listing.help.about.title.text.type_of_space': 'The type of space',
  'screens.edit_listing.help.about.title.text.unique_adjectives': 'Unique adjectives',
  'screens.edit_listing.help.about.title.text.urban': '”urban, downtown, marina”',
  'screens.edit_listing.help.about.title.title': 'Title',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.building':
    'Building access information (door buzzers, key codes, suite or apartment numbers)',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.description.example':
    'We are on the corner of Pine Street and 4th Avenue, across from the post office. Press buzzer 12 and ask for Sam. Take the elevator to the 3rd floor, apartment 302.',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.directions':
    'Directions to your space',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.label.example': 'Example:',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.label.try_to_include':
    'Try to include:',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.stair':
    'Stair or elevator access',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.title': 'Arrival instructions',
  'screens.edit_listing.help.pricing.discounts.description':
    'If your hourly price is $100, and your discount is set to 20%.',
  'screens.edit_listing.help.pricing.discounts.discount': 'discount',
  'screens.edit_listing.help.pricing.discounts.hrs': 'hrs',
  'screens.edit_listing.help.pricing.discounts.label': 'Example',
  'screens.edit_listing.help.pricing.discounts.title': 'How is the 8 hour discount calculated?',
  'screens.edit_listing.help.pricing.discounts.total': 'Total',
  'screens.edit_listing.help.rules.cancellation_policy.description':
    'All bookings are subject to Corvantia’s Grace Period policy which provides a full refund for bookings cancelled within 24 hours from receipt of a booking confirmation, but no later than 48 hours prior to the event start time.',
  'screens.edit_listing.help.rules.cancellation_policy.title': 'Grace Period',
  'screens.edit_listing.help.rules.house_rules.do_not_include.cleaning.description.basic_cleaning':
    'Basic cleaning is the responsibility of the host.',
  'screens.edit_listing.help.rules.house_rules.do_not_include.cleaning.title': 'Cleaning fee ',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.corvantia_bookings':
    'Corvantia bookings are covered by our',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.do_not_paste':
    'Do not paste your contract, cancellation policy, or liability policy.',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.service_agreement':
    'Service Agreement',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.title': 'Contracts ',
  'screens.edit_listing.help.rules.house_rules.example_rules.catering':
    'Outside catering is allowed',
  'screens.edit_listing.help.rules.house_rules.example_rules.no_alcohol':
    'No alcohol allowed after 8pm',
  'screens.edit_listing.help.rules.house_rules.example_rules.no_smoking':
    'No smoking in the building',
  'screens.edit_listing.help.rules.house_rules.label.do_not_include': 'Do not include:',
  'screens.edit_listing.help.rules.house_rules.label.example_rules': 'Example rules:',
  'screens.edit_listing.help.rules.house_rules.title': 'House rules',
  'screens.edit_listing.hints.hidden_until_booked': 'Hidden until booked',
  'screens.edit_listing.info_for_guests.arrival_instructions.description':
    'Help your guests and their attendees find and enter your space. ',
  'screens.edit_listing.info_for_guests.arrival_instructions.input_placeholder':
    'When you arrive...',
  'screens.edit_listing.info_for_guests.arrival_instructions.title': 'Arrival instructions',
  'screens.edit_listing.info_for_guests.parking.checkbox_title': 'Check all that apply',
  'screens.edit_listing.info_for_guests.parking.description':
    'Help your guests and their attendees find good parking near your space.',
  'screens.edit_listing.info_for_guests.parking.description_error_message':
    'Parking description must be at least 35 characters',
  'screens.edit_listing.info_for_guests.parking.free_onsite': 'Free onsite parking',
  'screens.edit_listing.info_for_guests.parking.free_street': 'Free street parking',
  'screens.edit_listing.info_for_guests.parking.input_placeholder': 'Add parking...',
  'screens.edit_listing.info_for_guests.parking.metered_street': 'Metered street parking',
  'screens.edit_listing.info_for_guests.parking.nearby_lot': 'Nearby parking lot',
  'screens.edit_listing.info_for_guests.parking.paid_onsite': 'Paid onsite parking',
  'screens.edit_listing.info_for_guests.parking.section_sub_title':
    'For example, parking on site, nearby lots, difficulty of street parking etc.',
  'screens.edit_listing.info_for_guests.parking.section_themed_message':
    'Posted publicly, don’t include any private information.',
  'screens.edit_listing.info_for_guests.parking.section_title':
    'Describe the available parking options',
  'screens.edit_listing.info_for_guests.parking.switcher_label':
    'Parking options at or near your space',
  'screens.edit_listing.info_for_guests.parking.title': 'Parking',
  'screens.edit_listing.info_for_guests.parking.valet': 'Valet',
  'screens.edit_listing.info_for_guests.wifi.description':
    'Make it easy for your guests to get online by sharing your wifi information.',
  'screens.edit_listing.info_for_guests.wifi.title': 'Wifi',
  'screens.edit_listing.pricing.attendee_pricing.attendees': 'Attendees',
  'screens.edit_listing.pricing.attendee_pricing.button.add_tier': 'Add pricing tier',
  'screens.edit_listing.pricing.attendee_pricing.button.edit': 'Edit',
  'screens.edit_listing.pricing.attendee_pricing.description':
    'Add an extra charge depending on the number of attendees. ',
  'screens.edit_listing.pricing.attendee_pricing.error_message.invalid_tier':
    'Please check your pricing tiers. Each one must start where the last one ends.',
  'screens.edit_listing.pricing.attendee_pricing.extra_charge': 'Extra charge',
  'screens.edit_listing.pricing.attendee_pricing.hr': 'hr',
  'screens.edit_listing.pricing.attendee_pricing.max_guests': 'Max guests: {0}',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.description':
    'Set a maximum amount of guests a user can request for their booking.',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.input_error':
    'Maximum amount should be at least 2.',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.title': 'Maximum guests',
  'screens.edit_listing.pricing.attendee_pricing.no_extra_charge': 'N/A',
  'screens.edit_listing.pricing.attendee_pricing.title': 'Attendee pricing',
  'screens.edit_listing.pricing.calendar_pricing.add_new_rate.title': 'Add new rate',
  'screens.edit_listing.pricing.calendar_pricing.alert.delete_rate.message':
    'Delete calendar rate?',
  'screens.edit_listing.pricing.calendar_pricing.alert.delete_rate.title': 'Calendar rate',
  'screens.edit_listing.pricing.calendar_pricing.buttons.add_calendar_rate': 'Add calendar rate',
  'screens.edit_listing.pricing.calendar_pricing.description':
    'Add rates that apply to specific days and times (like a weekend or weeknight rate).',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.delete': 'Delete',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.label.apply_to_days': 'Apply to days',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.label.apply_to_times':
    'Apply to times',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.title': 'Edit rate',
  'screens.edit_listing.pricing.calendar_pricing.label.all_day': 'All day',
  'screens.edit_listing.pricing.calendar_pricing.label.everyday': 'Everyday',
  'screens.edit_listing.pricing.calendar_pricing.label.friday': 'Fri',
  'screens.edit_listing.pricing.calendar_pricing.label.monday': 'Mon',
  'screens.edit_listing.pricing.calendar_pricing.label.saturday': 'Sat',
  'screens.edit_listing.pricing.calendar_pricing.label.sunday': 'Sun',
  'screens.edit_listing.pricing.calendar_pricing.label.thursday': 'Thu',
  'screens.edit_listing.pricing.calendar_pricing.label.tuesday': 'Tue',
  'screens.edit_listing.pricing.calendar_pricing.label.wednesday': 'Wed',
  'screens.edit_listing.pricing.calendar_pricing.label.weekdays': 'Weekdays',
  'screens.edit_listing.pricing.calendar_pricing.label.weekends': 'Weekends',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.end_after_start':
    'Your end time should be after your start time',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.gone':
    'This rate no longer exists.',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.rates_conflicts':
    'This rate currently conflicts with rates on: ',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.select_day':
    'Select at least one day',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_description.hourly_rate':
    'Hourly base rate on Corvantia refers to the minimum charge for booking a space for a single hour. Your payout will include this base rate, minus our standard Service Fee.',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_error.hourly_rate':
    'Enter an hourly rate amount',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_error.title': 'Enter a title',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_placeholder.hourly_rate': '0.00',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_placeholder.title':
    'E.g. Weekend rate, Evening rate',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_title.hourly_rate':
    'Hourly base rate',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_title.title': 'Title',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_error.invalid_time':
    'Start and end times are invalid. Please check the entered time',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_label.ends': 'Ends',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_label.starts': 'Starts',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.after': 'After',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.all_day': 'All day',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.custom_time': 'Custom time',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.friday': 'F',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.monday': 'M',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.saturday': 'S',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.sunday': 'S',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.thursday': 'T',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.tuesday': 'T',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.wednesday': 'W',
  'screens.edit_listing.pricing.calendar_pricing.title': 'Calendar pricing',
  'screens.edit_listing.pricing.cleaning_fee.additional.input_error': 'Please enter a valid price.',
  'screens.edit_listing.pricing.cleaning_fee.additional.input_placeholder': '0.00',
  'screens.edit_listing.pricing.cleaning_fee.description':
    'You are responsible for cleaning after each booking. You can charge a fee to cover related costs. ',
  'screens.edit_listing.pricing.cleaning_fee.radio_buttons.additional': 'Additional fee',
  'screens.edit_listing.pricing.cleaning_fee.radio_buttons.included': 'Included in hourly rate',
  'screens.edit_listing.pricing.cleaning_fee.title': 'Cleaning fee',
  'screens.edit_listing.pricing.discounts.description':
    'Encourage your guests to book longer by giving a discount for longer bookings.',
  'screens.edit_listing.pricing.discounts.info': 'How is this calculated?',
  'screens.edit_listing.pricing.discounts.input_error': 'Must be between 0-100%.',
  'screens.edit_listing.pricing.discounts.input_placeholder': '15',
  'screens.edit_listing.pricing.discounts.title': '8 hour discount',
  'screens.edit_listing.pricing.hourly_rate.description':
    'Hourly base rate on Corvantia refers to the minimum charge for booking a space for a single hour. Your payout will include this base rate, minus our standard Service Fee.',
  'screens.edit_listing.pricing.hourly_rate.input_error': 'Please enter a valid price.',
  'screens.edit_listing.pricing.hourly_rate.input_placeholder': '0.00',
  'screens.edit_listing.pricing.hourly_rate.title': 'Hourly base rate',
  'screens.edit_listing.rules.age_requirements.description':
    'Set an age requirement. Typically, only venues that serve alcohol have an age limit.',
  'screens.edit_listing.rules.age_requirements.radio_buttons.ages': 'Ages {0}+',
  'screens.edit_listing.rules.age_requirements.radio_buttons.all_ages': 'No age requirement',
  'screens.edit_listing.rules.age_requirements.title': 'Age requirement',
  'screens.edit_listing.rules.cancellation_policy.description':
    'All policies are subject to Corvantia’s Grace Period policy. ',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.hint':
    'Full refund of the booking price (including fees) up to 7 days before the event start time.\nAfter that, a 50% refund (excluding fees) up to 24 hours before the event start time.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.message':
    'Flexible policies attract more bookings',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.title': 'Flexible',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_30_day.hint':
    'Full refund of the booking price (including fees) up to 30 days before the event start time.\nAfter that, a 50% refund (excluding fees) up to 7 days before the event start time.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_30_day.title':
    'Standard 30 day',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_90_day.hint':
    'Full refund of the booking price (including fees) up to 90 days before the event start time.\nAfter that, a 50% refund (excluding fees) up to 14 days before the event start time.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_90_day.title':
    'Standard 90 day',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.hint':
    'Full refund of the booking price (including fees) up to 24 hours before the event start time.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.message':
    'Flexible policies attract more bookings',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.title':
    'Very flexible',
  'screens.edit_listing.rules.cancellation_policy.title': 'Cancellation policy',
  'screens.edit_listing.rules.host_rules.description':
    'Include any rules about what your guest can and can’t do in your space. ',
  'screens.edit_listing.rules.host_rules.input_placeholder': 'Add house rules..',
  'screens.edit_listing.rules.host_rules.title': 'House rules',
  'screens.edit_listing.rules.maximum_guests.description':
    'Set a maximum amount of guests a user can request for their booking. ',
  'screens.edit_listing.rules.maximum_guests.input_error': 'A maximum amount is required.',
  'screens.edit_listing.rules.maximum_guests.input_placeholder': '20',
  'screens.edit_listing.rules.maximum_guests.title': 'Maximum guests',
  'screens.edit_listing.rules.minimum_hours.description':
    'Set a suggested minimum amount of hours for guests to see while viewing your listing. ',
  'screens.edit_listing.rules.minimum_hours.input_error': 'Must be between 1-12 hours.',
  'screens.edit_listing.rules.minimum_hours.input_placeholder': '3',
  'screens.edit_listing.rules.minimum_hours.title': 'Minimum hours',
  'screens.edit_listing.subtitle.listing_type.events': 'Events',
  'screens.edit_listing.subtitle.listing_type.meeting': 'Meeting',
  'screens.edit_listing.subtitle.listing_type.meetings': 'Meetings',
  'screens.edit_listing.subtitle.listing_type.production': 'Production',
  'screens.edit_listing.subtitle.listing_type.productions': 'Productions',
}
