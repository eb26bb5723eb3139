/*
 * Shows one yes/no answer as a switch, and updates it as soon as the host toggles it.
 */
import { Divider } from 'app/components/layout/Divider'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import { useAnswer, type KeysOf } from './useEventFaq'

/** A yes/no question. */
export function EventFaqSwitcher({ value, label = '', testID }: EventFaqOption) {
  const field = value as KeysOf<boolean>
  // An unanswered question looks the same as a "no". The default is for display only: nothing is
  // stored until the host uses the switch.
  const { answer = false, updateParameters } = useAnswer(field)
  return (
    <>
      <Switcher
        label={label}
        value={answer}
        onChange={(isTrue) => updateParameters({ [field]: isTrue })}
        testID={resolveTestID(testID)}
      />
      <Divider variant="extraSmall" />
    </>
  )
}
