import { fireEvent, render, screen } from '@testing-library/react'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { connectPageKeys } from './pageKeys'
import type { ShownScreens } from './shownScreens'

test('arrows and first letters move through a radio group, and Tab leaves it', () => {
  const disconnect = connectPageKeys({} as ShownScreens)
  const items = ['Austria', 'Brazil', 'Österreich', 'Bulgaria'].map((label) => ({
    key: label,
    value: label,
    label,
  }))
  render(<RadioButtonList items={items} onChange={() => {}} />)
  screen.getByRole('radio', { name: 'Austria' }).focus()
  const steps = [
    ['ArrowDown', 'Brazil'],
    ['b', 'Bulgaria'],
    ['b', 'Brazil'],
    ['o', 'Österreich'],
    ['ArrowRight', 'Bulgaria'],
    ['ArrowDown', 'Austria'],
    ['ArrowUp', 'Bulgaria'],
    ['x', 'Bulgaria'],
    ['a', 'Austria'],
    // The browser then moves the focus on from the last radio button.
    ['Tab', 'Bulgaria'],
  ]
  for (const [key, reached] of steps) {
    fireEvent.keyDown(document.activeElement!, { key })
    expect(document.activeElement?.textContent).toBe(reached)
  }
  disconnect()
})
