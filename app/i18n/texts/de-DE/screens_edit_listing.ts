export const screensEditListing = {
  'screens.edit_listing.about.amenities.add_amenity.title': 'Eigene Ausstattung hinzufügen',
  'screens.edit_listing.about.amenities.add_custom_amenity': 'Eigene Ausstattung hinzufügen',
  'screens.edit_listing.about.amenities.add_edit_amenity.description':
    'Das ist in deinem Stundenpreis enthalten.',
  'screens.edit_listing.about.amenities.add_edit_amenity.input_error':
    'Die Ausstattung braucht einen Namen.',
  'screens.edit_listing.about.amenities.add_edit_amenity.input_title': 'Name der Ausstattung',
  'screens.edit_listing.about.amenities.all_amenities': 'Gesamte Ausstattung',
  'screens.edit_listing.about.amenities.custom_amenities': 'Eigene Ausstattung',
  'screens.edit_listing.about.amenities.delete': 'Löschen',
  'screens.edit_listing.about.amenities.description':
    'Die Ausstattung hilft Gästen, dich zu finden. Sie ist in deinem Stundenpreis enthalten.',
  'screens.edit_listing.about.amenities.edit': 'Bearbeiten',
  'screens.edit_listing.about.amenities.edit_amenity.title': 'Eigene Ausstattung bearbeiten',
  'screens.edit_listing.about.amenities.required_for': 'Erforderlich für',
  'screens.edit_listing.about.amenities.title': 'Ausstattung',
  'screens.edit_listing.about.brand.description':
    'Trägt dein Raum öffentlich sichtbar einen Lokal- oder Firmennamen, kannst du ihn jetzt in dein Inserat aufnehmen und sichtbarer werden.',
  'screens.edit_listing.about.brand.emoji_error': 'Der Markenname darf kein Emoji enthalten.',
  'screens.edit_listing.about.brand.length_error': 'Der Markenname muss 2–80 Zeichen lang sein.',
  'screens.edit_listing.about.brand.placeholder': 'Optional',
  'screens.edit_listing.about.brand.title': 'Markenname',
  'screens.edit_listing.about.description.description':
    'Beschreibe deinen Raum genau, damit Gäste wissen, was er alles bietet. ',
  'screens.edit_listing.about.description.input_placeholder': 'Dieser Raum...',
  'screens.edit_listing.about.description.title': 'Beschreibung',
  'screens.edit_listing.about.event_faq.activities.available.arcade_games': 'Arcade-Spiele',
  'screens.edit_listing.about.event_faq.activities.available.darts': 'Darts',
  'screens.edit_listing.about.event_faq.activities.available.karaoke': 'Karaoke',
  'screens.edit_listing.about.event_faq.activities.available.misc_activities': 'Andere Aktivitäten',
  'screens.edit_listing.about.event_faq.activities.available.misc_activities.placeholder':
    'Bitte beschreibe weitere Aktivitäten...',
  'screens.edit_listing.about.event_faq.activities.available.ping_pong_table': 'Tischtennisplatte',
  'screens.edit_listing.about.event_faq.activities.available.pool_table': 'Billardtisch',
  'screens.edit_listing.about.event_faq.activities.available.shuffleboard': 'Shuffleboard',
  'screens.edit_listing.about.event_faq.activities.available.title':
    'Verfügbare Aktivitäten während der Buchung',
  'screens.edit_listing.about.event_faq.activities.prohibited.after_party': 'Afterparty',
  'screens.edit_listing.about.event_faq.activities.prohibited.album_release': 'Album-Release-Party',
  'screens.edit_listing.about.event_faq.activities.prohibited.bachelor_party':
    'Junggesellinnen- und Junggesellenabschiede',
  'screens.edit_listing.about.event_faq.activities.prohibited.concert':
    'Konzerte und Live-Auftritte',
  'screens.edit_listing.about.event_faq.activities.prohibited.holiday_party':
    'Festival oder Feiertagsparty (Halloween, Karneval, Silvester)',
  'screens.edit_listing.about.event_faq.activities.prohibited.influencer': 'Influencer-Event',
  'screens.edit_listing.about.event_faq.activities.prohibited.kids_party': 'Kindergeburtstag',
  'screens.edit_listing.about.event_faq.activities.prohibited.listing_note':
    'Gastgeber nehmen deine Buchung für diese Aktivitäten möglicherweise nicht an.',
  'screens.edit_listing.about.event_faq.activities.prohibited.listing_title':
    'Unerwünschte Events in diesem Raum',
  'screens.edit_listing.about.event_faq.activities.prohibited.other': 'Andere Aktivitäten',
  'screens.edit_listing.about.event_faq.activities.prohibited.other_placeholder':
    'Bitte beschreibe weitere Aktivitäten, die du lieber nicht ausrichtest...',
  'screens.edit_listing.about.event_faq.activities.prohibited.sports_party':
    'Sportübertragung mit Publikum',
  'screens.edit_listing.about.event_faq.activities.prohibited.subtitle':
    'Dein Raum erscheint in den Suchergebnissen für die gewählten Aktivitäten weiter hinten und dein Inserat zeigt, dass du sie lieber nicht ausrichtest.',
  'screens.edit_listing.about.event_faq.activities.prohibited.title':
    'Verringere die Sichtbarkeit für Aktivitäten, die du lieber nicht ausrichtest',
  'screens.edit_listing.about.event_faq.activities.prohibited.twenty_first_bday':
    'Party zum 21. Geburtstag',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.full_service':
    'An unserer Bar vor Ort gibt es alle alkoholischen Getränke zu kaufen',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.licensed':
    'Alkohol darf nur von einem lizenzierten Anbieter ausgeschenkt werden',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.other':
    'Andere Regeln',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.other_placeholder':
    'Bitte beschreibe deine Regeln zum Alkoholkonsum...',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.purchase_available':
    'An unserer Bar vor Ort gibt es Bier und Wein zu kaufen',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.alcohol_consumption_rules.title':
    'Möglichkeiten für den Alkoholkonsum',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.allowed':
    'Gäste dürfen eigenen Alkohol mitbringen',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.consumption_na':
    'Im Raum ist kein Alkohol erlaubt',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.not_allowed':
    'Gäste dürfen keinen eigenen Alkohol mitbringen',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol.title':
    'Regeln zu Gästen und Alkohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.any':
    'Jede Art von Alkohol',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.no_liquor':
    'Nur Bier, Wein und Hard Seltzer. Spirituosen sind nicht erlaubt.',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.served_liquor':
    'Nur Bier, Wein und Hard Seltzer. Spirituosen darf nur ein lizenzierter Anbieter ausschenken.',
  'screens.edit_listing.about.event_faq.alcoholic_beverages.bring_alcohol_rules.title':
    'Alkohol, den Gäste mitbringen dürfen',
  'screens.edit_listing.about.event_faq.av.amenities_for_a_fee':
    'Kostenpflichtige Ausstattung muss als Extra hinzugefügt werden',
  'screens.edit_listing.about.event_faq.av.available.microphones': 'Mikrofone',
  'screens.edit_listing.about.event_faq.av.available.other': 'Andere AV-Technik',
  'screens.edit_listing.about.event_faq.av.available.other.placeholder':
    'Bitte beschreibe weitere AV-Technik...',
  'screens.edit_listing.about.event_faq.av.available.projector': 'Projektor',
  'screens.edit_listing.about.event_faq.av.available.speakers': 'Lautsprecher',
  'screens.edit_listing.about.event_faq.av.available.television': 'Fernseher',
  'screens.edit_listing.about.event_faq.av.available.title': 'Verfügbare AV-Technik',
  'screens.edit_listing.about.event_faq.av.rules.amplified_music': 'Verstärkte Musik ist erlaubt',
  'screens.edit_listing.about.event_faq.av.rules.connected_music':
    'Gäste dürfen ein eigenes Gerät an die Lautsprecher im Raum anschließen',
  'screens.edit_listing.about.event_faq.av.rules.dj': 'DJs sind erlaubt',
  'screens.edit_listing.about.event_faq.av.rules.live_music': 'Livemusik ist erlaubt',
  'screens.edit_listing.about.event_faq.av.rules.title': 'Regeln zu AV-Technik und Musik',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.allowed':
    'Kochen und Zubereiten von Speisen ist vor Ort erlaubt',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.none':
    'Kochen ist vor Ort nicht erlaubt',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.onsite_only':
    'Vor Ort ist nur das Zubereiten von Speisen erlaubt',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.placeholder':
    'Bitte beschreibe deine Regeln zum Kochen und Zubereiten von Speisen...',
  'screens.edit_listing.about.event_faq.foodbeverage.cooking_prep.title':
    'Regeln zum Kochen und Zubereiten von Speisen',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.licensed':
    'Speisen und alkoholfreie Getränke müssen von einem lizenzierten Anbieter kommen',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.onsite_only':
    'Speisen und alkoholfreie Getränke gibt es nur vor Ort zu kaufen',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.outside_allowed':
    'Eigene Speisen und alkoholfreie Getränke sind erlaubt',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.placeholder':
    'Bitte beschreibe deine Regeln zu Speisen und alkoholfreien Getränken...',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.specialty':
    'Keine eigenen Speisen außer Besonderem wie Kuchen oder Desserts',
  'screens.edit_listing.about.event_faq.foodbeverage.food_beverages_rules.title':
    'Regeln zu Speisen und alkoholfreien Getränken',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.cups_glasses': 'Becher',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.cups_glasses.tooltip':
    'Anzahl der Becher, die Gästen während der Buchung zur Verfügung stehen.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings': 'Gedecke',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings.subtitle':
    'Teller, Besteck usw.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.place_settings.tooltip':
    'Für wie viele Gäste die vorhandenen Gedecke höchstens reichen.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.title': 'Küchenausstattung',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.utensils': 'Vorlegebesteck',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.utensils.subtitle':
    'Servierlöffel, Zangen usw.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.wine_glasses': 'Weingläser',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_amenities.wine_glasses.tooltip':
    'Anzahl der Weingläser, die Gästen während der Buchung zur Verfügung stehen.',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.catering':
    'Bereich zum Anrichten',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.commercial': 'Gewerbeküche',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.full':
    'Voll ausgestattete Küche',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.kitchenette': 'Kochnische',
  'screens.edit_listing.about.event_faq.foodbeverage.kitchen_setup.title': 'Verfügbare Küchen',
  'screens.edit_listing.about.event_faq.furniture.chairs.label': 'Esszimmerstühle, Hocker usw.',
  'screens.edit_listing.about.event_faq.furniture.chairs.title': 'Stühle',
  'screens.edit_listing.about.event_faq.furniture.chairs.tooltip':
    'Anzahl der Stühle insgesamt. Beschreibe die Stuhlarten unten in der Beschreibung.',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.label': 'Sofas, Sessel usw.',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.title': 'Polstermöbel',
  'screens.edit_listing.about.event_faq.furniture.soft_seating.tooltip':
    'Höchstzahl an Sitzplätzen auf Polstermöbeln (z. B. ergeben ein Sofa für 3 Personen und 2 Sessel zusammen 5 Sitzplätze). ',
  'screens.edit_listing.about.event_faq.furniture.tables.label': 'Esstische, Stehtische usw.',
  'screens.edit_listing.about.event_faq.furniture.tables.title': 'Tische',
  'screens.edit_listing.about.event_faq.furniture.tables.tooltip':
    'Anzahl der Tische insgesamt. Beschreibe Tischarten und Sitzplätze unten in der Beschreibung.',
  'screens.edit_listing.about.event_faq.quantity': 'Anzahl',
  'screens.edit_listing.about.event_faq.restrooms.ada.label': 'Barrierefreie Toiletten',
  'screens.edit_listing.about.event_faq.restrooms.amount.tooltip':
    'Anzahl der Toiletten (einschließlich Kabinen), die Gästen während der Buchung zur Verfügung stehen.',
  'screens.edit_listing.about.event_faq.restrooms.facilities.title': 'Toiletten und Einrichtungen',
  'screens.edit_listing.about.event_faq.restrooms.nursing.label': 'Still- oder Wickelraum',
  'screens.edit_listing.about.event_faq.restrooms.on_site.label': 'Toiletten vor Ort',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.hours_adusted':
    'Ja, die Zeiten können auf Anfrage angepasst werden',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.not_flexible':
    'Nein, die Zeiten sind nicht flexibel',
  'screens.edit_listing.about.event_faq.rules.flexible_hours.title':
    'Sind die buchbaren Zeiten flexibel?',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.loud_music_ends_by':
    'Laute Musik und Lärm müssen enden um',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.no_restrictions':
    'Keine Lärmbeschränkung während der Öffnungszeiten des Raums',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.residential_note_body':
    'Alle Feiern in {0} müssen vor 21:00 Uhr beginnen und bis spätestens 0:00 Uhr (Ortszeit) enden, einschließlich Auf- und Abbau.',
  'screens.edit_listing.about.event_faq.rules.quiet_hours.title':
    'Gibt es in diesem Raum Ruhezeiten?',
  'screens.edit_listing.about.event_faq.rules.related.flames': 'Offenes Feuer ist erlaubt',
  'screens.edit_listing.about.event_faq.rules.related.glitter': 'Konfetti und Glitzer sind erlaubt',
  'screens.edit_listing.about.event_faq.rules.related.hired_security':
    'Große Events erfordern einen Sicherheitsdienst',
  'screens.edit_listing.about.event_faq.rules.related.note':
    '{0} dürfen keine Events mit Ticketverkauf ausrichten.',
  'screens.edit_listing.about.event_faq.rules.related.other': 'Andere Event-Regeln',
  'screens.edit_listing.about.event_faq.rules.related.other.placeholder':
    'Bitte beschreibe weitere Regeln zu Event-Buchungen...',
  'screens.edit_listing.about.event_faq.rules.related.pets': 'Haustiere sind erlaubt',
  'screens.edit_listing.about.event_faq.rules.related.smoking': 'Rauchen ist erlaubt',
  'screens.edit_listing.about.event_faq.rules.related.ticketed_events':
    'Events mit Ticketverkauf sind erlaubt',
  'screens.edit_listing.about.event_faq.rules.related.title':
    'Regeln und Einschränkungen für Events',
  'screens.edit_listing.about.event_faq.rules.residential_spaces': 'Wohnungen',
  'screens.edit_listing.about.event_faq.rules.social_event_policy': 'Corvantia-Event-Richtlinie',
  'screens.edit_listing.about.event_faq.rules.social_event_policy_body':
    'Für alle Events gilt die {0}. Event-Regeln gehören zu deinen Hausregeln, denen Gäste zustimmen müssen.',
  'screens.edit_listing.about.event_faq.short_description': 'Kurze Beschreibung hinzufügen...',
  'screens.edit_listing.about.instant_book.description':
    'Erhalte mehr Buchungen, indem Gäste deinen Raum sofort buchen können. ',
  'screens.edit_listing.about.instant_book.radio_buttons.off.hint':
    'Alle Gäste müssen eine Buchungsanfrage senden.',
  'screens.edit_listing.about.instant_book.radio_buttons.off.title': 'Sofortbuchung aus',
  'screens.edit_listing.about.instant_book.radio_buttons.on.hint':
    'Gäste, die deine Hausregeln akzeptieren, können sofort buchen.',
  'screens.edit_listing.about.instant_book.radio_buttons.on.title': 'Sofortbuchung an',
  'screens.edit_listing.about.instant_book.title': 'Sofortbuchung',
  'screens.edit_listing.about.production_faq.electrical.description':
    'Bei Aufnahmen werden oft Geräte mit hohem Strombedarf genutzt, die leicht zugängliche Steckdosen brauchen.',
  'screens.edit_listing.about.production_faq.electrical.electrical_system_error_message':
    'Die Beschreibung der Elektrik muss mindestens 15 Zeichen lang sein',
  'screens.edit_listing.about.production_faq.electrical.input_placeholder': 'Die Elektrik ist...',
  'screens.edit_listing.about.production_faq.electrical.section_subTitle':
    'Zum Beispiel die Stromleistung des Raums, die Anzahl der Steckdosen und wo sich der Sicherungskasten befindet.',
  'screens.edit_listing.about.production_faq.electrical.section_title':
    'Beschreibe die Elektrik in deinem Raum',
  'screens.edit_listing.about.production_faq.electrical.switcher.circuit_breaker.title':
    'Haben Gäste Zugang zum Sicherungskasten?',
  'screens.edit_listing.about.production_faq.electrical.title': 'Elektrik',
  'screens.edit_listing.about.production_faq.lighting.description':
    'Licht ist bei Foto- und Videoaufnahmen besonders wichtig. Sag Gästen, was sie erwartet.',
  'screens.edit_listing.about.production_faq.lighting.error_message':
    'Die Beschreibung des Lichts muss mindestens 35 Zeichen lang sein',
  'screens.edit_listing.about.production_faq.lighting.input_placeholder': 'Das Licht ist...',
  'screens.edit_listing.about.production_faq.lighting.section_subTitle':
    'Zum Beispiel Vorhänge, wie sich das Tageslicht steuern lässt und wann es am hellsten ist.',
  'screens.edit_listing.about.production_faq.lighting.section_title':
    'Beschreibe das Licht in deinem Raum',
  'screens.edit_listing.about.production_faq.lighting.switcher.blocked_out.hintText':
    'Zum Beispiel mit Rollos oder Vorhängen.',
  'screens.edit_listing.about.production_faq.lighting.switcher.blocked_out.title':
    'Kann es abgedunkelt werden?',
  'screens.edit_listing.about.production_faq.lighting.switcher.natural_light.title':
    'Gibt es Tageslicht?',
  'screens.edit_listing.about.production_faq.lighting.title': 'Licht',
  'screens.edit_listing.about.production_faq.production_rules.description':
    'Sag Foto- und Videoteams, was in deinem Raum erlaubt ist und was nicht.',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.input_placeholder':
    'Möbel dürfen...',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.subTitle':
    'Zum Beispiel: Wanddeko darf abgenommen, Möbel dürfen nicht aus dem Gebäude gebracht werden.',
  'screens.edit_listing.about.production_faq.production_rules.section.furniture_decorations.title':
    'Beschreibe deine Regeln zum Umstellen von Möbeln oder Deko.',
  'screens.edit_listing.about.production_faq.production_rules.switcher.allow_nudity.title':
    'Erlaubst du Nacktheit?',
  'screens.edit_listing.about.production_faq.production_rules.switcher.furniture_decorations.title':
    'Dürfen Möbel oder Deko umgestellt werden?',
  'screens.edit_listing.about.production_faq.production_rules.switcher.smoke_machines.title':
    'Dürfen Nebelmaschinen verwendet werden?',
  'screens.edit_listing.about.production_faq.production_rules.title': 'Produktionsregeln',
  'screens.edit_listing.about.production_faq.rules.decoration_error_message':
    'Die Regeln zum Umstellen von Deko müssen mindestens 3 Zeichen lang sein',
  'screens.edit_listing.about.production_faq.rules.insurance_error_message':
    'Die Beschreibung der Versicherungsanforderungen muss mindestens 3 Zeichen lang sein',
  'screens.edit_listing.about.production_faq.sound.description':
    'Bei vielen Videodrehs wird in deinem Raum auch Ton aufgenommen. Beschreibe, wie laut es dort ist.',
  'screens.edit_listing.about.production_faq.sound.error_message':
    'Die Beschreibung des Tons muss mindestens 15 Zeichen lang sein',
  'screens.edit_listing.about.production_faq.sound.input_placeholder': 'Die Geräuschkulisse ist...',
  'screens.edit_listing.about.production_faq.sound.section_subTitle':
    'Zum Beispiel Lärm von Nachbarn, belebten Straßen oder das Summen von Geräten.',
  'screens.edit_listing.about.production_faq.sound.section_title':
    'Beschreibe die Umgebungsgeräusche in deinem Raum',
  'screens.edit_listing.about.production_faq.sound.switcher.soundproofed.title':
    'Ist dein Raum schallgedämmt?',
  'screens.edit_listing.about.production_faq.sound.title': 'Ton',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.elevator.title':
    'Aufzug',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.freight_elevator.title':
    'Lastenaufzug',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.ground_floor.title':
    'Erdgeschoss',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.stairs.title':
    'Treppen',
  'screens.edit_listing.about.production_faq.space_access.checkbox_list.space_accessed.subtitle':
    'Wähle alles Zutreffende aus',
  'screens.edit_listing.about.production_faq.space_access.checkbox_list.space_accessed.title':
    'Wie gelangt man in deinen Raum?',
  'screens.edit_listing.about.production_faq.space_access.crew_talent_error_message':
    'Die Beschreibung des Bereichs für Crew und Darsteller muss mindestens 3 Zeichen lang sein',
  'screens.edit_listing.about.production_faq.space_access.description':
    'Bei Video- und Fotoaufnahmen wird oft schweres Equipment entladen. Teams möchten deshalb wissen, wie dein Raum aufgeteilt ist.',
  'screens.edit_listing.about.production_faq.space_access.equipment_error_message':
    'Die Beschreibung zum Equipment muss mindestens 15 Zeichen lang sein',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.input_placeholder':
    'Für die Crew gibt es...',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.subtitle':
    'Bei Aufnahmen wird oft ein Bereich für Make-up, Garderobe usw. gebraucht.',
  'screens.edit_listing.about.production_faq.space_access.input.crew_talent.title':
    'Bereich für Crew und Darsteller',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.input_placeholder':
    'Die Ladezone ist...',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.subtitle':
    'Beschreibe, wie Equipment in den Raum gebracht werden kann.',
  'screens.edit_listing.about.production_faq.space_access.input.equipment.title':
    'Equipment be- und entladen',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.input_placeholder':
    'Folgende Räume sind...',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.subtitle':
    'Beschreibe Bereiche oder Räume, die Gäste während der Buchung nicht nutzen dürfen.',
  'screens.edit_listing.about.production_faq.space_access.input.off_limit_areas.title':
    'Gesperrte Bereiche',
  'screens.edit_listing.about.production_faq.space_access.off_limit_error_message':
    'Die Beschreibung der gesperrten Bereiche muss mindestens 3 Zeichen lang sein',
  'screens.edit_listing.about.production_faq.space_access.switcher.exterior_usage.hintText':
    'Darf das Gebäude von außen gefilmt oder fotografiert werden?',
  'screens.edit_listing.about.production_faq.space_access.switcher.exterior_usage.title':
    'Außenaufnahmen des Gebäudes',
  'screens.edit_listing.about.production_faq.space_access.title': 'Zugang zum Raum',
  'screens.edit_listing.about.production_faq.title': 'Produktions-FAQ',
  'screens.edit_listing.about.security_devices.description':
    'Beschreibe alle Geräte, die Video, Ton oder Standbilder aufnehmen.',
  'screens.edit_listing.about.security_devices.input_error':
    'Beschreibung der Geräte erforderlich.',
  'screens.edit_listing.about.security_devices.input_placeholder': 'Geräte hinzufügen...',
  'screens.edit_listing.about.security_devices.section_subTitle':
    'Zum Beispiel welche Geräte es im Raum gibt, wo sie sich befinden und ob sie an oder aus sind. ',
  'screens.edit_listing.about.security_devices.section_themed_message':
    'Aufnahmegeräte in Badezimmern oder Umkleiden verstoßen gegen die ',
  'screens.edit_listing.about.security_devices.section_title': 'Beschreibe deine Geräte',
  'screens.edit_listing.about.security_devices.switcher_label': 'Kameras und Aufnahmegeräte',
  'screens.edit_listing.about.security_devices.title': 'Sicherheitsgeräte',
  'screens.edit_listing.about.size.description':
    'Gib an, wie viel Fläche Gäste während ihrer Buchung nutzen können. ',
  'screens.edit_listing.about.size.input_description': 'Gib nur die nutzbare Fläche an.',
  'screens.edit_listing.about.size.input_error': 'Die Größe der nutzbaren Fläche ist erforderlich.',
  'screens.edit_listing.about.size.input_title.sqft': 'Quadratfuß',
  'screens.edit_listing.about.size.input_title.sqm': 'Quadratmeter',
  'screens.edit_listing.about.size.title': 'Größe',
  'screens.edit_listing.about.title.description':
    'Wähle einen Titel, der das Interesse der Gäste weckt und deinen Raum beschreibt. ',
  'screens.edit_listing.about.title.input_error':
    'Der Titel deines Inserats muss mindestens 1 Zeichen lang sein.',
  'screens.edit_listing.about.title.title': 'Titel',
  'screens.edit_listing.buttons.help': 'Hilfe',
  'screens.edit_listing.buttons.learn_more': 'Mehr erfahren',
  'screens.edit_listing.error_alert.title': 'Fehler beim Speichern',
  'screens.edit_listing.help.about.description.label.do_not_include': 'Nicht angeben:',
  'screens.edit_listing.help.about.description.label.questions': 'Beantworte Fragen wie:',
  'screens.edit_listing.help.about.description.link.example_description': 'Beispielbeschreibung',
  'screens.edit_listing.help.about.description.text.contact_information': 'Kontaktdaten',
  'screens.edit_listing.help.about.description.text.do_not_include':
    'Gib weder Telefonnummer, Namen des Lokals, Adresse oder E-\u2060Mail-Adresse noch Links zu deiner Website an.',
  'screens.edit_listing.help.about.description.text.what_activities':
    'Für welche Aktivitäten eignet sich dein Raum?',
  'screens.edit_listing.help.about.description.text.what_layout_of_space':
    'Wie ist der Raum aufgeteilt und wie lassen sich die Bereiche nutzen?',
  'screens.edit_listing.help.about.description.text.what_unique_features':
    'Welche Besonderheiten oder Ausstattung hat dein Raum?',
  'screens.edit_listing.help.about.description.title': 'Beschreibung',
  'screens.edit_listing.help.about.size.description.sqft':
    'Wenn dein Raum 2.000 ft² groß ist, Gäste aber einen Konferenzraum mit 500 ft² buchen, gibst du „500“ ein.',
  'screens.edit_listing.help.about.size.description.sqm':
    'Wenn dein Raum 2.000 m² groß ist, Gäste aber einen Konferenzraum mit 500 m² buchen, gibst du „500“ ein.',
  'screens.edit_listing.help.about.size.label': 'Beispiel für nutzbare Fläche',
  'screens.edit_listing.help.about.size.title': 'Größe',
  'screens.edit_listing.help.about.title.label': 'Versuche, Folgendes zu nennen:',
  'screens.edit_listing.help.about.title.text.downtown': 'Loft in der Innenstadt mit Skyline-Blick',
  'screens.edit_listing.help.about.title.text.example': 'Beispiel:',
  'screens.edit_listing.help.about.title.text.industrial': '„industriell, rustikal, geräumig“',
  'screens.edit_listing.help.about.title.text.location_of_space': 'Lage deines Raums',
  'screens.edit_listing.help.about.title.text.loft': '„Loft, Studio, Tanzsaal, Penthouse“',
  'screens.edit_listing.help.about.title.text.type_of_space': 'Die Art des Raums',
  'screens.edit_listing.help.about.title.text.unique_adjectives': 'Besondere Adjektive',
  'screens.edit_listing.help.about.title.text.urban': '„urban, zentral, am Hafen“',
  'screens.edit_listing.help.about.title.title': 'Titel',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.building':
    'Infos zum Zugang (Klingel, Türcode, Wohnungs- oder Büronummer)',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.description.example':
    'Wir sind an der Ecke Lindenstraße und Gartenweg, gegenüber der Post. Klingle bei Nummer 12 und frage nach Sam. Fahre mit dem Aufzug in den 3. Stock, Wohnung 302.',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.directions':
    'Wegbeschreibung zu deinem Raum',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.label.example': 'Beispiel:',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.label.try_to_include':
    'Versuche zu nennen:',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.stair':
    'Zugang über Treppe oder Aufzug',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.title': 'Infos zur Ankunft',
  'screens.edit_listing.help.pricing.discounts.description':
    'Wenn dein Stundenpreis 100 $ beträgt und dein Rabatt bei 20 % liegt.',
  'screens.edit_listing.help.pricing.discounts.discount': 'Rabatt',
  'screens.edit_listing.help.pricing.discounts.hrs': 'h',
  'screens.edit_listing.help.pricing.discounts.label': 'Beispiel',
  'screens.edit_listing.help.pricing.discounts.title':
    'Wie wird der Rabatt ab 8 Stunden berechnet?',
  'screens.edit_listing.help.pricing.discounts.total': 'Gesamt',
  'screens.edit_listing.help.rules.cancellation_policy.description':
    'Für alle Buchungen gilt Corvantias Kulanzfrist: volle Erstattung bei Stornierung innerhalb von 24 Stunden nach Erhalt der Buchungsbestätigung, jedoch spätestens 48 Stunden vor Beginn des Events.',
  'screens.edit_listing.help.rules.cancellation_policy.title': 'Kulanzfrist',
  'screens.edit_listing.help.rules.house_rules.do_not_include.cleaning.description.basic_cleaning':
    'Für die normale Reinigung ist der Gastgeber verantwortlich.',
  'screens.edit_listing.help.rules.house_rules.do_not_include.cleaning.title': 'Reinigungsgebühr ',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.corvantia_bookings':
    'Für Corvantia-Buchungen gilt unsere',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.do_not_paste':
    'Füge weder deinen Vertrag noch Stornierungs- oder Haftungsbedingungen ein.',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.description.service_agreement':
    'Servicevereinbarung',
  'screens.edit_listing.help.rules.house_rules.do_not_include.contracts.title': 'Verträge ',
  'screens.edit_listing.help.rules.house_rules.example_rules.catering':
    'Externes Catering ist erlaubt',
  'screens.edit_listing.help.rules.house_rules.example_rules.no_alcohol':
    'Kein Alkohol nach 20 Uhr',
  'screens.edit_listing.help.rules.house_rules.example_rules.no_smoking':
    'Rauchen im Gebäude verboten',
  'screens.edit_listing.help.rules.house_rules.label.do_not_include': 'Nicht angeben:',
  'screens.edit_listing.help.rules.house_rules.label.example_rules': 'Beispielregeln:',
  'screens.edit_listing.help.rules.house_rules.title': 'Hausregeln',
  'screens.edit_listing.hints.hidden_until_booked': 'Bis zur Buchung verborgen',
  'screens.edit_listing.info_for_guests.arrival_instructions.description':
    'Hilf deinen Gästen und ihren Teilnehmern, deinen Raum zu finden und zu betreten. ',
  'screens.edit_listing.info_for_guests.arrival_instructions.input_placeholder':
    'Bei deiner Ankunft...',
  'screens.edit_listing.info_for_guests.arrival_instructions.title': 'Infos zur Ankunft',
  'screens.edit_listing.info_for_guests.parking.checkbox_title': 'Wähle alles Zutreffende aus',
  'screens.edit_listing.info_for_guests.parking.description':
    'Hilf deinen Gästen und ihren Teilnehmern, in der Nähe deines Raums gut zu parken.',
  'screens.edit_listing.info_for_guests.parking.description_error_message':
    'Die Beschreibung der Parkplätze muss mindestens 35 Zeichen lang sein',
  'screens.edit_listing.info_for_guests.parking.free_onsite': 'Kostenlose Parkplätze vor Ort',
  'screens.edit_listing.info_for_guests.parking.free_street': 'Kostenlose Parkplätze an der Straße',
  'screens.edit_listing.info_for_guests.parking.input_placeholder': 'Parkplätze hinzufügen...',
  'screens.edit_listing.info_for_guests.parking.metered_street': 'Parkplätze mit Parkuhr',
  'screens.edit_listing.info_for_guests.parking.nearby_lot': 'Parkplatz in der Nähe',
  'screens.edit_listing.info_for_guests.parking.paid_onsite': 'Kostenpflichtige Parkplätze vor Ort',
  'screens.edit_listing.info_for_guests.parking.section_sub_title':
    'Zum Beispiel Parkplätze vor Ort oder in der Nähe und wie schwierig das Parken an der Straße ist.',
  'screens.edit_listing.info_for_guests.parking.section_themed_message':
    'Öffentlich sichtbar. Gib keine privaten Informationen an.',
  'screens.edit_listing.info_for_guests.parking.section_title':
    'Beschreibe die verfügbaren Parkmöglichkeiten',
  'screens.edit_listing.info_for_guests.parking.switcher_label':
    'Parkmöglichkeiten an oder nahe deinem Raum',
  'screens.edit_listing.info_for_guests.parking.title': 'Parkplätze',
  'screens.edit_listing.info_for_guests.parking.valet': 'Parkservice',
  'screens.edit_listing.info_for_guests.wifi.description':
    'Teile deine WLAN-Daten, damit deine Gäste leicht online gehen können.',
  'screens.edit_listing.info_for_guests.wifi.title': 'WLAN',
  'screens.edit_listing.pricing.attendee_pricing.attendees': 'Teilnehmer',
  'screens.edit_listing.pricing.attendee_pricing.button.add_tier': 'Preisstufe hinzufügen',
  'screens.edit_listing.pricing.attendee_pricing.button.edit': 'Bearbeiten',
  'screens.edit_listing.pricing.attendee_pricing.description':
    'Füge je nach Teilnehmerzahl einen Aufpreis hinzu. ',
  'screens.edit_listing.pricing.attendee_pricing.error_message.invalid_tier':
    'Bitte prüfe deine Preisstufen. Jede muss dort beginnen, wo die vorherige endet.',
  'screens.edit_listing.pricing.attendee_pricing.extra_charge': 'Aufpreis',
  'screens.edit_listing.pricing.attendee_pricing.hr': 'Std.',
  'screens.edit_listing.pricing.attendee_pricing.max_guests': 'Max. Gäste: {0}',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.description':
    'Lege fest, für wie viele Gäste dein Raum höchstens angefragt werden kann.',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.input_error':
    'Die Höchstzahl muss mindestens 2 betragen.',
  'screens.edit_listing.pricing.attendee_pricing.maximum_guests.title': 'Maximale Gästezahl',
  'screens.edit_listing.pricing.attendee_pricing.no_extra_charge': 'Keiner',
  'screens.edit_listing.pricing.attendee_pricing.title': 'Preise nach Teilnehmerzahl',
  'screens.edit_listing.pricing.calendar_pricing.add_new_rate.title': 'Neuen Preis hinzufügen',
  'screens.edit_listing.pricing.calendar_pricing.alert.delete_rate.message':
    'Kalenderpreis löschen?',
  'screens.edit_listing.pricing.calendar_pricing.alert.delete_rate.title': 'Kalenderpreis',
  'screens.edit_listing.pricing.calendar_pricing.buttons.add_calendar_rate':
    'Kalenderpreis hinzufügen',
  'screens.edit_listing.pricing.calendar_pricing.description':
    'Füge Preise für bestimmte Tage und Zeiten hinzu (z. B. für Wochenenden oder Abende unter der Woche).',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.delete': 'Löschen',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.label.apply_to_days':
    'Gilt an diesen Tagen',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.label.apply_to_times':
    'Gilt zu diesen Zeiten',
  'screens.edit_listing.pricing.calendar_pricing.edit_rating.title': 'Preis bearbeiten',
  'screens.edit_listing.pricing.calendar_pricing.label.all_day': 'Ganztägig',
  'screens.edit_listing.pricing.calendar_pricing.label.everyday': 'Täglich',
  'screens.edit_listing.pricing.calendar_pricing.label.friday': 'Fr',
  'screens.edit_listing.pricing.calendar_pricing.label.monday': 'Mo',
  'screens.edit_listing.pricing.calendar_pricing.label.saturday': 'Sa',
  'screens.edit_listing.pricing.calendar_pricing.label.sunday': 'So',
  'screens.edit_listing.pricing.calendar_pricing.label.thursday': 'Do',
  'screens.edit_listing.pricing.calendar_pricing.label.tuesday': 'Di',
  'screens.edit_listing.pricing.calendar_pricing.label.wednesday': 'Mi',
  'screens.edit_listing.pricing.calendar_pricing.label.weekdays': 'Mo–Fr',
  'screens.edit_listing.pricing.calendar_pricing.label.weekends': 'Am Wochenende',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.end_after_start':
    'Die Endzeit muss nach der Startzeit liegen',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.gone':
    'Diesen Preis gibt es nicht mehr.',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.rates_conflicts':
    'Dieser Preis überschneidet sich mit Preisen am: ',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.error_message.select_day':
    'Wähle mindestens einen Tag',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_description.hourly_rate':
    'Der Grundpreis pro Stunde ist der Mindestpreis, um einen Raum auf Corvantia eine Stunde lang zu buchen. Deine Auszahlung enthält diesen Grundpreis abzüglich unserer üblichen Servicegebühr.',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_error.hourly_rate':
    'Gib einen Stundenpreis ein',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_error.title': 'Gib einen Titel ein',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_placeholder.hourly_rate': '0,00',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_placeholder.title':
    'Z. B. Wochenendpreis, Abendpreis',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_title.hourly_rate':
    'Grundpreis pro Stunde',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.input_title.title': 'Titel',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_error.invalid_time':
    'Start- und Endzeit sind ungültig. Bitte prüfe die eingegebene Zeit',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_label.ends': 'Ende',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.time_label.starts': 'Beginn',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.after': 'Ab einer Uhrzeit',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.all_day': 'Ganztägig',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.times.custom_time': 'Eigene Zeiten',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.friday': 'F',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.monday': 'M',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.saturday': 'S',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.sunday': 'S',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.thursday': 'D',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.tuesday': 'D',
  'screens.edit_listing.pricing.calendar_pricing.new_rate.weekdays.wednesday': 'M',
  'screens.edit_listing.pricing.calendar_pricing.title': 'Kalenderpreise',
  'screens.edit_listing.pricing.cleaning_fee.additional.input_error':
    'Bitte gib einen gültigen Preis ein.',
  'screens.edit_listing.pricing.cleaning_fee.additional.input_placeholder': '0,00',
  'screens.edit_listing.pricing.cleaning_fee.description':
    'Du bist nach jeder Buchung für die Reinigung verantwortlich. Für die Kosten kannst du eine Gebühr verlangen. ',
  'screens.edit_listing.pricing.cleaning_fee.radio_buttons.additional': 'Zusätzliche Gebühr',
  'screens.edit_listing.pricing.cleaning_fee.radio_buttons.included': 'Im Stundenpreis enthalten',
  'screens.edit_listing.pricing.cleaning_fee.title': 'Reinigungsgebühr',
  'screens.edit_listing.pricing.discounts.description':
    'Motiviere Gäste mit einem Rabatt zu längeren Buchungen.',
  'screens.edit_listing.pricing.discounts.info': 'Wie wird das berechnet?',
  'screens.edit_listing.pricing.discounts.input_error': 'Muss zwischen 0 und 100 % liegen.',
  'screens.edit_listing.pricing.discounts.input_placeholder': '15',
  'screens.edit_listing.pricing.discounts.title': 'Rabatt ab 8 Stunden',
  'screens.edit_listing.pricing.hourly_rate.description':
    'Der Grundpreis pro Stunde ist der Mindestpreis, um einen Raum auf Corvantia eine Stunde lang zu buchen. Deine Auszahlung enthält diesen Grundpreis abzüglich unserer üblichen Servicegebühr.',
  'screens.edit_listing.pricing.hourly_rate.input_error': 'Bitte gib einen gültigen Preis ein.',
  'screens.edit_listing.pricing.hourly_rate.input_placeholder': '0,00',
  'screens.edit_listing.pricing.hourly_rate.title': 'Grundpreis pro Stunde',
  'screens.edit_listing.rules.age_requirements.description':
    'Lege ein Mindestalter fest. Meist haben nur Lokale mit Alkoholausschank eine Altersgrenze.',
  'screens.edit_listing.rules.age_requirements.radio_buttons.ages': 'Ab {0}',
  'screens.edit_listing.rules.age_requirements.radio_buttons.all_ages': 'Kein Mindestalter',
  'screens.edit_listing.rules.age_requirements.title': 'Mindestalter',
  'screens.edit_listing.rules.cancellation_policy.description':
    'Für alle Bedingungen gilt Corvantias Kulanzfrist. ',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.hint':
    'Volle Erstattung des Buchungspreises (inkl. Gebühren) bis 7 Tage vor Beginn des Events.\nDanach 50 % Erstattung (ohne Gebühren) bis 24 Stunden vor Beginn des Events.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.message':
    'Flexible Bedingungen bringen mehr Buchungen',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.flexible.title': 'Flexibel',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_30_day.hint':
    'Volle Erstattung des Buchungspreises (inkl. Gebühren) bis 30 Tage vor Beginn des Events.\nDanach 50 % Erstattung (ohne Gebühren) bis 7 Tage vor Beginn des Events.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_30_day.title':
    'Standard 30 Tage',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_90_day.hint':
    'Volle Erstattung des Buchungspreises (inkl. Gebühren) bis 90 Tage vor Beginn des Events.\nDanach 50 % Erstattung (ohne Gebühren) bis 14 Tage vor Beginn des Events.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.standard_90_day.title':
    'Standard 90 Tage',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.hint':
    'Volle Erstattung des Buchungspreises (inkl. Gebühren) bis 24 Stunden vor Beginn des Events.',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.message':
    'Flexible Bedingungen bringen mehr Buchungen',
  'screens.edit_listing.rules.cancellation_policy.radio_buttons.very_flexible.title':
    'Sehr flexibel',
  'screens.edit_listing.rules.cancellation_policy.title': 'Stornierungs­bedingungen',
  'screens.edit_listing.rules.host_rules.description':
    'Nenne alle Regeln, was Gäste in deinem Raum dürfen und was nicht. ',
  'screens.edit_listing.rules.host_rules.input_placeholder': 'Hausregeln hinzufügen..',
  'screens.edit_listing.rules.host_rules.title': 'Hausregeln',
  'screens.edit_listing.rules.maximum_guests.description':
    'Lege fest, für wie viele Gäste dein Raum höchstens angefragt werden kann. ',
  'screens.edit_listing.rules.maximum_guests.input_error': 'Eine Höchstzahl ist erforderlich.',
  'screens.edit_listing.rules.maximum_guests.input_placeholder': '20',
  'screens.edit_listing.rules.maximum_guests.title': 'Maximale Gästezahl',
  'screens.edit_listing.rules.minimum_hours.description':
    'Schlage eine Mindestdauer vor, die Gäste in deinem Inserat sehen. ',
  'screens.edit_listing.rules.minimum_hours.input_error': 'Muss zwischen 1 und 12 Stunden liegen.',
  'screens.edit_listing.rules.minimum_hours.input_placeholder': '3',
  'screens.edit_listing.rules.minimum_hours.title': 'Mindestdauer',
  'screens.edit_listing.subtitle.listing_type.events': 'Events',
  'screens.edit_listing.subtitle.listing_type.meeting': 'Besprechung',
  'screens.edit_listing.subtitle.listing_type.meetings': 'Besprechungen',
  'screens.edit_listing.subtitle.listing_type.production': 'Produktion',
  'screens.edit_listing.subtitle.listing_type.productions': 'Produktionen',
}
