/*
 * Makes up the review at a given position of a listing without storing or drawing anything at
 * random: the listing's id and the position decide the author, the text, the stars and the age.
 * The same arguments therefore give the same review each time. The texts are grouped by use and by
 * stars, and general ones are mixed in with those for the space's first use.
 */
import type { SpaceKind } from './spaceKinds'

/** Texts of reviews, by the use of the space and the number of stars. */
const texts: Record<SpaceKind['uses'][number] | 'any', Record<4 | 5, string[]>> = {
  any: {
    5: [
      'Even better than the photos. Everything was clean and ready when we arrived, and the host checked in once to make sure that we had what we needed.',
      'Such a responsive host! Questions were answered within minutes.',
      'Easy to find, easy to load in, fair price. Would book again tomorrow.',
      'I was nervous about hiring a place without seeing it first. The walk-through on the phone helped, and on the day everything was exactly as promised.',
      'Spotless, warm and quiet. What more do you want?',
      'The host had thought of things that we had forgotten: tape, scissors, a spare charger.',
    ],
    4: [
      'Lovely place. It took us a moment to find the entrance, so read the arrival notes before you set off.',
      'The space itself is beautiful, but it got warm in the afternoon with everybody inside. Ask for the fans.',
      'Good value and a friendly host. Parking took some patience.',
    ],
  },
  Event: {
    5: [
      'Our guests still talk about the evening. The lights alone are worth it.',
      'We celebrated my grandmother here, and she danced.',
      'The sound was good in every corner, and nobody complained next door.',
      'Magical after sunset.',
    ],
    4: [
      'Our guests loved it. A few more chairs would have been nice, though the host found some for us.',
      'A great room for a party. Bring your own ice.',
    ],
  },
  Production: {
    5: [
      'We shot a whole lookbook in four hours because every corner works.',
      'Enough sockets, enough quiet, and light that needs no help until four.',
      'The crew was loaded in within ten minutes. That never happens.',
      'Every angle looked like another place. We will be back for the autumn campaign.',
    ],
    4: [
      'Great light and a lovely room. The trams can be heard now and then, so plan for a second take.',
      'A fine place to film. The dressing corner is small for more than two people.',
    ],
  },
  'Off-Site': {
    5: [
      'Third time here for our team days. The room is quiet, the coffee is good, and nobody looks at their phone.',
      'We filled three walls with paper and went home with a plan.',
      'The screen worked at the first try.',
    ],
    4: ['Good value, and the WiFi held up with twelve laptops. The chairs could be softer.'],
  },
}

/**
 * An `undefined` holds the place of the profession where only the picture is known.
 */
const reviewers: [first: string, last: string, profession?: string, avatar?: string][] = [
  ['Amara', 'N', 'Event producer', 'portrait-10'],
  ['Dev', 'S'],
  ['Nora', 'W', 'Art director', 'portrait-7'],
  ['Luis', 'M', 'Chef'],
  ['Hana', 'K', undefined, 'portrait-5'],
  ['Elif', 'A', 'People lead', 'portrait-8'],
  ['Sam', 'C', 'Cinematographer', 'portrait-6'],
  ['Grace', 'A'],
  ['Oscar', 'L', undefined, 'portrait-1'],
  ['Luca', 'F', 'Filmmaker', 'portrait-9'],
  ['Priya', 'R', undefined, 'portrait-12'],
  ['Tobias', 'H', 'Teacher', 'portrait-15'],
  ['Wanda', 'O', 'Florist', 'portrait-18'],
]

type Reviewed = { id: string; kind: SpaceKind; reviews: number; stars: number }

/** The stars of all reviews add up to the space's rating. */
export function reviewOf({ id, kind, reviews, stars: rating }: Reviewed, position: number) {
  // Adding the id makes neighbouring listings start with different authors and texts.
  const turn = Number(id) + position
  // Each review gets the growth of the rounded running total. A rating of 4.67 over 3 reviews has
  // the totals 5, 9 and 14, which gives 5, 4 and 5 stars. This works for ratings from 4 to 5,
  // where the total grows by 4 or 5 at each step.
  const stars = Math.round(rating * (position + 1)) - Math.round(rating * position) > 4 ? 5 : 4
  // Only the first use counts. An event space has 4 + 6 texts to choose from for five stars and 2
  // + 3 for four.
  const fitting = [...texts[kind.uses[0]][stars], ...texts.any[stars]]
  // Steps of 3 through 13 reviewers reach everybody before anyone returns. With a list whose
  // length is a multiple of 3, a listing would show only a third of them.
  const [first, last, profession, avatar_id] = reviewers[(turn * 3) % reviewers.length]
  // Position 0 is the newest, 6 days old. With 20 reviews, position 2 is 6 + 34 = 40 days old;
  // with 180, the step shrinks to about 5.6 days, so the oldest is 1000 days old.
  return {
    guest: { name: { first, last }, profession, avatar_id },
    stars,
    review_text: fitting[turn % fitting.length],
    /** A review every 17 days, or more often if there are many. */
    daysAgo: 6 + Math.round(position * Math.min(17, 1000 / reviews)),
  }
}
