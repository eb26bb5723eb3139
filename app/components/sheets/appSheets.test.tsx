/*
 * Runs the same scenario against both app-wide sheets: a message mounts and fills the sheet, and a
 * press on its close button empties it. The sheets are driven only through their subjects and the
 * rendered output, as the rest of the app would do it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import type { Subject } from 'app/basics/createSubject'
import { GenericBottomSheet } from './GenericBottomSheet'
import { GenericBottomSheetSubject$, openGenericSheet } from './genericSheet'
import { MountOnFirstEvent } from './MountOnFirstEvent'
import { TooltipBottomSheet } from './TooltipBottomSheet'
import { openTooltipSheet, TooltipBottomSheetSubject$ } from './tooltipSheet'

/**
 * The provider renders its children only once it knows the insets, and nothing measures them in a
 * test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
}

it.each([
  ['generic', GenericBottomSheet, GenericBottomSheetSubject$ as Subject<unknown>, openGenericSheet],
  ['tooltip', TooltipBottomSheet, TooltipBottomSheetSubject$ as Subject<unknown>, openTooltipSheet],
])('mounts, fills and empties the %s sheet from anywhere', (_name, Sheet, subject, open) => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <MountOnFirstEvent subject={subject} load={() => Sheet} />
    </SafeAreaProvider>,
  )
  // Only the generic sheet needs `showCloseButton`; the tooltip sheet passes `onClose` to its
  // header in any case.
  const options = { title: 'Processing', showCloseButton: true }
  // This one message has to mount the sheet and also reach it.
  act(() => open(<Text>This covers our costs.</Text>, options))
  // Without an animation the sheet stays hidden.
  expect(screen.getByRole('heading', { hidden: true }).textContent).toBe('Processing')

  fireEvent.click(screen.getByLabelText('Close'))
  expect(screen.queryByText('This covers our costs.')).toBeNull()
  expect(screen.queryByRole('heading', { hidden: true })).toBeNull()
})
