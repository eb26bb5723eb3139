import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import { EventFaqSwitcherQuantityDesc } from './EventFaqSwitcherQuantityDesc'

type Props = {
  items: EventFaqOption[]
  /** Placeholders by item. They replace the default one, which asks for a short description. */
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
