/*
 * Builds the gallery of photos from guests once, when the module loads. Each category starts with
 * its chosen scenes, and `createScenes` fills it up with pictures of suitable spaces. Every scene
 * then becomes a record with a listing, dates and tags, which follow from its position or booking
 * number instead of chance. Dates are relative to the moment of loading.
 */
import { subDays } from 'date-fns'
import { spacePictures } from '../pictures/catalogue'
import { listings } from './listings'
import { stateOf } from './metros'
import { people } from './people'

type Scene = [
  picture: string,
  activity: string,
  kind: string,
  guest: string,
  avatar: string,
  /** Photos with the same number belong to one booking. A photo without a number has its own. */
  booking?: number,
]

/** The guests who sent more than one photo. */
const guests: [name: string, avatar: string][] = [
  ['Hana Kim', 'portrait-5'],
  ['Luca Ferri', 'portrait-9'],
  ['Amara Nwosu', 'portrait-10'],
  ['Elif Aydin', 'portrait-8'],
  ['Sam Carter', 'portrait-6'],
]

type Category = {
  title: string
  /** The best photos, chosen by hand. */
  photos: Scene[]
  /** Activities and kinds of spaces for the generated photos. */
  activities: string[]
  /**
   * Pictures are taken kind by kind in this order, so the later kinds only appear if the earlier
   * ones don't reach `count`.
   */
  kinds: string[]
  /** The total number of photos. */
  count: number
}

/**
 * The keys become the category ids of the photos and the first part of their booking ids.
 */
const categories: Record<string, Category> = {
  ugcPartyAndEvent: {
    title: 'Party and event',
    photos: [
      ['event-1', 'Birthday party', 'loft', 'Priya Raman', 'portrait-12'],
      ['event-4', 'Dinner', 'restaurant', 'Oscar Lund', 'portrait-1'],
      ['event-5', 'Baby shower', 'garden', 'Hana Kim', 'portrait-5'],
      ['event-6', 'Film night', 'rooftop', 'Luca Ferri', 'portrait-9'],
      ['event-3', 'Workshop', 'meeting-room', 'Amara Nwosu', 'portrait-10'],
    ],
    activities: ['Engagement party', 'Dinner', 'Garden party', 'Birthday party'],
    kinds: ['restaurant', 'garden', 'rooftop', 'bar'],
    count: 41,
  },
  ugcPhotoAndVideoShoot: {
    title: 'Photo and video shoot',
    photos: [
      ['event-2', 'Product shoot', 'photo-studio', 'Nora Weiss', 'portrait-7'],
      ['photo-studio-1-1', 'Portrait shoot', 'photo-studio', 'Elif Aydin', 'portrait-8'],
      ['kitchen-1-1', 'Video shoot', 'kitchen', 'Sam Carter', 'portrait-6'],
      ['recording-studio-1-2', 'Podcast recording', 'recording-studio', 'Hana Kim', 'portrait-5'],
      ['house-1-3', 'Fashion shoot', 'house', 'Oscar Lund', 'portrait-1'],
    ],
    activities: ['Portrait shoot', 'Video shoot', 'Fashion shoot'],
    kinds: ['photo-studio', 'house', 'kitchen'],
    count: 34,
  },
  ugcPerformanceAndArt: {
    title: 'Performance and art',
    photos: [],
    activities: ['Exhibition', 'Play reading', 'Concert'],
    kinds: ['gallery', 'warehouse'],
    count: 24,
  },
  ugcHealthAndWellness: {
    title: 'Health & wellness',
    photos: [],
    activities: ['Yoga class', 'Retreat'],
    kinds: ['loft'],
    count: 12,
  },
}

/**
 * The id joins type and title, as in ugcColor-warm-tones, so equal titles in different types don't
 * clash.
 */
const tag = (typeId: string, typeTitle: string, titles: string[], top = false) =>
  titles.map((title) => ({
    id: `${typeId}-${title.toLowerCase().replace(/\W+/g, '-')}`,
    title,
    typeId,
    typeTitle,
    top,
  }))

/** The tags by which photos can be filtered. */
export const photoTags = [
  ...tag('ugcColor', 'Color', ['White', 'Green', 'Warm tones'], true),
  ...tag('ugcStyle', 'Style', ['Minimalist', 'Rustic', 'Industrial'], true),
  ...tag('ugcFeature', 'Feature', ['Large windows', 'String lights', 'Long table']),
  ...tag('ugcSpaceType', 'Space type', ['Indoors', 'Outdoors', 'Open air and roof']),
]

/** The bookings of six consecutive photos: three belong to one, then one, then two. */
const together = [0, 0, 0, 1, 2, 2]

/** Generates more photos of a category from the pictures of its kinds of spaces. */
function createScenes({ photos, activities, kinds, count }: Category): Scene[] {
  // Chosen pictures are left out here, as they would otherwise appear twice in the category.
  const taken = new Set(photos.map(([picture]) => picture))
  const pictures = kinds
    .flatMap((kind) => spacePictures(`${kind}-1`).map((picture) => ({ picture, kind })))
    .filter(({ picture }) => !taken.has(picture))
  // `count` is an upper limit: with too few pictures the category stays smaller. It must not be
  // less than the number of chosen photos, because a negative end makes `slice` cut from the back.
  return pictures.slice(0, count - photos.length).map(({ picture, kind }, index) => {
    // Every six photos use up three booking numbers. Index 8 gives 3 * 1 + together[2] = 3, so the
    // photos 6 to 8 share booking 3, photo 9 has booking 4, and 10 and 11 share booking 5. Guest
    // and activity are chosen by this number, so they agree within a booking.
    const booking = 3 * Math.floor(index / together.length) + together[index % together.length]
    const [guest, avatar] = guests[booking % guests.length]
    return [picture, activities[booking % activities.length], kind, guest, avatar, booking]
  })
}

/** Photos that guests sent of their bookings, the best of each category first. */
export const guestPhotos = Object.entries(categories).flatMap(([categoryId, category]) =>
  [...category.photos, ...createScenes(category)].map(
    ([picture, activity, kind, guest, avatar, booking], index) => {
      const ofKind = listings.filter((item) => item.kind.id === kind)
      // Chosen scenes take the listing one past their own position, generated ones go by booking,
      // so photos of the same booking and kind show the same listing: booking 9 takes index 2. The
      // kind needs enough listings for this, up to seven, or reading `listing.id` throws while the
      // module loads.
      const listing = ofKind[booking === undefined ? index + 1 : booking % 7]
      // Guest names need two parts, because the initial is read from the second.
      const [first_name, last_name] = guest.split(' ')
      // A photo without a booking number uses its picture in the booking id, which keeps it apart
      // from the numbered ones. `sso_id` is undefined unless a person has the guest's first name.
      // The activation always falls after the booking, as 2 + 7 * index stays below 12 + 9 *
      // index: for index 10 they are 12 and 102 days ago. Every third tag is taken, which gives
      // each photo one of each type; index 0 gets White, Minimalist, Large windows and Indoors.
      return {
        external_id: picture,
        booking_id: `${categoryId}-${booking ?? picture}`,
        sso_id: people.find((person) => person.first_name === first_name)?.SSOid,
        listing_id: listing.id,
        category_id: categoryId,
        category_title: category.title,
        activity_id: activity.toLowerCase().replace(' ', '-'),
        activity_title: activity,
        guest_name: { first_name, last_name: last_name[0] },
        guest_avatar_id: avatar,
        booking_date: subDays(new Date(), 12 + 9 * index).toISOString(),
        activatedAt: subDays(new Date(), 2 + ((index * 7) % 60)).toISOString(),
        location: { city: listing.metro.city, state: stateOf(listing.metro) },
        tags_filters: photoTags.filter((_, place) => (place + index) % 3 === 0),
      }
    },
  ),
)

export type GuestPhoto = (typeof guestPhotos)[number]
