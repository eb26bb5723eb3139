/** The keys that name sections and editors in route parameters and in the action that saves. */

export const MainSectionContentTypesVariant = {
  About: 'about',
  Rules: 'rules',
  Pricing: 'pricing',
  InfoForGuests: 'info_for_guests',
} as const

export const MainAboutContentTypesVariant = {
  Title: 'title',
  Brand: 'brand',
  Description: 'description',
  Size: 'size',
  SecurityDevices: 'security_devices',
  InstantBook: 'instant_book',
  FAQ: 'faq',
  Amenities: 'amenities',
} as const

export const MainPricingContentTypesVariant = {
  HourlyRate: 'hourly_rate',
  CalendarPricing: 'calendar_pricing',
  CleaningFee: 'cleaning_fee',
  Discounts: 'discounts',
  AttendeePricing: 'attendee_pricing',
} as const

export const MainRulesContentTypesVariant = {
  HouseRules: 'house_rules',
  AgeRequirements: 'age_requirements',
  MinimumHours: 'minimum_Hours',
  MaximumGuests: 'maximum_guests',
  CancellationPolicy: 'cancellation_policy',
} as const

export const MainInfoForGuestsContentTypesVariant = {
  ArrivalInstructions: 'arrival_instructions',
  Wifi: 'wifi',
  Parking: 'parking',
} as const

export const SecondarySectionContentTypesVariant = {
  About: 'about',
  Pricing: 'pricing',
} as const

export const SecondaryAboutContentTypesVariant = {
  FaqLighting: 'faq_lighting',
  FaqSound: 'faq_sound',
  FaqSpaceAccess: 'faq_space_access',
  FaqElectrical: 'faq_electrical',
  FaqProductionRules: 'faq_production_rules',
  Amenities: 'add_edit_amenity',
} as const

export const SecondaryEventFAQContentTypesVariant = {
  EventFaqFoodBeverage: 'event_faq_food_beverage',
  EventFaqAlcoholicBeverages: 'event_faq_alcoholic_beverages',
  EventFaqFurniture: 'event_faq_furniture',
  EventFaqRestrooms: 'event_faq_restrooms',
  EventFaqAVMusic: 'event_faq_av_music',
  EventFaqActivities: 'event_faq_event_activities',
  EventFaqRules: 'event_faq_event_rules',
} as const

const eventTopics: string[] = Object.values(SecondaryEventFAQContentTypesVariant)

/** The questions about events are kept apart, and each answer is sent at once. */
export const isEventTopic = (key?: string) => !!key && eventTopics.includes(key)

export const SecondaryPricingContentTypesVariant = {
  AttendeeMaximumGuests: 'attendee_maximum_guests',
  /** The list of rates has the same key, but saves nothing itself. */
  CalendarPricing: 'calendar_pricing',
} as const

type ValueOf<Table> = Table[keyof Table]

export type SectionKey = ValueOf<typeof MainSectionContentTypesVariant>

export type MainContentKey =
  | ValueOf<typeof MainAboutContentTypesVariant>
  | ValueOf<typeof MainPricingContentTypesVariant>
  | ValueOf<typeof MainRulesContentTypesVariant>
  | ValueOf<typeof MainInfoForGuestsContentTypesVariant>

export type SecondaryContentKey =
  | ValueOf<typeof SecondaryAboutContentTypesVariant>
  | ValueOf<typeof SecondaryEventFAQContentTypesVariant>
  | ValueOf<typeof SecondaryPricingContentTypesVariant>

export type ContentKey = MainContentKey | SecondaryContentKey
