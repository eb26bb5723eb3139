/*
 * Turns a list of yes/no questions into switches, and gives one of them a text box if the caller
 * names it.
 */
import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import { EventFaqSwitcher } from './EventFaqSwitcher'
import { EventFaqSwitcherWithTextBox } from './EventFaqSwitcherWithTextBox'

type Props = {
  items: EventFaqOption[]
  /** The question with a free-text answer. */
  otherField?: string
  otherPlaceholder?: string
}

/**
 * Without `otherField` no value matches, so each item becomes a plain switch.
 */
export const EventFaqSwitcherList = ({ items, otherField, otherPlaceholder = '' }: Props) =>
  items.map((item) =>
    item.value === otherField ? (
      <EventFaqSwitcherWithTextBox key={item.value} {...item} placeholder={otherPlaceholder} />
    ) : (
      <EventFaqSwitcher key={item.value} {...item} />
    ),
  )
