/*
 * Holds the activities that guests can search for and translates between their titles and their
 * kinds of use. The English `dropdown` of an entry in `keywords` is also its key in `translated`,
 * which ties the two tables together. `keywordsFor` goes from a locale to titles ready for
 * display, and `activityNames` reduces these to plain names. `findUseType` goes the other way: it
 * takes a title in any of the languages, ignores upper and lower case, and gives the kind of use,
 * or undefined if no title fits.
 */
import { convertLocaleCodeToShort } from 'app/i18n/locale'

/**
 * `id` stays the same in every language, while `dropdown` is the text that gets translated. Code
 * that must recognize an activity should therefore compare the id.
 */
type Activity = { id: string; dropdown: string; use_type: string; use_subtype?: string }

/**
 * The id comes from the English name, with each run of other characters turned into one hyphen:
 * "wedding reception" becomes "wedding-reception", and "pop-up" stays as it is. Renaming an
 * activity therefore changes its id as well. Only the "Off-Site" group gets a subtype.
 */
const list = (useType: string, names: string[]): Activity[] =>
  names.map((dropdown) => ({
    id: dropdown.toLowerCase().replace(/\W+/g, '-'),
    dropdown,
    use_type: useType,
    use_subtype: useType === 'Off-Site' ? 'meeting' : undefined,
  }))

/** What a guest can search for, with the kind of use that each belongs to. */
export const keywords: Activity[] = [
  { id: 'event', dropdown: 'event', use_type: 'Event' },
  { id: 'production', dropdown: 'production', use_type: 'Production' },
  ...list('Event', [
    'birthday party',
    'dinner',
    'party',
    'baby shower',
    'wedding',
    'wedding reception',
    'bridal shower',
    'engagement party',
    'anniversary',
    'graduation party',
    'corporate event',
    'networking event',
    'pop-up',
    'fundraiser',
    'performance',
    'holiday party',
    'brunch',
    'cocktail party',
    'exhibition',
    'product launch',
  ]),
  ...list('Production', [
    'photo shoot',
    'video shoot',
    'film shoot',
    'music video',
    'fashion shoot',
    'podcast recording',
    'commercial shoot',
    'interview',
    'live stream',
    'headshots',
  ]),
  ...list('Off-Site', [
    'off-site',
    'meeting',
    'workshop',
    'presentation',
    'training',
    'retreat',
    'conference',
    'team building',
    'board meeting',
    'class',
  ]),
]

/**
 * The outer keys are short language codes, the inner ones the English names exactly as in
 * `keywords`. English has no table of its own. A new activity needs an entry in every language:
 * `findUseType` calls `toLowerCase` on each translation and would throw on a missing one, even
 * when the title asked for belongs to a later activity. A new language needs all the names for the
 * same reason.
 */
const translated: Record<string, Record<string, string>> = {
  fr: {
    'birthday party': 'fête d’anniversaire',
    dinner: 'dîner',
    party: 'fête',
    wedding: 'mariage',
    'photo shoot': 'séance photo',
    'video shoot': 'tournage vidéo',
    meeting: 'réunion',
    workshop: 'atelier',
    'off-site': 'séminaire',
    event: 'événement',
    production: 'production',
    'baby shower': 'baby shower',
    'wedding reception': 'réception de mariage',
    'bridal shower': 'fête de la mariée',
    'engagement party': 'fiançailles',
    anniversary: 'anniversaire de mariage',
    'graduation party': 'remise de diplôme',
    'corporate event': 'événement d’entreprise',
    'networking event': 'soirée de networking',
    'pop-up': 'boutique éphémère',
    fundraiser: 'collecte de fonds',
    performance: 'spectacle',
    'holiday party': 'fête de fin d’année',
    brunch: 'brunch',
    'cocktail party': 'cocktail',
    exhibition: 'exposition',
    'product launch': 'lancement de produit',
    'film shoot': 'tournage de film',
    'music video': 'clip musical',
    'fashion shoot': 'shooting mode',
    'podcast recording': 'enregistrement de podcast',
    'commercial shoot': 'tournage publicitaire',
    interview: 'interview',
    'live stream': 'diffusion en direct',
    headshots: 'portraits',
    presentation: 'présentation',
    training: 'formation',
    retreat: 'retraite',
    conference: 'conférence',
    'team building': 'team building',
    'board meeting': 'conseil d’administration',
    class: 'cours',
  },
  de: {
    'birthday party': 'Geburtstagsfeier',
    dinner: 'Abendessen',
    party: 'Party',
    wedding: 'Hochzeit',
    'photo shoot': 'Fotoshooting',
    'video shoot': 'Videodreh',
    meeting: 'Besprechung',
    workshop: 'Workshop',
    'off-site': 'Klausurtagung',
    event: 'Veranstaltung',
    production: 'Produktion',
    'baby shower': 'Babyparty',
    'wedding reception': 'Hochzeitsempfang',
    'bridal shower': 'Brautparty',
    'engagement party': 'Verlobungsfeier',
    anniversary: 'Jubiläum',
    'graduation party': 'Abschlussfeier',
    'corporate event': 'Firmenevent',
    'networking event': 'Networking-Event',
    'pop-up': 'Pop-up',
    fundraiser: 'Spendengala',
    performance: 'Aufführung',
    'holiday party': 'Weihnachtsfeier',
    brunch: 'Brunch',
    'cocktail party': 'Cocktailparty',
    exhibition: 'Ausstellung',
    'product launch': 'Produktvorstellung',
    'film shoot': 'Filmdreh',
    'music video': 'Musikvideo',
    'fashion shoot': 'Modeshooting',
    'podcast recording': 'Podcastaufnahme',
    'commercial shoot': 'Werbedreh',
    interview: 'Interview',
    'live stream': 'Livestream',
    headshots: 'Porträtfotos',
    presentation: 'Präsentation',
    training: 'Schulung',
    retreat: 'Retreat',
    conference: 'Konferenz',
    'team building': 'Teambuilding',
    'board meeting': 'Vorstandssitzung',
    class: 'Kurs',
  },
  es: {
    'birthday party': 'fiesta de cumpleaños',
    dinner: 'cena',
    party: 'fiesta',
    wedding: 'boda',
    'photo shoot': 'sesión de fotos',
    'video shoot': 'grabación de vídeo',
    meeting: 'reunión',
    workshop: 'taller',
    'off-site': 'jornada de equipo',
    event: 'evento',
    production: 'producción',
    'baby shower': 'baby shower',
    'wedding reception': 'banquete de boda',
    'bridal shower': 'despedida de soltera',
    'engagement party': 'fiesta de compromiso',
    anniversary: 'aniversario',
    'graduation party': 'fiesta de graduación',
    'corporate event': 'evento de empresa',
    'networking event': 'evento de networking',
    'pop-up': 'tienda efímera',
    fundraiser: 'acto benéfico',
    performance: 'espectáculo',
    'holiday party': 'fiesta de Navidad',
    brunch: 'brunch',
    'cocktail party': 'cóctel',
    exhibition: 'exposición',
    'product launch': 'presentación de producto',
    'film shoot': 'rodaje',
    'music video': 'videoclip',
    'fashion shoot': 'sesión de moda',
    'podcast recording': 'grabación de pódcast',
    'commercial shoot': 'rodaje de anuncio',
    interview: 'entrevista',
    'live stream': 'emisión en directo',
    headshots: 'retratos',
    presentation: 'presentación',
    training: 'formación',
    retreat: 'retiro',
    conference: 'conferencia',
    'team building': 'team building',
    'board meeting': 'junta directiva',
    class: 'clase',
  },
}

/**
 * Fits only at the very start of a title, for languages that capitalize like a sentence. `\p{L}`
 * with the `u` flag includes accented letters, so "événement" becomes "Événement", which `[a-z]`
 * would miss.
 */
const firstLetter = /^\p{L}/u
/**
 * Fits each letter that doesn't follow another letter. A hyphen starts a new word, too: "off-site"
 * becomes "Off-Site". The `g` flag is needed to reach the words after the first, and sharing the
 * constant does no harm, because `replace` starts from the beginning each time.
 */
const firstLetters = /(?<!\p{L})\p{L}/gu

/** The kind of use that an activity belongs to. Its title may be in any language. */
export const findUseType = (title: string) =>
  keywords.find(({ dropdown }) =>
    [dropdown, ...Object.values(translated).map((names) => names[dropdown])].some(
      (name) => name.toLowerCase() === title.toLowerCase(),
    ),
  )?.use_type

/** Titles as each language writes them: "Photo Shoot", but "Séance photo". */
export function keywordsFor(locale: string): Activity[] {
  // Undefined for English and for any language without a table. Such locales get the English
  // names.
  const names = translated[convertLocaleCodeToShort(locale)]
  // The choice depends on whether a table exists, not on the single title: English capitalizes
  // each word, the translations only the first. German nouns are already capitalized in the table.
  const capitals = names ? firstLetter : firstLetters
  // Builds new objects, so the shared `keywords` keep their lowercase English names, which the
  // lookups in `translated` depend on.
  return keywords.map((item) => {
    // A name that is missing from a table falls back to English but keeps the capitals of the
    // translations: in French, "photo shoot" would show as "Photo shoot".
    const title = names?.[item.dropdown] ?? item.dropdown
    return { ...item, dropdown: title.replace(capitals, (letter) => letter.toUpperCase()) }
  })
}

/**
 * Leaves out the two general entries, which name a whole kind of use. They are filtered by id
 * because the titles are translated by then: in German, "event" reads "Veranstaltung". "Off-Site"
 * stays in the list, as it is an entry of its own group.
 */
export const activityNames = (locale: string) =>
  keywordsFor(locale)
    .filter(({ id }) => id !== 'event' && id !== 'production')
    .map(({ dropdown }) => dropdown)
