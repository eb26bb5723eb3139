/*
 * Shows checkboxes, radio buttons and switches, alone and in lists. The components are controlled:
 * they get a value and report a press, and the new value returns to them through the state of the
 * section. Several examples share one piece of state on purpose, so a press in one place can be
 * seen to change others.
 */
import { useState } from 'react'
import { Checkbox } from 'app/components/selection/Checkbox'
import { CheckboxList } from 'app/components/selection/CheckboxList'
import { RadioButton } from 'app/components/selection/RadioButton'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { Switcher } from 'app/components/selection/Switcher'
import { CalendarIcon, SearchIcon } from 'app/icons/namedIcons'
import { Example } from './Example'

/**
 * The entries differ so that one list covers a plain item, one with an icon and one whose text is
 * too long for a row. The key is what the list hands to onToggle and what is stored in values.
 */
const amenities = [
  { key: 'wifi', value: 'wifi', placeholder: 'Wi-Fi' },
  { key: 'parking', value: 'parking', placeholder: 'Parking', Icon: SearchIcon },
  {
    key: 'kitchen',
    value: 'kitchen',
    placeholder: 'A kitchen with all that a caterer needs for a dinner of fifty guests',
  },
]
/**
 * One answer has a hint, one a themed message and one neither, so both lists show the three forms.
 */
const answers = [
  { key: 'now', value: 'now', label: 'Right away', hintText: 'Guests can book without asking.' },
  { key: 'day', value: 'day', label: 'A day before', themedMessage: 'Most hosts choose this.' },
  { key: 'week', value: 'week', label: 'A week before' },
]

export function SelectionSection() {
  // Shared by two checkboxes, two radio buttons and two switches. A checkbox passes its old value
  // to onToggle, so the handler negates it, while Switcher passes the new one. "Off" and "Weekly
  // discount" show the opposite of isOn: turning the discount on gives next = true, stores false
  // and turns "Instant booking" off.
  const [isOn, setIsOn] = useState(true)
  // Holds the keys of the ticked items. From ['wifi'], ticking parking arrives as (false,
  // 'parking') and gives ['wifi', 'parking']; unticking wifi then arrives as (true, 'wifi') and
  // gives ['parking']. Both ways build a new array, which React needs to see a change.
  const [values, setValues] = useState(['wifi'])
  const [answer, setAnswer] = useState('now')
  // The free text of both the checkbox list and the first radio list, so typing in one shows up in
  // the other.
  const [other, setOther] = useState('')
  return (
    <>
      <Example name="Checkbox: plain, disabled, small">
        <Checkbox value={isOn} onToggle={(was) => setIsOn(!was)} name="a" placeholder="I agree" />
        <Checkbox value disabled onToggle={() => {}} name="b" placeholder="Always included" />
        <Checkbox
          value={isOn}
          onToggle={(was) => setIsOn(!was)}
          name="c"
          placeholder="Small"
          size={16}
        />
      </Example>
      <Example name="CheckboxList with a field for other answers">
        <CheckboxList
          title="Amenities"
          items={amenities}
          values={values}
          onToggle={(wasChecked, key) =>
            setValues(wasChecked ? values.filter((value) => value !== key) : [...values, key])
          }
          otherValue={other}
          onOtherValueChange={setOther}
          otherPlaceholder="What else?"
        />
      </Example>
      <Example name="RadioButton: plain, black">
        <RadioButton isSelected={isOn} value onChange={() => setIsOn(true)} label="On" />
        <RadioButton
          isSelected={!isOn}
          value={false}
          onChange={() => setIsOn(false)}
          label="Off"
          blackVariant
        />
      </Example>
      <Example name="RadioButtonList: with lines and other answers, with gaps">
        <RadioButtonList
          title="How soon can guests come?"
          items={answers}
          value={answer}
          onChange={setAnswer}
          otherValue={other}
          onOtherValueChange={setOther}
        />
        <RadioButtonList hideDividers items={answers} value={answer} onChange={setAnswer} />
      </Example>
      <Example name="Switcher: plain, with all its parts">
        <Switcher label="Instant booking" value={isOn} onChange={setIsOn} />
        <Switcher
          label="Weekly discount"
          sublabel="For bookings of seven days or more"
          LabelIcon={<CalendarIcon />}
          hintText="You can change it at any time."
          value={!isOn}
          onChange={(next) => setIsOn(!next)}
        />
      </Example>
    </>
  )
}
