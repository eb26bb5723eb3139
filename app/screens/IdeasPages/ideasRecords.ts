import type { ListingDetails } from 'app/screens/Listing/listingDetails'
import type { Metro } from 'app/session/envConfig'

/** The kinds of tags that a photo carries, by their `typeId`. */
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

export type IdeasMetro = Metro & { id?: string }

export type IdeasTagFilter = {
  id: string
  title: string
  typeId?: IdeasFilterType
  typeTitle?: string
  /** The server offers it among the first. */
  top?: boolean
  /** Chosen. */
  highlighted?: boolean
  /** Makes it a filter of the place instead of a tag. */
  location?: IdeasMetro
}

/** A guest's photo as the server sends it. The image service knows it by its `external_id`. */
export type IdeasImage = {
  external_id: string
  category_id?: string
  category_title?: string
  listing_id?: string
  guest_name?: { first_name?: string; last_name?: string }
  guest_avatar_id?: string
  booking_date?: string
  activity_title?: string
  tags_filters?: IdeasTagFilter[]
}

/** The photos of one activity, or of one booking. */
export type IdeasGallery = { category_id?: string; listing_id?: string; images?: IdeasImage[] }

export type SimilarListing = Pick<
  ListingDetails,
  '_id' | 'title' | 'images' | 'neighborhood' | 'city' | 'state'
>

export type IdeasNavHistoryEntry = {
  imageId: string
  /** "featured", or the activity category from which the photo was opened. */
  imageType: string
  activityId?: string
  activityTitle?: string
}

/** A past booking whose guest may still send photos. */
export type UgcEligibleBooking = {
  id: string
  role: string
  activityType?: string
  bookingDate?: string
  numOfImagesUploaded?: number
  listing?: {
    title?: string
    coverImage?: string
    location?: { city?: string; state?: string }
  }
}

/** A photo as it was picked. */
export type PickedPhoto = { uri: string; fileName: string; fileSize?: number }

export type PhotoToUpload = PickedPhoto & { isValidSize: boolean }
