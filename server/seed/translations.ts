/*
 * Translates the English texts that this server sends, with the English text itself as the key.
 * `createTranslator` takes a locale and returns a function that looks up one text at a time:
 * "en-GB" reads the small British table, and other locales read the large one by their first two
 * letters. Whatever isn't found comes back unchanged, so a missing entry shows up as English and
 * not as an error. For "es-MX", "Chairs" becomes "Sillas"; for "en-US" it stays "Chairs", because
 * English has no place in the list of languages.
 */
import { listingTranslations } from './listingTranslations'

/**
 * The position of a language here is the position of its text in each translation, so this order
 * and that of the `Translations` tuple must stay the same. "fr-CA" is cut to "fr" and reads index
 * 2. A language that isn't listed gives index -1, which finds nothing in the tuple, and the
 * English text is used. A further language needs an entry here, a longer tuple and a text in every
 * row, including those in `listingTranslations`.
 */
const languages = ['de', 'es', 'fr']

/** German, Spanish and French translations, by the English text of this server. */
export type Translations = Record<string, [string, string, string] | undefined>

/** Texts that differ in British English. */
const british: Record<string, string | undefined> = {
  'Freight Elevators': 'Freight lifts',
  Restrooms: 'Toilets',
}

/**
 * Keys must equal the English text to the letter, punctuation included. The policy names, their
 * descriptions and the rules for social events come from policies.ts, so a sentence reworded there
 * needs its key changed here too, or it silently stays English. The entries of
 * `listingTranslations` come first, so a key that is repeated below replaces the one from there. A
 * key has one translation wherever it is shown; texts that need different words must differ in
 * English, as "Parking" and "Parking Space(s)" do. Words that are the same in another language,
 * such as "Monitor" in German, are still written out, since each row needs three texts.
 */
const translations: Translations = {
  ...listingTranslations,
  Bar: ['Bar', 'Barra de bar', 'Bar'],
  'Blackout blinds': ['Verdunkelungsrollos', 'Estores opacos', 'Stores occultants'],
  Chairs: ['Stühle', 'Sillas', 'Chaises'],
  Coffee: ['Kaffee', 'Café', 'Café'],
  'Dressing Room': ['Umkleide', 'Vestuario', 'Loge'],
  Fireplace: ['Kamin', 'Chimenea', 'Cheminée'],
  'Freight Elevators': ['Lastenaufzüge', 'Montacargas', 'Monte-charges'],
  'Green Screen': ['Greenscreen', 'Croma', 'Fond vert'],
  Grill: ['Grill', 'Barbacoa', 'Barbecue'],
  Kitchen: ['Küche', 'Cocina', 'Cuisine'],
  'Lighting Equipment': ['Lichttechnik', 'Equipo de iluminación', 'Matériel d’éclairage'],
  'Loading dock': ['Laderampe', 'Muelle de carga', 'Quai de chargement'],
  Monitor: ['Monitor', 'Monitor', 'Écran d’ordinateur'],
  'Natural Light': ['Tageslicht', 'Luz natural', 'Lumière naturelle'],
  'Outdoor Area': ['Außenbereich', 'Zona exterior', 'Espace extérieur'],
  'Parking Space(s)': ['Parkplätze', 'Plaza(s) de aparcamiento', 'Place(s) de parking'],
  'Patio heaters': ['Heizstrahler', 'Estufas de exterior', 'Chauffages de terrasse'],
  Pool: ['Pool', 'Piscina', 'Piscine'],
  Projector: ['Projektor', 'Proyector', 'Projecteur'],
  Restrooms: ['Toiletten', 'Aseos', 'Toilettes'],
  Soundproof: ['Schalldicht', 'Insonorizado', 'Insonorisé'],
  Speakers: ['Lautsprecher', 'Altavoces', 'Enceintes'],
  Stage: ['Bühne', 'Escenario', 'Scène'],
  'Street level access': ['Ebenerdiger Zugang', 'Acceso a pie de calle', 'Accès de plain-pied'],
  Tables: ['Tische', 'Mesas', 'Tables'],
  'Video Equipment': ['Videotechnik', 'Equipo de vídeo', 'Matériel vidéo'],
  View: ['Aussicht', 'Vistas', 'Vue'],
  'Wardrobe Rack': ['Kleiderständer', 'Perchero', 'Portant à vêtements'],
  'Wheelchair Accessible': [
    'Rollstuhlgerecht',
    'Accesible en silla de ruedas',
    'Accessible en fauteuil roulant',
  ],
  'White Backdrop': ['Weißer Hintergrund', 'Fondo blanco', 'Fond blanc'],
  Whiteboard: ['Whiteboard', 'Pizarra blanca', 'Tableau blanc'],
  WiFi: ['WLAN', 'Wifi', 'Wi-Fi'],

  'Food and drinks': ['Speisen und Getränke', 'Comida y bebida', 'Repas et boissons'],
  Catering: ['Catering', 'Catering', 'Traiteur'],
  'Coffee and tea': ['Kaffee und Tee', 'Café y té', 'Café et thé'],
  'Bar service': ['Barservice', 'Servicio de bar', 'Service de bar'],
  Snacks: ['Snacks', 'Aperitivos', 'En-cas'],
  Staffing: ['Personal', 'Personal', 'Personnel'],
  'Event manager': ['Eventleitung', 'Coordinación del evento', 'Coordination de l’événement'],
  Assistant: ['Assistenz', 'Asistencia', 'Assistance'],
  Security: ['Sicherheitsdienst', 'Seguridad', 'Sécurité'],
  Bartender: ['Barkeeper', 'Camarero de barra', 'Barman'],
  'Party add-ons': ['Party-Extras', 'Extras para fiestas', 'Extras pour la fête'],
  Decoration: ['Dekoration', 'Decoración', 'Décoration'],
  Games: ['Spiele', 'Juegos', 'Jeux'],
  'Photo booth': ['Fotobox', 'Fotomatón', 'Photomaton'],
  Furniture: ['Möbel', 'Mobiliario', 'Mobilier'],
  'Lounge set': ['Loungemöbel', 'Sofás y sillones', 'Salon'],
  'Table settings': ['Tischausstattung', 'Menaje', 'Arts de la table'],
  Linen: ['Tischwäsche', 'Mantelería', 'Linge de table'],
  Glasses: ['Gläser', 'Vasos y copas', 'Verres'],
  'Plates and cutlery': ['Teller und Besteck', 'Platos y cubiertos', 'Assiettes et couverts'],
  'AV equipment': ['AV-Technik', 'Equipo audiovisual', 'Matériel audiovisuel'],
  'Sound system': ['Tonanlage', 'Equipo de sonido', 'Sonorisation'],
  Screen: ['Leinwand', 'Pantalla', 'Écran'],
  'Production equipment': ['Produktionstechnik', 'Equipo de producción', 'Matériel de tournage'],
  Lighting: ['Licht', 'Iluminación', 'Éclairage'],
  Backdrops: ['Hintergründe', 'Fondos', 'Fonds'],
  Grip: ['Stative und Halterungen', 'Soportes', 'Pieds et supports'],
  'Office supplies': ['Büromaterial', 'Material de oficina', 'Fournitures de bureau'],
  'Workshop kit': ['Moderationskoffer', 'Material para talleres', 'Kit d’atelier'],
  'Extra space': ['Zusätzliche Fläche', 'Espacio adicional', 'Espace supplémentaire'],
  Room: ['Raum', 'Sala', 'Salle'],
  Terrace: ['Terrasse', 'Terraza', 'Terrasse'],
  Parking: ['Parkplätze', 'Aparcamiento', 'Stationnement'],
  Car: ['Auto', 'Coche', 'Voiture'],
  'Van or truck': ['Transporter oder Lkw', 'Furgoneta o camión', 'Fourgon ou camion'],
  'Drop-offs and deliveries': ['Lieferungen', 'Entregas', 'Livraisons'],
  'Early delivery': ['Frühe Lieferung', 'Entrega anticipada', 'Livraison anticipée'],
  Storage: ['Lagerung', 'Almacenamiento', 'Stockage'],
  Experiences: ['Erlebnisse', 'Experiencias', 'Expériences'],
  Class: ['Kurs', 'Clase', 'Cours'],
  Tasting: ['Verkostung', 'Cata', 'Dégustation'],
  Performance: ['Auftritt', 'Actuación', 'Spectacle'],
  Other: ['Sonstiges', 'Otros', 'Autre'],

  Color: ['Farbe', 'Color', 'Couleur'],
  White: ['Weiß', 'Blanco', 'Blanc'],
  Green: ['Grün', 'Verde', 'Vert'],
  'Warm tones': ['Warme Töne', 'Tonos cálidos', 'Tons chauds'],
  Style: ['Stil', 'Estilo', 'Style'],
  Minimalist: ['Minimalistisch', 'Minimalista', 'Minimaliste'],
  Rustic: ['Rustikal', 'Rústico', 'Rustique'],
  Industrial: ['Industriell', 'Industrial', 'Industriel'],
  Feature: ['Merkmal', 'Característica', 'Particularité'],
  'Large windows': ['Große Fenster', 'Ventanales', 'Grandes fenêtres'],
  'String lights': ['Lichterketten', 'Guirnaldas de luces', 'Guirlandes lumineuses'],
  'Long table': ['Lange Tafel', 'Mesa larga', 'Grande table'],
  'Space type': ['Art des Raums', 'Tipo de espacio', 'Type de lieu'],
  Indoors: ['Drinnen', 'Interior', 'Intérieur'],
  Outdoors: ['Draußen', 'Exterior', 'Extérieur'],
  'Open air and roof': ['Freiluft und Dach', 'Aire libre y azotea', 'Plein air et toit'],

  'Very flexible': ['Sehr flexibel', 'Muy flexible', 'Très flexible'],
  Flexible: ['Flexibel', 'Flexible', 'Flexible'],
  'Standard 30 day': ['Standard 30 Tage', 'Estándar de 30 días', 'Standard 30 jours'],
  'Standard 90 day': ['Standard 90 Tage', 'Estándar de 90 días', 'Standard 90 jours'],
  'Guests may cancel until 24 hours before the event start time for a full refund.': [
    'Bis 24 Stunden vor Beginn können Gäste gegen volle Erstattung stornieren.',
    'Los clientes pueden cancelar con reembolso íntegro hasta 24 horas antes del inicio.',
    'Les clients peuvent annuler jusqu’à 24 heures avant le début et sont remboursés intégralement.',
  ],
  'Guests may cancel until 7 days before the event start time for a full refund, and until 24 hours before it for half of what they have paid, without processing fees.':
    [
      'Bis 7 Tage vor Beginn können Gäste gegen volle Erstattung stornieren, bis 24 Stunden vorher erhalten sie die Hälfte des gezahlten Betrags ohne Bearbeitungsgebühren.',
      'Los clientes pueden cancelar con reembolso íntegro hasta 7 días antes del inicio, y recuperan la mitad de lo pagado, sin los gastos de gestión, hasta 24 horas antes.',
      'Les clients peuvent annuler jusqu’à 7 jours avant le début et sont remboursés intégralement, puis de la moitié du montant payé, hors frais de service, jusqu’à 24 heures avant.',
    ],
  'Guests may cancel until 30 days before the event start time for a full refund, and until 7 days before it for half of what they have paid, without processing fees.':
    [
      'Bis 30 Tage vor Beginn können Gäste gegen volle Erstattung stornieren, bis 7 Tage vorher erhalten sie die Hälfte des gezahlten Betrags ohne Bearbeitungsgebühren.',
      'Los clientes pueden cancelar con reembolso íntegro hasta 30 días antes del inicio, y recuperan la mitad de lo pagado, sin los gastos de gestión, hasta 7 días antes.',
      'Les clients peuvent annuler jusqu’à 30 jours avant le début et sont remboursés intégralement, puis de la moitié du montant payé, hors frais de service, jusqu’à 7 jours avant.',
    ],
  'Guests may cancel until 90 days before the event start time for a full refund, and until 14 days before it for half of what they have paid, without processing fees.':
    [
      'Bis 90 Tage vor Beginn können Gäste gegen volle Erstattung stornieren, bis 14 Tage vorher erhalten sie die Hälfte des gezahlten Betrags ohne Bearbeitungsgebühren.',
      'Los clientes pueden cancelar con reembolso íntegro hasta 90 días antes del inicio, y recuperan la mitad de lo pagado, sin los gastos de gestión, hasta 14 días antes.',
      'Les clients peuvent annuler jusqu’à 90 jours avant le début et sont remboursés intégralement, puis de la moitié du montant payé, hors frais de service, jusqu’à 14 jours avant.',
    ],

  'Tell the host about everybody who comes, and sell no tickets at the door.': [
    'Sag dem Gastgeber, wer alles kommt, und verkaufe keine Karten an der Tür.',
    'Informa al anfitrión de todas las personas que vendrán y no vendas entradas en la puerta.',
    'Annoncez à l’hôte toutes les personnes qui viennent, et ne vendez pas de billets à l’entrée.',
  ],
  'Keep the music at the level that the host has set, and outside turn it off at ten in the evening.':
    [
      'Halte dich an die Lautstärke, die der Gastgeber vorgibt, und schalte die Musik im Freien um 22 Uhr aus.',
      'Mantén la música al volumen que haya fijado el anfitrión y, al aire libre, apágala a las diez de la noche.',
      'Respectez le volume fixé par l’hôte et, à l’extérieur, coupez la musique à 22 heures.',
    ],
  'Leave the space and the street in front of it as you found them.': [
    'Verlass den Raum und die Straße davor so, wie du sie vorgefunden hast.',
    'Deja el espacio y la calle de delante como los encontraste.',
    'Laissez le lieu et la rue devant dans l’état où vous les avez trouvés.',
  ],
}

/** Translates English texts of this server into a locale. Texts without a translation stay English. */
export const createTranslator = (locale: string) => (text: string) =>
  (locale === 'en-GB'
    ? british[text]
    : translations[text]?.[languages.indexOf(locale.slice(0, 2))]) ?? text
