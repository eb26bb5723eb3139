import { fireEvent, render, screen } from '@testing-library/react'
import { WheelPicker } from './WheelPicker'

const items = [
  { label: '9:00 am', value: 6, color: 'gray' },
  { label: '9:30 am', value: 7 },
  { label: '10:00 am', value: 8 },
]

function renderPicker(selectedValue: number) {
  const onValueChange = jest.fn()
  render(
    <WheelPicker
      items={items}
      selectedValue={selectedValue}
      onValueChange={onValueChange}
      testID="wheel"
    />,
  )
  return onValueChange
}

const selected = () => screen.getByRole('option', { selected: true }).textContent

it('reports other items, grey ones too', () => {
  const onValueChange = renderPicker(7)
  fireEvent.click(screen.getByText('9:30 am'))
  expect(onValueChange).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('9:00 am'))
  fireEvent.keyDown(screen.getByTestId('wheel'), { key: 'ArrowDown' })
  expect(onValueChange.mock.calls).toEqual([[6], [8]])
  // The parent has accepted neither.
  expect(selected()).toBe('9:30 am')
})

it('shows the first item for a value that no item has, and reports nothing', () => {
  const onValueChange = renderPicker(30)
  expect(selected()).toBe('9:00 am')
  expect(onValueChange).not.toHaveBeenCalled()
})
