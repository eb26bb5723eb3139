import { NavigationContext } from '@react-navigation/native'
import { fireEvent, render, renderHook, screen } from '@testing-library/react'
import type { ContextType, PropsWithChildren } from 'react'
import { DialogHost } from 'app/platform/views/dialog'
import { useTimesFailure } from './useBookedDays'

function openCalendar(hasFailed: boolean, isFocused = true) {
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  )
  return renderHook(useTimesFailure, { wrapper, initialProps: hasFailed })
}

test('shows an error once if times fail to load, in the focused calendar', () => {
  render(<DialogHost />)
  const calendars = [openCalendar(false, false), openCalendar(false)]
  for (const { rerender } of calendars) rerender(true)
  fireEvent.click(screen.getByRole('button', { name: 'OK' }))
  expect(screen.queryByRole('alertdialog')).toBeNull()
  // The next calendar has sent no request yet.
  openCalendar(true)
  expect(screen.queryByRole('alertdialog')).toBeNull()
})
