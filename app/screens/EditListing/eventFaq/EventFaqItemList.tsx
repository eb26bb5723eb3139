import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import { EventFaqSwitcherQuantityDesc } from './EventFaqSwitcherQuantityDesc'

type Props = {
  items: EventFaqOption[]
  /** For those items of which more is to be said than a short description. */
  placeholders?: Record<string, string>
}

export const EventFaqItemList = ({ items, placeholders = {} }: Props) =>
  items.map((item) => (
    <EventFaqSwitcherQuantityDesc
      key={item.value}
      {...item}
      descriptionPlaceholder={placeholders[item.value]}
    />
  ))
