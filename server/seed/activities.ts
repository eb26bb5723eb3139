type Activity = { id: string; dropdown: string; use_type: string; use_subtype?: string }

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

const words: Record<string, string> = {
  'fr-FR': 'fr',
  'de-DE': 'de',
  'es-ES': 'es',
}

const translated: Record<string, Record<string, string>> = {
  fr: {
    'birthday party': "fête d'anniversaire",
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
  },
}

export function keywordsFor(locale: string): Activity[] {
  const names = translated[words[locale]] ?? {}
  return keywords.map((item) => ({ ...item, dropdown: names[item.dropdown] ?? item.dropdown }))
}

export const activityNames = (locale: string) =>
  keywordsFor(locale)
    .filter(({ id }) => id !== 'event' && id !== 'production')
    .map(({ dropdown }) => dropdown)
