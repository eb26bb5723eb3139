import { localized, textsUnder } from 'app/i18n/localized'
import type { TextBetween, TextKey, TextUnder } from 'app/i18n/textKeys'
import type { EventFaqItem, EventFaqRecord } from './eventFaqRecord'
import type { CategoryItemRecord } from './listingCategory'

type Keys = Partial<Record<string, TextKey>>
type Field = keyof EventFaqRecord

export const FAQ = 'screens.edit_listing.about.event_faq'
export const faqText = textsUnder(FAQ)

export type EventTopicName = TextBetween<'screens.listing_properties.row.about.event_faq', 'title'>

export const blockTitle = (name: EventTopicName) =>
  localized(`screens.listing_properties.row.about.event_faq.${name}.title`)

type Rule = Field & TextUnder<'spoken.not'>

/** The text of an answer. Text that the host has typed has no key, and is returned as it is. */
export function optionText(keys: Keys, value: string) {
  const key = keys[value]
  return (key && localized(key)) || value
}

/** Whether the host has answered any of these questions, even with "no". */
export const isAnswered = (details: EventFaqRecord, fields: readonly Field[]) =>
  fields.some((field) => details[field] !== undefined)

export const isOffered = (details: EventFaqRecord, fields: readonly Field[]) =>
  fields.some((field) => Boolean(details[field]))

/** A line for each thing that the space offers, with how many there are and what the host says. */
export const offeredItems = (
  details: EventFaqRecord,
  fields: readonly Field[],
  keys: Keys,
  tooltips: Keys = {},
): CategoryItemRecord[] =>
  fields
    .filter((field) => details[field])
    .map((field) => {
      const { quantity, description } = details[field] as EventFaqItem
      return { label: optionText(keys, field), quantity, description, tooltip: tooltips[field] }
    })

/** A line for each rule that the host has answered; what is not allowed is struck through. */
export const ruleItems = (details: EventFaqRecord, fields: readonly Rule[], keys: Keys) =>
  fields
    .filter((field) => details[field] !== undefined)
    .map((field): CategoryItemRecord => {
      const answer = details[field]
      return {
        label: optionText(keys, field),
        description: typeof answer === 'string' ? answer : undefined,
        strikethroughLabel: !answer,
        spokenLabel: answer ? undefined : localized(`spoken.not.${field}`),
      }
    })
