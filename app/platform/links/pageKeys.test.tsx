/*
 * Fires key events at the page to check Escape and the movement within a radio group. Each test
 * disconnects at its end, since the listeners sit on the window and would act in the next test,
 * too.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { connectPageKeys } from './pageKeys'
import type { ShownScreens } from './shownScreens'

// Each row lists the keydowns before a single keyup, and how often that keyup may close something.
test.each([
  ['closes what is open', [{}], 1],
  ['ends a composed word', [{ isComposing: true }], 0],
  // Safari ends the composition before the keydown.
  ['ends a composed word in Safari', [{ keyCode: 229 }], 0],
  ['ends a composed word and is held', [{ isComposing: true }, { repeat: true }], 0],
  ["closes a browser's own list, without a keydown", [], 0],
])('Escape %s', (_what, keyDowns, closed) => {
  const [goBack, closeDialog] = [jest.fn(), jest.fn()]
  const disconnect = connectPageKeys({ canClose: () => true, goBack } as never)
  // Plays an open dialog: the window's capture phase comes before the document, so a keyup stopped
  // there never arrives here.
  document.addEventListener('keyup', closeDialog)
  for (const keyDown of keyDowns) fireEvent.keyDown(document.body, { key: 'Escape', ...keyDown })
  fireEvent.keyUp(document.body, { key: 'Escape' })
  expect([goBack, closeDialog].map(({ mock }) => mock.calls.length)).toEqual([closed, closed])
  document.removeEventListener('keyup', closeDialog)
  disconnect()
})

test('arrows and first letters move through a radio group, and Tab leaves it', () => {
  const disconnect = connectPageKeys({} as ShownScreens)
  const items = ['Austria', 'Brazil', 'Österreich', 'Bulgaria'].map((label) => ({
    key: label,
    value: label,
    label,
  }))
  render(<RadioButtonList items={items} onChange={() => {}} />)
  screen.getByRole('radio', { name: 'Austria' }).focus()
  // Each step starts where the last one ended. ArrowDown on Bulgaria gives (3 + 1) % 4 = 0,
  // Austria; ArrowUp then gives -1, which at() reads as the last item. The second "b" wraps round
  // to Brazil, "o" matches Österreich because accents are ignored, and "x" matches nothing, so the
  // focus stays.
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
