/** What hosts write about their spaces, by the kind of space. */
export const descriptions: Record<string, string> = {
  'photo-studio':
    'A bright, quiet studio made for stills and small film crews. The cyclorama is freshly painted before every booking, and the big north-facing windows give soft light all day. Backdrops, stands and apple boxes are yours to use.',
  loft: 'An open top-floor loft with brick walls, timber beams and windows on three sides. The furniture is on wheels, so the room turns from a dinner for twenty into a dance floor in ten minutes.',
  rooftop:
    'A private terrace high above the street, with string lights, planters and lounge seating. Guests come up by elevator, and the covered corner keeps food and music dry if the weather turns.',
  restaurant:
    'A neighbourhood restaurant that you can have to yourselves. Our kitchen and bar teams have hosted everything from rehearsal dinners to product launches, and we will build the menu around your group.',
  'meeting-room':
    'A calm, well-lit room away from the office, set up the way you like it: boardroom, classroom or a circle of chairs. Fast WiFi, a large screen and plenty of wall to write on.',
  house:
    'A light-filled home with generous rooms that flow into the garden. Film crews love the clean lines and the many angles; families love the long kitchen island. The owners are nearby, never in the way.',
  gallery:
    'White walls, polished concrete and track lighting that you can point anywhere. The shopfront opens fully to the street, which makes the gallery a favourite for pop-ups, exhibitions and launches.',
  warehouse:
    'A raw industrial hall with tall ceilings and drive-in access. Load in through the roller door, hang what you need from the trusses, and make as much noise as your event requires.',
  garden:
    'A walled garden that feels far away from the city. Old trees give shade over the long table, and the paths are level for strollers and wheelchairs. Lights come on by themselves at dusk.',
  bar: 'A small bar with a big heart: dark wood, warm lamps and a proper sound system. The bar comes fully stocked with glasses and ice, and our bartenders know how to keep a party going.',
  'recording-studio':
    'A treated room with a dead-quiet noise floor, comfortable chairs and cameras that are already framed. Bring your guests and a memory card; everything else is plugged in.',
  kitchen:
    'A working kitchen that also looks the part. The island faces the window, so overhead and side shots both get natural light, and there is a second prep area out of the frame.',
}

/**
 * Sentences that fit more than one kind of space: unlike the descriptions above, they have no kind
 * as a key, so a line about, say, a kitchen island would be out of place here. Each one is also a
 * key in listingTranslations, letter for letter, with its German, Spanish and French text in that
 * order. The two are tied by the wording alone, so an edit here needs the same edit to the key
 * there, and a new sentence needs a new entry.
 */
export const closings = [
  'Set-up and clean-up take place within your booked hours, so please plan for both.',
  'Street parking is usually easy after six, and the nearest station is a five-minute walk.',
  'Tell us about your plans when you write: we know good caterers, florists and photographers around the corner.',
  'We meet you at the door, show you around and then leave you to it. We are a phone call away throughout.',
]

/**
 * An entry is one string even when it holds two sentences, and listingTranslations has the whole
 * string as its key, so splitting or joining entries means new keys there. Facts are repeated in
 * the translations too: "10 pm" stands there as "22 Uhr", "22 h" and "22 heures", so another hour
 * has to change in the key and in all three texts.
 */
export const rules = [
  'Please leave the space as you found it. No confetti or glitter.',
  'Music down after 10 pm, please: we like our neighbours.',
  'No smoking indoors. Shoes off on the white floor.',
]

/** How guests get in. */
export const arrivals = [
  'Ring the lower bell, and I will let you in. The lift is on the left.',
  'The entrance is the blue door beside the bakery. The code comes on the morning of your booking.',
  'Come through the yard; the stairs behind the green gate lead straight up to us.',
  'Somebody waits for you at the front door a quarter of an hour before you start.',
]

/**
 * Free text for a guest to read, with no fixed form: one entry gives the network and says where
 * the password is, one gives both, and one gives neither. Code can't count on reading a name or a
 * password out of them. Like the arrivals, these have no keys in listingTranslations, so their
 * wording can change without touching that table.
 */
export const wifis = [
  'The network is called "Guests". The password stands on the board in the kitchen.',
  'Network: Daylight, password: bring-your-friends',
  'Scan the code beside the light switch to join our network.',
]
