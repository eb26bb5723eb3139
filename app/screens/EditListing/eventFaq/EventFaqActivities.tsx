/*
 * Lets a host list the activities that a space offers and tick those that it prohibits. Offered
 * items are rows that save themselves, while the prohibited ones share a single checkbox list.
 * `useCheckBoxValue` connects that list to the answers: one yes/no field per checkbox, and one
 * text field for anything else.
 */
import { Divider } from 'app/components/layout/Divider'
import { CheckboxList } from 'app/components/selection/CheckboxList'
import { getAvailableItems, getProhibitedItems } from 'app/records/listings/eventFaq/activitiesFaq'
import { faqText } from 'app/records/listings/eventFaq/faqEntries'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { AddOnNote } from './AddOnNote'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqItemList } from './EventFaqItemList'
import { useCheckBoxValue } from './useCheckBoxValue'
import type { KeysOf } from './useEventFaq'

export function EventFaqActivities() {
  const prohibited = getProhibitedItems()
  // The item values double as names of answer fields. The cast isn't checked, so a new item needs
  // a boolean field of exactly that name.
  const {
    checkedValues,
    updateCheckedValue,
    otherTextValue,
    setOtherTextValue,
    saveOtherTextValue,
  } = useCheckBoxValue(
    prohibited.map(({ value }) => value as KeysOf<boolean>),
    'other_prohibited_activity',
  )
  // In the checkbox list the key is the item's value, so `onToggle` can pass it on as the field to
  // update. The free text is set on each change, but saved only when editing ends.
  return (
    <>
      <EventFaqHeading topic="event_activities" />
      <EventFaqItemList
        items={getAvailableItems()}
        placeholders={{
          misc_activities: faqText('activities.available.misc_activities.placeholder'),
        }}
      />
      <AddOnNote />
      <SettingsScreenSection
        title={faqText('activities.prohibited.title')}
        subtitle={faqText('activities.prohibited.subtitle')}
      >
        <CheckboxList
          items={prohibited.map(({ value, placeholder = '' }) => ({
            key: value,
            value,
            placeholder,
          }))}
          values={checkedValues}
          onToggle={(_wasChecked, key) => updateCheckedValue(key)}
          otherValue={otherTextValue}
          otherPlaceholder={faqText('activities.prohibited.other_placeholder')}
          onOtherValueChange={setOtherTextValue}
          onOtherEndEditing={saveOtherTextValue}
        />
      </SettingsScreenSection>
      <Divider variant="large" />
    </>
  )
}
