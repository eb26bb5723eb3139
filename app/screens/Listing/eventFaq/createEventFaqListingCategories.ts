/*
 * Builds a listing's event categories by passing the same answers to a list of mutators and
 * keeping the categories that they return.
 */
import { activitiesMutator } from 'app/records/listings/eventFaq/activitiesFaq'
import { alcoholicBeverageMutator } from 'app/records/listings/eventFaq/alcoholicBeverageFaq'
import { avMusicMutator } from 'app/records/listings/eventFaq/avMusicFaq'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { foodBeverageMutator } from 'app/records/listings/eventFaq/foodBeverageFaq'
import { furnitureMutator } from 'app/records/listings/eventFaq/furnitureFaq'
import { restroomMutator } from 'app/records/listings/eventFaq/restroomsFaq'
import { rulesMutator } from 'app/records/listings/eventFaq/rulesFaq'

/**
 * The order here is the order of the result. A mutator leaves its category out by returning
 * undefined, which is the one value that the filter below removes.
 */
const mutators = [
  foodBeverageMutator,
  alcoholicBeverageMutator,
  furnitureMutator,
  restroomMutator,
  avMusicMutator,
  activitiesMutator,
  rulesMutator,
]

/** What a host has answered about events, by category. */
export const createEventFaqListingCategories = (details: EventFaqRecord) =>
  mutators.map((mutator) => mutator(details)).filter((category) => category !== undefined)
