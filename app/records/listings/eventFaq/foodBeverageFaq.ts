/*
 * Turns a host's answers about food, cooking and the kitchen into one section of the listing's
 * details, and builds the matching options for the host's questions. The answers come in two
 * shapes: the two rules are strings, each a known choice or typed text, while kitchens and
 * tableware are items with an optional quantity and description. Rules therefore go through
 * `rule`, and items through `offer` and `offeredItems`. One map of texts serves both the section
 * and the options.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, textsUnder } from 'app/i18n/localized'
import type { TextBetween, TextKey } from 'app/i18n/textKeys'
import { LunchIcon } from 'app/icons/namedIcons'
import { fieldOptions, radioOptions, type EventFaqOption } from './eventFaqOptions'
import type { EventFaqRecord } from './eventFaqRecord'
import { blockTitle, FAQ, faqText, isOffered, offeredItems, optionText } from './faqEntries'
import type { CategoryContentEntry, ListingCategoryRecord } from './listingCategory'

const KITCHEN = `${FAQ}.foodbeverage`

/**
 * The keys are of two kinds: values of the two rule answers, such as `only_food_prep`, and names
 * of item fields, such as `kitchenette`. `rule` also uses this map to tell a known choice from
 * typed text, so a choice without an entry here would be shown as its raw value and truncated.
 */
const foodBeverageTranslationKeys: Record<string, TextKey> = {
  outside_food_beverage_allowed: `${KITCHEN}.food_beverages_rules.outside_allowed`,
  on_site_food_beverage: `${KITCHEN}.food_beverages_rules.onsite_only`,
  licensed_food_beverage: `${KITCHEN}.food_beverages_rules.licensed`,
  no_outside_food_beverage: `${KITCHEN}.food_beverages_rules.specialty`,
  cooking_and_prep_allowed: `${KITCHEN}.cooking_prep.allowed`,
  only_food_prep: `${KITCHEN}.cooking_prep.onsite_only`,
  no_cooking_allowed: `${KITCHEN}.cooking_prep.none`,
  full_kitchen: `${KITCHEN}.kitchen_setup.full`,
  commercial_kitchen: `${KITCHEN}.kitchen_setup.commercial`,
  kitchenette: `${KITCHEN}.kitchen_setup.kitchenette`,
  prep_area: `${KITCHEN}.kitchen_setup.catering`,
  place_settings: `${KITCHEN}.kitchen_amenities.place_settings`,
  serving_utensils: `${KITCHEN}.kitchen_amenities.utensils`,
  cups_glasses: `${KITCHEN}.kitchen_amenities.cups_glasses`,
  wine_glasses: `${KITCHEN}.kitchen_amenities.wine_glasses`,
}

/**
 * `serving_utensils` has no entry because it is not counted; looking it up gives undefined, which
 * leaves its line without a tooltip.
 */
const foodBeverageTooltipTranslationKeys: Record<string, TextKey> = {
  place_settings: `${KITCHEN}.kitchen_amenities.place_settings.tooltip`,
  cups_glasses: `${KITCHEN}.kitchen_amenities.cups_glasses.tooltip`,
  wine_glasses: `${KITCHEN}.kitchen_amenities.wine_glasses.tooltip`,
}

const rules = ['food_beverage_rules', 'food_prep_rules'] as const
const kitchens = ['full_kitchen', 'commercial_kitchen', 'kitchenette', 'prep_area'] as const
/**
 * This order is also the order of the lines in the listing.
 */
const tableware = ['place_settings', 'serving_utensils', 'cups_glasses', 'wine_glasses'] as const

/** The fields that guests see before they send an inquiry. */
export const INQUIRY_FOOD_BEVERAGE = rules

type Title = TextBetween<`${typeof FAQ}.foodbeverage`, 'title'>

/** A rule that the host has typed may be long, and is truncated. */
const rule = (title: Title, value?: string): CategoryContentEntry[] =>
  value
    ? [
        {
          subtitle: faqText(`foodbeverage.${title}.title`),
          data: [optionText(foodBeverageTranslationKeys, value)],
          truncate: !(value in foodBeverageTranslationKeys),
        },
      ]
    : []

export function foodBeverageMutator(details: EventFaqRecord): ListingCategoryRecord | undefined {
  // Tests for truthy values, as `rule` and `offer` do, so the section is left out exactly when all
  // its entries would be. An empty rule text, for instance, does not bring up a section with
  // nothing in it.
  if (!isOffered(details, [...rules, ...kitchens, ...tableware])) return undefined
  // Gives a list of one entry or none, so that the result can be spread into `content` and a group
  // without any items leaves no bare subtitle behind.
  const offer = (title: Title, fields: readonly (keyof EventFaqRecord)[]) =>
    isOffered(details, fields)
      ? [
          {
            subtitle: faqText(`foodbeverage.${title}.title`),
            items: offeredItems(
              details,
              fields,
              foodBeverageTranslationKeys,
              foodBeverageTooltipTranslationKeys,
            ),
          },
        ]
      : []
  // With `food_prep_rules: 'only_food_prep'` the entry shows the translated choice in full; with
  // `'Cold dishes only'`, which is no key of the map, it shows that text as typed and marks it for
  // truncation.
  return {
    key: 'food_beverage',
    Icon: LunchIcon,
    title: blockTitle('food_beverage'),
    showDivider: true,
    testID: testIDs.screens.listing.foodAndBeverageContainer,
    content: [
      ...rule('food_beverages_rules', details.food_beverage_rules),
      ...rule('cooking_prep', details.food_prep_rules),
      ...offer('kitchen_setup', kitchens),
      ...offer('kitchen_amenities', tableware),
    ],
  }
}

const { foodAndBeverage: ids } = testIDs.screens

/**
 * The values are what `food_beverage_rules` holds for a known choice, so they have to match the
 * keys of the map.
 */
export const getFoodBeverageItems = () =>
  radioOptions(
    [
      'outside_food_beverage_allowed',
      'on_site_food_beverage',
      'licensed_food_beverage',
      'no_outside_food_beverage',
    ],
    foodBeverageTranslationKeys,
  )

export const getCookingPrepItems = () =>
  radioOptions(
    ['cooking_and_prep_allowed', 'only_food_prep', 'no_cooking_allowed'],
    foodBeverageTranslationKeys,
  )

/**
 * A space can have several of these at once, so each is an option with a field of its own rather
 * than one of a set of radio buttons.
 */
export const getKitchenSetupItems = () =>
  fieldOptions(
    {
      full_kitchen: ids.fullKitchenContainer,
      commercial_kitchen: ids.commercialKitchenContainer,
      kitchenette: ids.kitchenetteContainer,
      prep_area: ids.mealPrepAreaContainer,
    },
    foodBeverageTranslationKeys,
    { hideQuantity: true },
  )

export function getKitchenAmenitiesItems() {
  const amenity = textsUnder(`${FAQ}.foodbeverage.kitchen_amenities`)
  // What differs from one option to the next goes here, since the last argument of `fieldOptions`
  // would apply to all of them.
  const more: Record<string, Partial<EventFaqOption>> = {
    place_settings: { sublabel: amenity('place_settings.subtitle') },
    serving_utensils: { sublabel: amenity('utensils.subtitle'), hideQuantity: true },
  }
  return fieldOptions(
    {
      place_settings: ids.placeSettingsContainer,
      serving_utensils: ids.servingUtensilsContainer,
      cups_glasses: ids.cupsContainer,
      wine_glasses: ids.wineGlassesContainer,
    },
    foodBeverageTranslationKeys,
  ).map((option): EventFaqOption => {
    const tooltip = foodBeverageTooltipTranslationKeys[option.value]
    // Spreading undefined adds nothing, so `cups_glasses` gains just its tooltip,
    // `serving_utensils` its sublabel and `hideQuantity`, and `place_settings` both a sublabel and
    // a tooltip.
    return { ...option, ...more[option.value], ...(tooltip && { tooltip: localized(tooltip) }) }
  })
}
