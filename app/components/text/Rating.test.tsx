/*
 * Checks which star characters belong to a rating, then how `Rating` shows them and when a press
 * reaches `onRatingSelect`. The component tests re-render one instance, so they also cover the
 * change between two sets of props.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { Rating } from './Rating'
import { getRatingStars } from './ratingStars'

// A fraction up to .5 adds an `h`, a larger one a whole `*`: 4.01 gives `****h`, but 4.51 gives
// `*****`. More than 5 still gives five characters.
test.each([
  [undefined, ''],
  [0, ''],
  [NaN, ''],
  [0.3, 'h))))'],
  [0.5, 'h))))'],
  [4, '****)'],
  [4.01, '****h'],
  [4.5, '****h'],
  [4.51, '*****'],
  [5.3, '*****'],
])('a rating of %s has the stars "%s"', (rating, stars) => {
  expect(getRatingStars(rating).join('')).toBe(stars)
})

const countStars = () => screen.queryAllByTestId('ratingStarCnt').length

test('a rating that falls to none loses its stars and keeps its count', () => {
  const { rerender } = render(<Rating rating={4} reviewsAmount={12} />)
  expect(countStars()).toBe(5)
  rerender(<Rating rating={0} reviewsAmount={12} />)
  expect([countStars(), screen.getByTestId('ratingReviewsAmount').textContent]).toEqual([0, '12'])
  rerender(<Rating reviewsAmount={0} />)
  expect(screen.queryByTestId('ratingStarsCnt')).toBeNull()
  expect(screen.getByText('0')).toBeTruthy()
})

test('only an editable rating can be selected', () => {
  const onRatingSelect = jest.fn()
  const { rerender } = render(<Rating rating={3} onRatingSelect={onRatingSelect} />)
  const pressLast = () => fireEvent.click(screen.getAllByTestId('ratingStarCnt')[4])
  pressLast()
  expect(onRatingSelect).not.toHaveBeenCalled()
  rerender(<Rating rating={3} editable onRatingSelect={onRatingSelect} />)
  pressLast()
  expect(onRatingSelect.mock.calls).toEqual([[5]])
  // The press reported 5, yet the third star stays the pressed one, since it follows the `rating`
  // prop.
  const chosen = screen.getByRole('button', { pressed: true })
  expect(chosen).toBe(screen.getAllByTestId('ratingStarCnt')[2])
})
