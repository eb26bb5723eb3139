/*
 * Checks `useIsScrolled` and `AnimatedHeader` together, through a small page whose title tells
 * which state the hook reports.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { ScrollView } from 'react-native'
import { AnimatedHeader } from './AnimatedHeader'
import { useIsScrolled } from './useIsScrolled'

function Page() {
  const { isScrolled, scrollProps } = useIsScrolled()
  return (
    <>
      <AnimatedHeader title={isScrolled ? 'Scrolled' : 'At the top'} isScrolled={isScrolled} />
      <ScrollView {...scrollProps} testID="list" />
    </>
  )
}

test('content counts as scrolled from more than 30 points on', () => {
  jest.useFakeTimers()
  render(<Page />)
  const list = screen.getByTestId('list')
  // The positions run in order on one list. 30 is the last that counts as the top and 31 the first
  // beyond it; the final 30 checks the way back.
  const titles = [30, 31, 500, 30].map((scrollTop) => {
    fireEvent.scroll(list, { target: { scrollTop } })
    // The list throttles its scroll events.
    act(() => jest.advanceTimersByTime(200))
    return screen.getByRole('heading').textContent
  })
  expect(titles).toEqual(['At the top', 'Scrolled', 'Scrolled', 'At the top'])
})
