import { subDays } from 'date-fns'
import { listings } from './listings'
import { people } from './people'

type Scene = [picture: string, activity: string, kind: string, guest: string, avatar: string]

const scenes: Record<string, { title: string; photos: Scene[] }> = {
  ugcPartyAndEvent: {
    title: 'Party and event',
    photos: [
      ['event-1', 'Birthday party', 'loft', 'Priya Raman', 'portrait-12'],
      ['event-4', 'Dinner', 'restaurant', 'Oscar Lund', 'portrait-1'],
      ['event-5', 'Baby shower', 'garden', 'Hana Kim', 'portrait-5'],
      ['event-6', 'Film night', 'rooftop', 'Luca Ferri', 'portrait-9'],
      ['event-3', 'Workshop', 'meeting-room', 'Amara Nwosu', 'portrait-10'],
    ],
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
  },
}

/** Photos that guests sent of their bookings, the newest first. */
export const guestPhotos = Object.entries(scenes).flatMap(([categoryId, { title, photos }]) =>
  photos.map(([picture, activity, kind, guest, avatar], index) => {
    const listing = listings.filter((item) => item.kind.id === kind)[index + 1]
    const [first_name, last_name] = guest.split(' ')
    return {
      external_id: picture,
      sso_id: people.find((person) => person.first_name === first_name)?.SSOid,
      listing_id: listing.id,
      category_id: categoryId,
      category_title: title,
      activity_id: activity.toLowerCase().replace(' ', '-'),
      activity_title: activity,
      guest_name: { first_name, last_name },
      guest_avatar_id: avatar,
      booking_date: subDays(new Date(), 12 + 9 * index).toISOString(),
      activatedAt: subDays(new Date(), 2 + 9 * index).toISOString(),
      location: { city: listing.metro.city, state: listing.metro.title.split(', ')[1] ?? '' },
    }
  }),
)
