/*
 * Drives the blockers through configuration changes and checks which of the app, its loader and
 * the dialogs are in the document. `open` prepares the page and the values before it mounts the
 * tree, `maintain` changes the maintenance state afterwards, and the `has` helpers look at the
 * result. The last table tests the version comparison by itself.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { localValues, setLocalValues } from 'app/platform/experiments/localValues'
import { startTestStore } from 'app/store/startTestStore'
import { AppBlockers } from './AppBlockers'
import { HideAppLoaderSubject$ } from './HideAppLoaderSubject'
import { isVersionSupported } from './isVersionSupported'

const open = (flags = {}, configs = {}) => {
  // As in public/index.html.
  document.body.innerHTML = '<div id="loader"><div data-testid="appLoaderAnimation"></div></div>'
  // Comes before the render because the update dialog reads the minimum version once, when it
  // mounts.
  setLocalValues({ ...localValues, flags, configs })
  render(
    <Provider store={startTestStore([])}>
      <AppBlockers>
        <Text>The app</Text>
      </AppBlockers>
    </Provider>,
  )
}
const maintain = (config: object) =>
  act(() => setLocalValues({ configs: { app_maintenance: { ...config } } }))
const hasLoader = () => screen.queryByTestId('appLoaderAnimation') !== null
const hasApp = () => screen.queryByText('The app') !== null

test('maintenance replaces the app, which returns without its loader', async () => {
  open({ minimumAppVersion: '99' })
  expect([hasApp(), hasLoader()]).toEqual([true, true])
  act(() => HideAppLoaderSubject$.next())
  await waitFor(() => expect(hasLoader()).toBe(false))

  maintain({ isMaintenance: true })
  expect(screen.getByText('We are making some improvements and will be back soon.')).toBeTruthy()
  expect([hasApp(), screen.queryByText('App update required')]).toEqual([false, null])
  // Half past two in local time, month 4 being May. The config holds seconds, hence the division
  // by 1000 in the next line.
  const end = new Date(2025, 4, 5, 14, 30)
  maintain({ isMaintenance: true, time: end.getTime() / 1000 })
  expect(screen.getByText(/expect to be back at 2:30 pm\.$/i)).toBeTruthy()

  // `AppBlockers` stayed mounted during the maintenance and remembers that the loader was
  // dismissed, so the app comes back alone.
  maintain({ isMaintenance: false })
  expect([hasApp(), hasLoader()]).toEqual([true, false])
})

test('an app that opens during the maintenance shows its loader only afterwards', async () => {
  open({}, { app_maintenance: { isMaintenance: true } })
  await waitFor(() => expect(hasLoader()).toBe(false))
  expect(hasApp()).toBe(false)
  maintain({ isMaintenance: false })
  // Nothing was sent on the subject in this test, so the loader is still due.
  expect([hasApp(), hasLoader()]).toEqual([true, true])
})

test.each([
  [true, false],
  [false, true],
])('a tap beside the update dialog, dismissible %s', (dismissibleUpgradeModal, stays) => {
  open({ minimumAppVersion: '99', dismissibleUpgradeModal })
  const card = screen.getByTestId('mandatoryUpdateCntr')
  fireEvent.click(card)
  expect(screen.queryByText('App update required')).toBeTruthy()
  // The backdrop is the sibling just before the card.
  fireEvent.click(card.previousElementSibling as HTMLElement)
  expect(screen.queryByText('App update required') !== null).toBe(stays)
})

test.each([
  ['1.2.3', '', true],
  ['1.2.3', '1.2.3', true],
  ['1.2.3', '1.2.4', false],
  ['1.2.3', '1.2', true],
  ['1.2.3-beta.1', '1.2', false],
  ['1.2.3', 'soon', false],
  ['1.2', '1', false],
])('version %s with the minimum "%s"', (version, minimum, isSupported) => {
  // A minimum of "1.2" covers 1.2.3, but semver leaves prereleases such as 1.2.3-beta.1 out of a
  // range that names none. "soon" is no valid range and "1.2" no full version, so both give false.
  expect(isVersionSupported(version, minimum)).toBe(isSupported)
})
