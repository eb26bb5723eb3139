import { boolean, array, required, number, object, string, type Infer } from 'app/basics/schema'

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

const metro = object({ id: string(''), title: string('') })

export type IdeasMetro = Infer<typeof metro>

const tagFilter = object({
  id: required(string()),
  title: string(''),
  /** One of `IdeasFilterType`. */
  typeId: string(),
  typeTitle: string(),
  /** The server suggests it among the first filters. */
  top: boolean(),
})

export type IdeasTagFilter = Infer<typeof tagFilter> & {
  /** Selected by the user. */
  highlighted?: boolean
  /** Set for a location filter, absent for a tag. */
  location?: IdeasMetro
}

/** A guest's photo. The image service knows it by its `external_id`. */
const ideasImage = object({
  external_id: required(string()),
  category_id: string(),
  category_title: string(),
  listing_id: string(),
  guest_name: object({ first_name: string(), last_name: string() }),
  guest_avatar_id: string(),
  booking_date: string(),
  activity_title: string(),
  tags_filters: array(tagFilter),
})

export type IdeasImage = Infer<typeof ideasImage>

/** The photos of one activity, or of one booking. */
export const ideasGallery = object({
  category_id: string(),
  listing_id: string(),
  images: array(ideasImage),
})

export type IdeasGallery = Infer<typeof ideasGallery>

export const featuredGallery = object({ top_images: array(ideasImage, []) })

export const galleryFilters = object({
  filters: object({ tags: array(tagFilter, []), metros: array(metro, []) }, {}),
})

/** A past booking. Its guest can submit photos once. */
const eligibleBooking = object({
  id: required(string()),
  role: string(''),
  activityType: string(''),
  bookingDate: string(),
  numOfImagesUploaded: number(0),
  listing: object({
    title: string(''),
    /** A full URL. */
    coverImage: string(),
    location: object({ city: string(''), state: string('') }),
  }),
})

export type UgcEligibleBooking = Infer<typeof eligibleBooking>

export const eligibleBookings = object({ bookings: array(eligibleBooking, []) })

/** A photo from the picker. */
export type SubmissionPhoto = { uri: string; fileName: string; fileSize?: number }

export type PhotoToUpload = SubmissionPhoto & { isValidSize: boolean }
