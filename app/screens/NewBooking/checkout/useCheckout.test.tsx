import { act, render, screen } from '@testing-library/react'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { DialogHost } from 'app/platform/views/dialog'
import { TransactProblemSubject$ } from 'app/screens/Account/TransactProblemSubject'
import { getProfileTransactSuccess } from 'app/session/profilesSlice'
import { renderNavigator } from 'app/store/renderNavigator'

test('what keeps a guest from every booking is told by a checkout only while it is in front', async () => {
  const store = await renderNavigator({ user: 'guest' })
  render(<DialogHost />)
  await act(async () => {
    store.dispatch(getProfileTransactSuccess({ data: ['Pending Reviews'], message: '' }))
  })
  await act(async () => Navigate('CheckoutScreen', { listingId: 'loft' }))
  await act(async () => Navigate('LanguageSelectScreen'))
  const tell = () => act(async () => TransactProblemSubject$.next({ showTransactProblem: true }))
  await tell()
  expect(screen.queryByRole('alertdialog')).toBeNull()
  await act(async () => GoBack())
  await tell()
  expect(await screen.findByRole('alertdialog')).toBeTruthy()
})
