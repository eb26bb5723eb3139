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

/** The questions about events are kept apart, and each answer is sent at once. */
export const isEventTopic = (key: string) => eventTopics.some((topic) => topic === key)

type ProductionTopic = Extract<FieldKey, `faq_${string}`>

/** What a row of a listing leads to: every field has an editor, and `faq` lists topics. */
export type MainEditorKey = Exclude<FieldKey, ProductionTopic> | 'faq'

/** The editors that open above one of those. */
export type SecondaryEditorKey =
  | ProductionTopic
  | EventTopic
  /** One of the rates. */
  | 'calendar_pricing'
  // What these editors change goes to the one below, which is saved itself.
  | 'add_edit_amenity'
  | 'attendee_maximum_guests'
