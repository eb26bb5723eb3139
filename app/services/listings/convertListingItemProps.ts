import { LocaleCurrencies } from './enumerations'

/** A server's record, which may lack any of its fields. */
export type Optional<T> = { [Key in keyof T]?: T[Key] | null }

export type ListingImageRecord = Optional<{
  external_id: string
  url: string
  urlLarge: string
  urlSmall: string
  sort_order: number
}>

type PricingRecord = Optional<{
  booking_rate: number
  total_hours: number
  subtotal: number
  discount: number
  discount_percent: number
  cleaning_fee: number
  guest_processing_fee: number
  total: number
  min_duration_hours: number
  min_duration_price: number
  min_duration_total: number
  min_duration_fees: number
  is_flat_rate: boolean
  flat_rate_fandb_amount: number
  flat_rate_number_hours: number
  flat_rate_booking_subtotal: number
  flat_rate_gratuity_percent: number
  flat_rate_gratuity_amount: number
}>

type AvailabilityHitRecord = Optional<{ queried_range: unknown; hit_range: unknown }>

/** A search hit, a recommended or recently viewed listing, or one that a board holds. */
export type ListingItemRecord = Optional<{
  id: string
  _id: string
  images: ListingImageRecord[]
  is_full_service: boolean
  space_type_tag: string
  is_dravel_host: boolean
  is_instant_book_active: boolean
  host_responsiveness: Optional<{ bucket: string; hours: number }>
  number_guests: number
  title: string
  space_review_count: number
  space_review_stars: number
  detailed_pricing: PricingRecord
  'price.hourly': number
  'price.currency': string
  prices: Optional<{ type: string; value: number; currency: string }>[]
  sort_order: number
  awards: Record<string, unknown>
  location: Optional<{ lat: number; lon: number }>
  cover_image_selected: Optional<{ index: number; filter: string }>
  badges: Optional<{ display_name: string }>[]
  is_paid_boosted: boolean
  is_tamberlyn_winner: boolean
  availability_hits: AvailabilityHitRecord[]
}>

export const convertListingImage = (record: ListingImageRecord) => ({
  /** The image service's id of the picture. */
  externalId: record.external_id ?? null,
  url: record.url ?? null,
  urlLarge: record.urlLarge ?? null,
  urlSmall: record.urlSmall ?? null,
  sortOrder: record.sort_order ?? 1,
})

export type ListingImageModel = ReturnType<typeof convertListingImage>

export const convertAvailabilityHits = (record?: AvailabilityHitRecord | null) => ({
  queriedRange: record?.queried_range ?? null,
  hitRange: record?.hit_range ?? null,
})

export type AvailabilityHitModel = ReturnType<typeof convertAvailabilityHits>

/** Three generations of price fields are still about. */
function hourlyPrice(record: ListingItemRecord) {
  const rate = record.detailed_pricing?.booking_rate || record['price.hourly']
  const listed = rate ? null : record.prices?.find(({ type }) => type === 'HOURLY_RATE')
  const currency = rate ? record['price.currency'] : listed?.currency
  return { hourly: rate || listed?.value || 0, currency: currency || LocaleCurrencies.USD }
}

const flatRate = (pricing: PricingRecord) => ({
  isFlatRate: true,
  flatRateFAndBAmount: pricing.flat_rate_fandb_amount ?? undefined,
  flatRateNumberHours: pricing.flat_rate_number_hours ?? undefined,
  flatRateBookingSubtotal: pricing.flat_rate_booking_subtotal ?? undefined,
  flatRateGratuityPercent: pricing.flat_rate_gratuity_percent ?? undefined,
  flatRateGratuityAmount: pricing.flat_rate_gratuity_amount ?? undefined,
})

function convertPrice(record: ListingItemRecord) {
  const pricing = record.detailed_pricing ?? {}
  return {
    ...hourlyPrice(record),
    totalHours: pricing.total_hours ?? 0,
    subtotal: pricing.subtotal ?? 0,
    discount: pricing.discount ?? 0,
    discountPercent: pricing.discount_percent ?? 0,
    cleaningFee: pricing.cleaning_fee ?? 0,
    guestProcessingFee: pricing.guest_processing_fee ?? 0,
    total: pricing.total ?? 0,
    minDurationHours: pricing.min_duration_hours ?? undefined,
    minDurationPrice: pricing.min_duration_price ?? undefined,
    minDurationTotal: pricing.min_duration_total ?? undefined,
    minDurationFees: pricing.min_duration_fees ?? undefined,
    ...(pricing.is_flat_rate === true
      ? flatRate(pricing)
      : ({} as Partial<ReturnType<typeof flatRate>>)),
  }
}

/** What every listing card draws. */
export const convertListingItemProps = (record: ListingItemRecord) => ({
  id: record.id ?? record._id ?? null,
  images: (record.images ?? []).map(convertListingImage),
  isFullService: record.is_full_service ?? false,
  spaceTypeTag: record.space_type_tag ?? undefined,
  isDravelHost: record.is_dravel_host ?? false,
  isInstantBookActive: record.is_instant_book_active ?? false,
  hostResponsiveness: {
    bucket: record.host_responsiveness?.bucket ?? '',
    hours: record.host_responsiveness?.hours ?? 0,
  },
  maxGuests: record.number_guests ?? 0,
  title: record.title ?? '',
  review: { count: record.space_review_count ?? 0, stars: record.space_review_stars ?? 0 },
  price: convertPrice(record),
  sortOrder: record.sort_order ?? 0,
  awards: record.awards ?? {},
  location: { lat: record.location?.lat ?? null, lon: record.location?.lon ?? null },
  coverImageSelected: record.cover_image_selected ?? null,
  badges: record.badges ?? [],
  isPaidBoost: record.is_paid_boosted ?? false,
  hasTamberlynAward: record.is_tamberlyn_winner ?? false,
  availabilityHits: (record.availability_hits ?? []).map(convertAvailabilityHits),
})

export type ListingCardModel = ReturnType<typeof convertListingItemProps>
