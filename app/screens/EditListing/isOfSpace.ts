import type { ContentKey } from './contentKeys'

const keysOfSpace: ContentKey[] = [
  'brand',
  'size',
  'security_devices',
  'wifi',
  'parking',
  'arrival_instructions',
  'cancellation_policy',
  'faq_lighting',
  'faq_sound',
  'faq_space_access',
  'faq_electrical',
  'faq_production_rules',
]

/** The space holds the value, for all its listings. The others belong to the listing alone. */
export const isOfSpace = (key?: ContentKey) => !!key && keysOfSpace.includes(key)
