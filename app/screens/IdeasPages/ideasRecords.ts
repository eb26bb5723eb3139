import { flag, list, required, number, record, text, type Infer } from 'app/basics/schema'

/** The kinds of tags that a photo has, by their `typeId`. */
export enum IdeasFilterType {
  Activity = 'ugcActivity',
  Color = 'ugcColor',
  Feature = 'ugcFeature',
  SpaceType = 'ugcSpaceType',
  Style = 'ugcStyle',
}

export enum IdeasSortTypes {
  Recommended = 'recommended',
  Recent = 'recent',
}

const metro = record({ id: text(''), title: text('') })

export type IdeasMetro = Infer<typeof metro>

const tagFilter = record({
  id: required(text()),
  title: text(''),
  /** One of `IdeasFilterType`. */
  typeId: text(),
  typeTitle: text(),
  /** The server suggests it among the first filters. */
  top: flag(),
})

export type IdeasTagFilter = Infer<typeof tagFilter> & {
  /** Selected by the user. */
  highlighted?: boolean
  /** Set for a location filter, absent for a tag. */
  location?: IdeasMetro
}

/** A guest's photo. The image service knows it by its `external_id`. */
const ideasImage = record({
  external_id: required(text()),
  category_id: text(),
  category_title: text(),
  listing_id: text(),
  guest_name: record({ first_name: text(), last_name: text() }),
  guest_avatar_id: text(),
  booking_date: text(),
  activity_title: text(),
  tags_filters: list(tagFilter),
})

export type IdeasImage = Infer<typeof ideasImage>

/** The photos of one activity, or of one booking. */
export const ideasGallery = record({
  category_id: text(),
  listing_id: text(),
  images: list(ideasImage),
})

export type IdeasGallery = Infer<typeof ideasGallery>

export const featuredGallery = record({ top_images: list(ideasImage, []) })

export const galleryFilters = record({
  filters: record({ tags: list(tagFilter, []), metros: list(metro, []) }, {}),
})

/** A past booking. Its guest can submit photos once. */
const eligibleBooking = record({
  id: required(text()),
  role: text(''),
  activityType: text(''),
  bookingDate: text(),
  numOfImagesUploaded: number(0),
  listing: record({
    title: text(''),
    /** A full URL. */
    coverImage: text(),
    location: record({ city: text(''), state: text('') }),
  }),
})

export type UgcEligibleBooking = Infer<typeof eligibleBooking>

export const eligibleBookings = record({ bookings: list(eligibleBooking, []) })

/** A photo from the picker. */
export type SubmissionPhoto = { uri: string; fileName: string; fileSize?: number }

export type PhotoToUpload = SubmissionPhoto & { isValidSize: boolean }
