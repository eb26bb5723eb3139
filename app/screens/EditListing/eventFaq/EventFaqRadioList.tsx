/*
 * Shows a single-choice question whose answer is one string, either the value of a listed item or
 * the host's own text. No flag is stored to tell them apart: it is worked out from the answer.
 */
import { RADIO_BUTTON_OTHER_KEY, RadioButtonList } from 'app/components/selection/RadioButtonList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { useAnswer, type KeysOf } from './useEventFaq'

type Props = {
  title: string
  field: KeysOf<string>
  items: EventFaqOption[]
  /** Adds an option with a free-text answer. */
  otherPlaceholder?: string
  testID?: string
}

/** A single-choice question. */
export function EventFaqRadioList({ title, field, items, otherPlaceholder, testID }: Props) {
  const { answer, updateValues, send, updateParameters, switchAnswer } = useAnswer(field)
  // With the items `a` and `b`, the answer `a` is a listed one, and `Only snacks` counts as free
  // text. So does an empty string, which keeps the option selected before the host types. An
  // undefined answer selects nothing.
  const isOther =
    otherPlaceholder !== undefined &&
    answer !== undefined &&
    items.every(({ value }) => value !== answer)
  return (
    <SettingsScreenSection title={title}>
      <RadioButtonList
        items={items.map(({ value, label = '' }) => ({ key: value, value, label }))}
        value={isOther ? RADIO_BUTTON_OTHER_KEY : answer}
        onChange={(value, _key, isOtherChosen) => {
          // Moving between a listed option and the text goes through `switchAnswer`. Tapping the
          // text option again does nothing, so the text isn't overwritten.
          if (isOther !== isOtherChosen) switchAnswer(isOtherChosen, value, '')
          else if (!isOther) updateParameters({ [field]: value })
        }}
        {...(otherPlaceholder !== undefined && {
          otherValue: isOther ? answer : '',
          otherPlaceholder,
          onOtherValueChange: (text) => updateValues({ [field]: text }),
          onOtherEndEditing: send,
        })}
        testID={resolveTestID(testID)}
      />
    </SettingsScreenSection>
  )
}
