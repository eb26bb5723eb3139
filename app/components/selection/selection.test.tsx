import { act, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { CHECKBOX_OTHER_KEY, CheckboxList } from './CheckboxList'
import { RADIO_BUTTON_OTHER_KEY, RadioButtonList } from './RadioButtonList'
import { Switcher } from './Switcher'

const calls: unknown[][] = []
const record =
  (name: string) =>
  (...args: unknown[]) =>
    void calls.push([name, ...args])
beforeEach(() => calls.splice(0))
afterEach(() => jest.useRealTimers())

const item = { key: 'wifi_key', value: 'wifi', placeholder: 'Wi-Fi', label: 'Wi-Fi' }

test.each([
  ['checks an item', [], 'Wi-Fi', [['toggle', false, 'wifi_key', false, 'Wi-Fi']]],
  ['unchecks an item', ['wifi'], 'Wi-Fi', [['toggle', true, 'wifi_key', false, 'Wi-Fi']]],
  ['checks other', [], 'Other', [['toggle', false, CHECKBOX_OTHER_KEY, true, 'Other']]],
  [
    'unchecks other and clears its text',
    [CHECKBOX_OTHER_KEY],
    'Other',
    [
      ['text', ''],
      ['toggle', true, CHECKBOX_OTHER_KEY, true, 'Other'],
    ],
  ],
])('check boxes: %s', (_case, values, name, reports) => {
  render(
    <CheckboxList
      items={[item]}
      values={values}
      onToggle={record('toggle')}
      onOtherValueChange={record('text')}
    />,
  )
  const isOther = values[0] === CHECKBOX_OTHER_KEY
  expect(screen.queryAllByRole('textbox')).toHaveLength(isOther ? 1 : 0)
  fireEvent.click(screen.getByRole('checkbox', { name }))
  expect(calls).toEqual(reports)
})

test.each([
  [
    'an item, which clears the other text',
    {},
    'Wi-Fi',
    [
      ['text', ''],
      ['change', 'wifi', 'wifi_key', false],
    ],
  ],
  ['other', {}, 'Other', [['change', RADIO_BUTTON_OTHER_KEY, RADIO_BUTTON_OTHER_KEY, true]]],
  ['nothing while disabled', { disabled: true }, 'Wi-Fi', []],
  [
    'an item of a list without other',
    { onOtherValueChange: undefined },
    'Wi-Fi',
    [['change', 'wifi', 'wifi_key', false]],
  ],
])('radio buttons: selects %s', (_case, props, name, reports) => {
  render(
    <RadioButtonList
      items={[item]}
      onChange={record('change')}
      onOtherValueChange={record('text')}
      {...props}
    />,
  )
  fireEvent.click(screen.getByRole('radio', { name }))
  expect(calls).toEqual(reports)
})

test('a switch is optimistic, and then follows its value', () => {
  jest.useFakeTimers()
  const advanceTime = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  function Owner() {
    const [isOn, setIsOn] = useState(false)
    const save = (next: boolean) => {
      record('save')(next)
      setIsOn(next)
      // The server rejects the change.
      setTimeout(() => setIsOn(!next), 20)
    }
    return <Switcher label="Instant booking" value={isOn} onChange={save} />
  }
  render(<Owner />)
  const control = screen.getByRole<HTMLInputElement>('switch', { name: 'Instant booking' })
  fireEvent.click(control)
  expect(control.checked).toBe(true)
  expect(calls).toEqual([])

  advanceTime(10)
  expect(calls).toEqual([['save', true]])
  expect(control.checked).toBe(true)
  advanceTime(40)
  expect(control.checked).toBe(false)
})
