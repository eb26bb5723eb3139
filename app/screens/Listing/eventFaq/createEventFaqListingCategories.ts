import type { EventFaqRecord } from 'app/screens/EditListing/faq/eventFaqRecord'
import { activitiesMutator } from './activitiesFaq'
import { alcoholicBeverageMutator } from './alcoholicBeverageFaq'
import { avMusicMutator } from './avMusicFaq'
import { foodBeverageMutator } from './foodBeverageFaq'
import { furnitureMutator } from './furnitureFaq'
import { restroomMutator } from './restroomsFaq'
import { rulesMutator } from './rulesFaq'

const mutators = [
  foodBeverageMutator,
  alcoholicBeverageMutator,
  furnitureMutator,
  restroomMutator,
  avMusicMutator,
  activitiesMutator,
  rulesMutator,
]

/** What a host has answered about events, subject by subject. */
export const createEventFaqListingCategories = (details: EventFaqRecord) =>
  mutators.map((mutator) => mutator(details)).filter((category) => category !== undefined)
