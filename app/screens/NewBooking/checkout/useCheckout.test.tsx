import { act, render, screen } from '@testing-library/react'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { DialogHost } from 'app/platform/views/dialog'
import { TransactProblemSubject$ } from 'app/screens/Account/TransactProblemSubject'
import { getProfileTransactSuccess } from 'app/session/profilesSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { CheckoutNavigationSubject$ } from './CheckoutNavigationSubject'

test('a problem that prevents all bookings is shown by a checkout only while it is focused', async () => {
  const store = await renderNavigator({ user: 'guest' })
  render(<DialogHost />)
  await act(async () => {
    store.dispatch(getProfileTransactSuccess({ data: ['Pending Reviews'], message: '' }))
  })
  await act(async () => Navigate('CheckoutScreen', { listingId: 'loft' }))
  await act(async () => Navigate('LanguageSelectScreen'))
  const emitProblem = () =>
    act(async () => TransactProblemSubject$.next({ showTransactProblem: true }))
  await emitProblem()
  expect(screen.queryByRole('alertdialog')).toBeNull()
  await act(async () => GoBack())
  await emitProblem()
  expect(await screen.findByRole('alertdialog')).toBeTruthy()
})

test('a guest without referrals returns to the home screen after a request', async () => {
  await renderNavigator({ user: 'guest' })
  const home = CurrentRoute()
  await act(async () => Navigate('CheckoutScreen', { listingId: 'loft' }))
  expect(CurrentRoute()).toBe('CheckoutScreen')
  await act(async () => CheckoutNavigationSubject$.next({ listingId: 'loft', route: 'ROOT' }))
  expect(CurrentRoute()).toBe(home)
})
