/*
 * Checks that the option lists for hosts are complete and translated, and that among kitchen
 * amenities, furniture and restrooms just the counted items carry a tooltip.
 */
import { activitiesTranslationKeys, getAvailableItems, getProhibitedItems } from './activitiesFaq'
import {
  getAlcoholConsumptionRules,
  getBringAlcoholItems,
  getOwnAlcoholRulesItems,
} from './alcoholicBeverageFaq'
import { getAvailableAvItems } from './avMusicFaq'
import {
  getCookingPrepItems,
  getFoodBeverageItems,
  getKitchenAmenitiesItems,
  getKitchenSetupItems,
} from './foodBeverageFaq'
import { getFurnitureItems } from './furnitureFaq'
import { getRestroomItems } from './restroomsFaq'
import { getFlexibleHoursItems, getQuietHoursItems, getRelatedRuleItems } from './rulesFaq'

test('every question for hosts has a text of its own', () => {
  // Each list stands beside its expected length, so adding or removing an option means changing
  // the number here too.
  const lists = [
    [getFoodBeverageItems(), 4],
    [getCookingPrepItems(), 3],
    [getKitchenSetupItems(), 4],
    [getKitchenAmenitiesItems(), 4],
    [getBringAlcoholItems(), 3],
    [getOwnAlcoholRulesItems(), 3],
    [getAlcoholConsumptionRules(), 4],
    [getFurnitureItems(), 3],
    [getRestroomItems(), 3],
    [getAvailableAvItems(), 5],
    [getAvailableItems(), 7],
    [getProhibitedItems(), 10],
    [getQuietHoursItems(), 2],
    [getFlexibleHoursItems(), 2],
    [getRelatedRuleItems(), 7],
  ] as const
  for (const [options, count] of lists) {
    expect(options).toHaveLength(count)
    const texts = options.map(({ label, placeholder }) => label ?? placeholder)
    // A text that still begins with `screens.` is a key that found no translation; a missing or
    // empty text fails as well.
    expect(texts.every((text) => text && !text.startsWith('screens.'))).toBe(true)
    // A set drops duplicates, so two options with the same text make it smaller than the count.
    expect(new Set(texts).size).toBe(count)
  }
  // The expected fields follow the order in which these three lists are joined.
  const counted = [...getKitchenAmenitiesItems(), ...getFurnitureItems(), ...getRestroomItems()]
  expect(counted.filter(({ tooltip }) => tooltip).map(({ value }) => value)).toEqual([
    'place_settings',
    'cups_glasses',
    'wine_glasses',
    'tables',
    'chairs',
    'soft_seating',
    'standard_restrooms',
  ])
  expect(Object.keys(activitiesTranslationKeys)).toHaveLength(18)
})
