import { Divider } from 'app/components/layout/Divider'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import type { EventFaqOption } from 'app/screens/Listing/eventFaq/eventFaqOptions'
import { useEventFaq, type KeysOf } from './useEventFaq'

/** A question of yes or no. */
export function EventFaqSwitcher({ value, label = '', testID }: EventFaqOption) {
  const { eventFaq, updateParameters } = useEventFaq()
  const field = value as KeysOf<boolean>
  return (
    <>
      <Switcher
        label={label}
        value={eventFaq[field] ?? false}
        onChange={(answer) => updateParameters({ [field]: answer })}
        testID={resolveTestID(testID)}
      />
      <Divider variant="extraSmall" />
    </>
  )
}
