/*
 * Turns a host's answers about quiet hours, flexible hours and other rules into one section of the
 * listing's details, and builds the options for these questions. The three subjects are stored
 * differently: quiet hours as a flag plus a time, flexible hours as the name of a choice, and the
 * related rules as flags and one typed text. `quietHours` first reduces its two fields to one
 * label, and `rulesMutator` then adds an entry for each subject that has something to show.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { getDeviceLocale } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { convertHMtoTimeString } from 'app/i18n/timeUtils'
import { SecurityIcon } from 'app/icons/namedIcons'
import { fieldOptions, radioOptions } from './eventFaqOptions'
import type { EventFaqRecord } from './eventFaqRecord'
import { EventRulesQuietHoursNote } from './EventRulesQuietHoursNote'
import { blockTitle, FAQ, faqText, isAnswered, optionText, ruleItems } from './faqEntries'
import type { ListingCategoryRecord } from './listingCategory'

const RULES = `${FAQ}.rules`

/**
 * Holds field names as well as values of answers. `no_quiet_hours` is not a field of the record;
 * it names the text for `has_quiet_hours: false`.
 */
const eventRulesTranslationKeys: Record<string, TextKey> = {
  no_quiet_hours: `${RULES}.quiet_hours.no_restrictions`,
  has_quiet_hours: `${RULES}.quiet_hours.loud_music_ends_by`,
  has_flexible_hours: `${RULES}.flexible_hours.title`,
  hours_adjusted_upon_request: `${RULES}.flexible_hours.hours_adusted`,
  has_no_flexible_hours: `${RULES}.flexible_hours.not_flexible`,
  is_glitter_allowed: `${RULES}.related.glitter`,
  is_hired_security_required: `${RULES}.related.hired_security`,
  are_open_flames_allowed: `${RULES}.related.flames`,
  are_pets_allowed: `${RULES}.related.pets`,
  is_smoking_allowed: `${RULES}.related.smoking`,
  are_ticketed_events_allowed: `${RULES}.related.ticketed_events`,
  other_event_rules: `${RULES}.related.other`,
}

/** The fields that guests see before they send an inquiry. */
export const INQUIRY_RULES = [
  'has_quiet_hours',
  'loud_music_ends_by',
  'has_flexible_hours',
] as const

/**
 * `other_event_rules` is the one text among flags; `ruleItems` shows what the host typed as the
 * description under its label.
 */
const related = [
  'is_glitter_allowed',
  'is_hired_security_required',
  'are_open_flames_allowed',
  'are_pets_allowed',
  'is_smoking_allowed',
  'are_ticketed_events_allowed',
  'other_event_rules',
] as const

const text = (value: string) => optionText(eventRulesTranslationKeys, value)

/** Undefined or empty while the host hasn't answered, or hasn't entered when loud music has to end. */
function quietHours({ has_quiet_hours, loud_music_ends_by }: EventFaqRecord) {
  // Has to come before the next check, which would otherwise take a missing answer for a "no" and
  // announce that there are no restrictions.
  if (has_quiet_hours === undefined) return undefined
  if (!has_quiet_hours) return text('no_quiet_hours')
  const end = convertHMtoTimeString(loud_music_ends_by, getDeviceLocale())
  // Without an end time the empty result is passed on, so the caller leaves out the entry instead
  // of showing a sentence that breaks off.
  return end && `${text('has_quiet_hours')} ${end}`
}

export function rulesMutator(details: EventFaqRecord): ListingCategoryRecord | undefined {
  const { has_flexible_hours } = details
  const quiet = quietHours(details)
  // Tests the finished label rather than `has_quiet_hours`, so quiet hours that still lack a time
  // do not bring up the section by themselves. An answer of `has_no_flexible_hours` does, and
  // gives a section with that one entry.
  if (!quiet && !isAnswered(details, ['has_flexible_hours', ...related])) return undefined
  return {
    key: 'rules',
    Icon: SecurityIcon,
    title: blockTitle('event_rules'),
    showDivider: true,
    testID: testIDs.screens.listing.eventRulesContainer,
    content: [
      ...(quiet
        ? [
            {
              subtitle: faqText('rules.quiet_hours.title'),
              items: [{ label: quiet }],
              additionalInformation: EventRulesQuietHoursNote,
            },
          ]
        : []),
      ...(has_flexible_hours
        ? [{ subtitle: text('has_flexible_hours'), items: [{ label: text(has_flexible_hours) }] }]
        : []),
      ...(isAnswered(details, related)
        ? [
            {
              subtitle: faqText('rules.related.title'),
              items: ruleItems(details, related, eventRulesTranslationKeys),
            },
          ]
        : []),
    ],
  }
}

/**
 * The record keeps this answer as a boolean, so these values stand for false and true and are not
 * stored as they are.
 */
export const getQuietHoursItems = () =>
  radioOptions(['no_quiet_hours', 'has_quiet_hours'], eventRulesTranslationKeys)

/**
 * Here the values are the ones that the record holds in `has_flexible_hours`.
 */
export const getFlexibleHoursItems = () =>
  radioOptions(['hours_adjusted_upon_request', 'has_no_flexible_hours'], eventRulesTranslationKeys)

/** The asterisk refers to a note on residential spaces. */
export function getRelatedRuleItems() {
  const { eventRules: ids } = testIDs.screens
  // The asterisk is added after translation, and the non-breaking space before it keeps it on the
  // same line as the end of the label.
  return fieldOptions(
    {
      is_glitter_allowed: ids.glitterAllowedSwitcher,
      is_hired_security_required: ids.hiredSecurityRequiredSwitcher,
      are_open_flames_allowed: ids.openFlamesAllowedSwitcher,
      are_pets_allowed: ids.petsAllowedSwitcher,
      is_smoking_allowed: ids.smokingAllowedSwitcher,
      are_ticketed_events_allowed: ids.tickedEventsAllowedSwitcher,
      other_event_rules: ids.otherEventRulesSwitcher,
    },
    eventRulesTranslationKeys,
  ).map((option) =>
    option.value === 'are_ticketed_events_allowed'
      ? { ...option, label: `${option.label}\u00a0*` }
      : option,
  )
}
