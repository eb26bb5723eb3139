/*
 * Tests the track arithmetic directly with plain numbers, then the rendered slider through key
 * presses. Both parts share `track`, on which 1000 units span 300 points and values snap to
 * multiples of 50.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { RangeSlider } from './RangeSlider'
import { chooseThumb, moveThumb, toOffset, type Range } from './rangeTrack'

const track = { min: 0, max: 1000, step: 50, length: 300 }

test('a touch grabs the nearest thumb, or of two overlapping ones the one that can move its way', () => {
  const choose = (offset: number, direction: number, range: Range) =>
    chooseThumb(offset, direction, range, track, 22)
  // The value 300 lies at 90 points, so a touch at 95 is 5 away. At 200 both thumbs are 100 or
  // more away, beyond the radius of 22. The values 950 and 1000 lie 15 points apart, too far to
  // count as overlapping, so distance beats direction.
  expect(choose(95, 1, [300, 1000])).toBe(0)
  expect(choose(290, -1, [300, 1000])).toBe(1)
  expect(choose(200, 1, [300, 1000])).toBe(-1)
  expect(choose(298, -1, [950, 1000])).toBe(1)
  expect(choose(300, -1, [1000, 1000])).toBe(0)
  expect(choose(0, 1, [0, 0])).toBe(1)
})

// A wanted value is first rounded to a step, then clamped: 980 becomes 1000, then 550, one step
// below the other thumb at 600.
test.each<[number, number, Range, Range]>([
  [0, 320, [0, 1000], [300, 1000]],
  [0, 980, [0, 600], [550, 600]],
  [0, -90, [100, 600], [0, 600]],
  [1, 20, [300, 600], [300, 350]],
  [1, 4000, [300, 600], [300, 1000]],
  // A value above a lowered maximum stays until its own thumb is moved.
  [0, 4000, [300, 2000], [950, 2000]],
  [1, 900, [300, 2000], [300, 900]],
])('thumb %i dragged to %i from %j gives %j', (thumb, wanted, from, to) => {
  expect(moveThumb(thumb, wanted, from, track)).toEqual(to)
})

test('clamps values to the ends of the track, and to the start of a track without a range', () => {
  expect([-50, 500, 2000].map((value) => toOffset(value, track))).toEqual([0, 150, 300])
  expect(toOffset(0, { ...track, max: 0 })).toBe(0)
})

test('keys move a thumb, and new values from the parent are not reported', () => {
  const onFinish = jest.fn()
  const slider = (values: Range, disabled = false) => (
    <RangeSlider
      {...track}
      values={values}
      disabled={disabled}
      onValuesChange={onFinish}
      onValuesChangeFinish={onFinish}
    />
  )
  const { rerender } = render(slider([0, 1000]))
  const press = (name: string, key: string) =>
    fireEvent.keyDown(screen.getByRole('slider', { name }), { key })

  press('Minimum', 'ArrowRight')
  // One mock serves both callbacks, so a key press that moves a thumb counts as two calls.
  expect(onFinish.mock.calls).toEqual([[[50, 1000]], [[50, 1000]]])

  onFinish.mockClear()
  rerender(slider([200, 800]))
  press('Maximum', 'ArrowUp')
  expect(onFinish).toHaveBeenLastCalledWith([200, 850])

  onFinish.mockClear()
  rerender(slider([200, 1000]))
  // At the end of the track the thumb can't move, so nothing is reported.
  press('Maximum', 'ArrowRight')
  rerender(slider([200, 1000], true))
  press('Minimum', 'ArrowRight')
  expect(onFinish).not.toHaveBeenCalled()
})
