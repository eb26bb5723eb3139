/*
 * Follows toasts from `NotifyUser` to what `ToastHost` renders, with fake timers in place of real
 * waiting. The host has to be rendered before a toast is sent, since earlier ones are lost. Toasts
 * are sent inside `act`, so that the host has rendered them before the next step.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { hideToast, NotifyUser } from './NotifyUser'
import { ToastSubject$, type Toast } from './toast'
import { ToastHost } from './ToastHost'
import { ToastMessage } from './ToastMessage'
import { showReportedMessagesSuccessToast } from './toastPresets'

/**
 * With initial metrics the provider renders its children at once instead of waiting for a
 * measurement.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
}

const renderHost = () =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ToastHost />
    </SafeAreaProvider>,
  )

/**
 * Timers fire inside `act`, so the state they set is rendered, and effects have run, when the
 * promise resolves.
 */
const advanceTime = (ms: number) => act(async () => jest.advanceTimersByTime(ms))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('omitted options get their defaults, an empty animation stays', () => {
  const requests: (Toast | null)[] = []
  // Listens to the subject directly, so this test needs no host.
  const stop = ToastSubject$.subscribe((toast) => requests.push(toast))
  NotifyUser('Saved')
  NotifyUser('Copied', 'normal', 700, undefined, 'top')
  // Null is kept because default parameters replace only undefined, as in the call above.
  NotifyUser('No', 'danger', 3000, null, 'bottom', { style: { margin: 4 } })
  stop()
  expect(requests).toMatchObject([
    { content: 'Saved', type: 'success', animationType: 'slide-in', placement: 'bottom' },
    { type: 'normal', duration: 700, animationType: 'slide-in', placement: 'top' },
    { type: 'danger', duration: 3000, animationType: null, style: { margin: 4 } },
  ])
})

test('each toast stays for its time', async () => {
  NotifyUser('Before the host')
  renderHost()
  act(() => NotifyUser('Short', 'success', 700))
  act(() => NotifyUser('Long'))
  // Two steps are needed: the timer for the way out starts only after the render that follows the
  // first 700 ms. The next 300 ms then cover its 250.
  await advanceTime(700)
  await advanceTime(300)
  expect(screen.queryByText('Before the host')).toBeNull()
  expect(screen.queryByText('Short')).toBeNull()
  expect(screen.getByText('Long')).toBeTruthy()
})

test('a repeated toast is shown once, for its full duration', async () => {
  renderHost()
  act(() => NotifyUser('Copied', 'success', 700))
  await advanceTime(600)
  // The second toast has a new id and so a new box with a fresh timer. At 1200 ms the first would
  // be gone, while this one lasts until 1300.
  act(() => NotifyUser('Copied', 'success', 700))
  await advanceTime(600)
  expect(screen.getAllByRole('status').map(({ textContent }) => textContent)).toEqual(['Copied'])
})

test('a close button closes all toasts, and the next one is shown', async () => {
  renderHost()
  act(() => {
    NotifyUser('Another')
    showReportedMessagesSuccessToast()
  })
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  act(() => {
    // Closes toasts that are leaving already, which doesn't restart their timers. 'Next' is sent
    // afterwards and must not be marked as leaving with them.
    hideToast()
    NotifyUser('Next')
  })
  await advanceTime(300)
  expect(screen.getAllByRole('status').map(({ textContent }) => textContent)).toEqual(['Next'])
})

test('a picture replaces the title, and a space precedes the subtitle', () => {
  render(<ToastMessage title="Title" subtitle="added" imageId="loft" />)
  expect(screen.queryByText('Title')).toBeNull()
  // The space must be the no-break one; a normal space would fail here.
  expect(screen.getByTestId('toastSubtitle').textContent).toBe('\u00A0added')
})

test('a new press closes the error toast of the previous one', async () => {
  renderHost()
  render(<LinkButton onPress={() => NotifyUser('Saved')}>Save</LinkButton>)
  // 'Saved' has other content and so doesn't replace this toast. It has to be closed by the press
  // itself.
  act(() => NotifyUser('Not saved', 'danger'))
  fireEvent.click(screen.getByText('Save'))
  await advanceTime(300)
  expect(screen.queryByText('Not saved')).toBeNull()
  expect(screen.getByText('Saved')).toBeTruthy()
})
