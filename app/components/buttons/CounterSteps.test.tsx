/*
 * Checks how many steps a held counter button makes, by rendering a small stateful parent and
 * moving fake timers forward between press and release.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { CounterSteps } from './CounterSteps'

function Chairs() {
  const [count, setCount] = useState(0)
  // One setter serves both directions, since the handlers receive the new value and not a
  // difference.
  const steps = { onIncrement: setCount, onDecrement: setCount }
  return <CounterSteps value={count} maxCount={9} name="Chairs" valueStyle={null} {...steps} />
}

// Held for 850 ms, it repeats at 600, 700 and 800, which makes 3.
test.each([
  // The first repeat comes after 600 milliseconds.
  [550, 1],
  [650, 1],
  [850, 3],
])('a button held for %i ms counts to %i', (time, count) => {
  jest.useFakeTimers()
  render(<Chairs />)
  const button = screen.getByLabelText('Chairs +1')
  fireEvent.mouseDown(button, { buttons: 1 })
  // Re-renders after each step.
  for (let ms = 0; ms < time; ms += 50) act(() => jest.advanceTimersByTime(50))
  fireEvent.mouseUp(button)
  fireEvent.click(button)
  // A timer that survived the release would raise the count here.
  act(() => jest.advanceTimersByTime(1000))
  screen.getByLabelText(`Quantity: ${count}`)
  jest.useRealTimers()
})
