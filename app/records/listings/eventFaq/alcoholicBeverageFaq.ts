/*
 * Turns the host's answers about alcohol into a block of the listing, and supplies the options
 * with which the host gives them. The answer on bringing alcohol leads: it decides whether the
 * listing goes on with the kinds allowed, with the rules for drinking on site, or with nothing
 * more. Answers and options use the same values and one table of texts, so a value has to be
 * changed in all these places together.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import type { TextKey } from 'app/i18n/textKeys'
import { DrinkAlcoholicIcon } from 'app/icons/namedIcons'
import { fieldOptions, radioOptions } from './eventFaqOptions'
import type { EventFaqRecord } from './eventFaqRecord'
import { blockTitle, FAQ, optionText, ruleItems } from './faqEntries'
import type { CategoryContentEntry, ListingCategoryRecord } from './listingCategory'

const ALCOHOL = `${FAQ}.alcoholic_beverages`

/**
 * The keys are of two kinds: values that an answer can have, such as "any_alcohol", and names of
 * fields, such as "can_purchase_beer_wine_at_bar". Both can therefore be translated by the same
 * function.
 */
const alcoholicBeverageTranslationKeys: Record<string, TextKey> = {
  bring_alcohol_allowed: `${ALCOHOL}.bring_alcohol.allowed`,
  bring_alcohol_not_allowed: `${ALCOHOL}.bring_alcohol.not_allowed`,
  no_alcohol_allowed: `${ALCOHOL}.bring_alcohol.consumption_na`,
  any_alcohol: `${ALCOHOL}.bring_alcohol_rules.any`,
  liquor_not_allowed: `${ALCOHOL}.bring_alcohol_rules.no_liquor`,
  licensed_liquor: `${ALCOHOL}.bring_alcohol_rules.served_liquor`,
  alcohol_must_be_served_by_licensed_vendor: `${ALCOHOL}.alcohol_consumption_rules.licensed`,
  can_purchase_alcohol_at_full_service_bar: `${ALCOHOL}.alcohol_consumption_rules.full_service`,
  can_purchase_beer_wine_at_bar: `${ALCOHOL}.alcohol_consumption_rules.purchase_available`,
  other_alcohol_consumption_rules: `${ALCOHOL}.alcohol_consumption_rules.other`,
}

/**
 * Only yes-or-no fields belong here, since the entry below picks the answered ones by their
 * boolean type. The free text for other rules is handled separately.
 */
const consumption = [
  'alcohol_must_be_served_by_licensed_vendor',
  'can_purchase_alcohol_at_full_service_bar',
  'can_purchase_beer_wine_at_bar',
] as const

/** The fields that guests see before they send an inquiry. */
export const INQUIRY_ALCOHOLIC_BEVERAGE = [
  'bring_alcohol',
  'bring_alcohol_rules',
  'other_alcohol_consumption_rules',
  ...consumption,
] as const

/**
 * Serves for the values of answers as well as for field names.
 */
const text = (value: string) => optionText(alcoholicBeverageTranslationKeys, value)

/** If guests may bring alcohol, the entry says which; if not, where they can get it. */
function alcoholEntry(details: EventFaqRecord): CategoryContentEntry[] {
  const { bring_alcohol, bring_alcohol_rules, other_alcohol_consumption_rules: other } = details
  // The table also tells which answers are known. An answer without a text gives no entry, as
  // there would be no subtitle for it.
  if (!bring_alcohol || !(bring_alcohol in alcoholicBeverageTranslationKeys)) return []
  const subtitle = text(bring_alcohol)
  // Only this answer makes use of the rules on what may be brought; the rules for drinking on site
  // are ignored.
  if (bring_alcohol === 'bring_alcohol_allowed') {
    return [{ subtitle, data: [bring_alcohol_rules && text(bring_alcohol_rules)] }]
  }
  // The subtitle says everything here, so rules that are still stored from an earlier answer don't
  // appear.
  if (bring_alcohol === 'no_alcohol_allowed') return [{ subtitle }]
  // False is an answer too and must be kept, so the type is checked, not the value. With true,
  // false and null for the three fields, the first two are passed on and the third is skipped.
  const answered = consumption.filter((field) => typeof details[field] === 'boolean')
  const items = ruleItems(details, answered, alcoholicBeverageTranslationKeys)
  // The host's own rule comes last, and only if there is one. The other items are marked so that
  // their texts aren't cut off.
  return [
    {
      subtitle,
      items: [
        ...items.map((item) => ({ ...item, truncate: false })),
        ...(other ? [{ label: text('other_alcohol_consumption_rules'), description: other }] : []),
      ],
    },
  ]
}

/**
 * Without an answer on bringing alcohol there is no block, even if other alcohol fields are filled
 * in.
 */
export const alcoholicBeverageMutator = (
  details: EventFaqRecord,
): ListingCategoryRecord | undefined =>
  details.bring_alcohol && {
    key: 'alcoholic_beverage',
    Icon: DrinkAlcoholicIcon,
    title: blockTitle('alcoholic_beverages'),
    testID: testIDs.screens.listing.alcoholicBeveragesContainer,
    content: alcoholEntry(details),
  }

/**
 * The entry for guests compares the stored answer with the first and the last of these values, so
 * renaming one here alone would send it down the wrong branch.
 */
export const getBringAlcoholItems = () =>
  radioOptions(
    ['bring_alcohol_allowed', 'bring_alcohol_not_allowed', 'no_alcohol_allowed'],
    alcoholicBeverageTranslationKeys,
  )

/**
 * These are the values expected in the field for the rules on brought alcohol, which guests see
 * only if bringing it is allowed.
 */
export const getOwnAlcoholRulesItems = () =>
  radioOptions(
    ['any_alcohol', 'liquor_not_allowed', 'licensed_liquor'],
    alcoholicBeverageTranslationKeys,
  )

/**
 * Unlike the list for guests, the options include the host's own rule, which has a test ID of its
 * own like the others. Its label is replaced by a general one for the form; the replacement has to
 * follow the spread, or the text from the table would win.
 */
export function getAlcoholConsumptionRules() {
  const { alcoholicBeverages: ids } = testIDs.screens
  return fieldOptions(
    {
      alcohol_must_be_served_by_licensed_vendor: ids.licensedOnlySwitcher,
      can_purchase_alcohol_at_full_service_bar: ids.allPurchaseOnSiteSwitcher,
      can_purchase_beer_wine_at_bar: ids.beerWineOnSiteSwitcher,
      other_alcohol_consumption_rules: ids.otherSwitcher,
    },
    {
      ...alcoholicBeverageTranslationKeys,
      other_alcohol_consumption_rules: 'calendar_sync.options.other',
    },
  )
}
