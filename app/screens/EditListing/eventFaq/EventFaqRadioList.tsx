import { RADIO_BUTTON_OTHER_KEY, RadioButtonList } from 'app/components/selection/RadioButtonList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import { useUnchangingHandler } from 'app/services/state/useUnchangingHandler'
import { useAnswer, useDraft, type KeysOf } from './useEventFaq'

type Props = {
  title: string
  field: KeysOf<string>
  items: EventFaqOption[]
  /** Offers an answer in the host's own words. */
  otherPlaceholder?: string
  testID?: string
}

/** A question with several answers, of which one holds. */
export function EventFaqRadioList({ title, field, items, otherPlaceholder, testID }: Props) {
  const { answer: stored, updateParameters } = useAnswer(field)
  const isOther =
    otherPlaceholder !== undefined &&
    stored !== undefined &&
    items.every(({ value }) => value !== stored)
  const [otherText, setOtherText] = useDraft(isOther ? stored : '')
  const answer = (text: string) => updateParameters({ [field]: text })
  // A field that is taken away may still report what it held.
  const saveOther = useUnchangingHandler((text: string) => {
    if (isOther) answer(text)
  })
  return (
    <SettingsScreenSection title={title}>
      <RadioButtonList
        items={items.map(({ value, label = '' }) => ({ key: value, value, label }))}
        value={isOther ? RADIO_BUTTON_OTHER_KEY : stored}
        onChange={(value, _key, isOtherChosen) => answer(isOtherChosen ? '' : value)}
        {...(otherPlaceholder !== undefined && {
          otherValue: otherText,
          otherPlaceholder,
          onOtherValueChange: setOtherText,
          onOtherEndEditing: ({ nativeEvent }) => saveOther(nativeEvent.text),
        })}
        testID={resolveTestID(testID)}
      />
    </SettingsScreenSection>
  )
}
