/*
 * Runs both buttons through the four combinations of `loading` and `disabled`, comparing presses
 * and visible labels.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { Button } from './Button'
import { PrimaryButton } from './PrimaryButton'

// When it is both loading and disabled, only `Button` keeps its label.
test.each([
  { loading: false, disabled: false, presses: 1, label: [true, true] },
  { loading: true, disabled: false, presses: 0, label: [false, false] },
  { loading: false, disabled: true, presses: 0, label: [true, true] },
  { loading: true, disabled: true, presses: 0, label: [true, false] },
])('loading $loading, disabled $disabled', ({ presses, label, ...state }) => {
  const onPress = jest.fn()
  render(
    <>
      <Button {...state} text="Apply" onPress={onPress} />
      <PrimaryButton {...state} onPress={onPress}>
        Book
      </PrimaryButton>
    </>,
  )
  // The lookup throws when no button has the name, so this also checks that a loading button keeps
  // its accessible name without its visible label.
  for (const name of ['Apply', 'Book']) fireEvent.click(screen.getByRole('button', { name }))
  // Both buttons share the mock, hence the factor of two.
  expect(onPress).toHaveBeenCalledTimes(presses * 2)
  expect(['Apply', 'Book'].map((text) => screen.queryByText(text) !== null)).toEqual(label)
})
