import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import { EventFaqSwitcher } from './EventFaqSwitcher'
import { EventFaqSwitcherWithTextBox } from './EventFaqSwitcherWithTextBox'

type Props = {
  items: EventFaqOption[]
  /** The question with an answer in the host's own words. */
  otherField?: string
  otherPlaceholder?: string
}

export const EventFaqSwitcherList = ({ items, otherField, otherPlaceholder = '' }: Props) =>
  items.map((item) =>
    item.value === otherField ? (
      <EventFaqSwitcherWithTextBox key={item.value} {...item} placeholder={otherPlaceholder} />
    ) : (
      <EventFaqSwitcher key={item.value} {...item} />
    ),
  )
