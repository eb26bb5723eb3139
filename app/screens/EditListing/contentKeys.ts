import type { FieldKey } from './fields'

/** The keys that name sections and editors in route parameters. */

export type SectionKey = 'about' | 'rules' | 'pricing' | 'info_for_guests'

const eventTopics = [
  'event_faq_food_beverage',
  'event_faq_alcoholic_beverages',
  'event_faq_furniture',
  'event_faq_restrooms',
  'event_faq_av_music',
  'event_faq_event_activities',
  'event_faq_event_rules',
] as const

export type EventTopic = (typeof eventTopics)[number]

/** The event questions aren't among the `fields`: they have their own endpoint, and are saved automatically. */
export const isEventTopic = (key: string) => eventTopics.some((topic) => topic === key)

type ProductionTopic = Extract<FieldKey, `faq_${string}`>

/** The editors that the rows of a listing open: one for each field, and `faq`, a list of topics. */
export type MainEditorKey = Exclude<FieldKey, ProductionTopic> | 'faq'

/** The editors that open above a main editor. */
export type SecondaryEditorKey =
  | ProductionTopic
  | EventTopic
  /** A single calendar rate. */
  | 'calendar_pricing'
  // These editors save nothing themselves: they pass their change to the main editor below.
  | 'add_edit_amenity'
  | 'attendee_maximum_guests'
