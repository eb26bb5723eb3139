/*
 * Renders the loader beside the dialog host and rerenders it with changing error texts, to check
 * when the dialog opens and what each answer does.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { DialogHost } from 'app/platform/views/dialog'
import { ScreenLoader } from './ScreenLoader'

test('an error opens the dialog once, and the next error opens it again', () => {
  const goBack = jest.fn()
  const createLoader = (errorMessage: string) => (
    <>
      <ScreenLoader goBack={goBack} errorMessage={errorMessage} />
      <DialogHost />
    </>
  )
  const isDialogOpen = () => screen.queryByRole('alertdialog') !== null
  const answer = (text: string) => fireEvent.click(screen.getByText(text))

  const { rerender } = render(createLoader(''))
  expect(isDialogOpen()).toBe(false)
  rerender(createLoader('Timeout'))
  answer('Wait')
  // The same text and the same `goBack` leave the effect's dependencies equal, so this rerender
  // must not bring the dialog back after "Wait".
  rerender(createLoader('Timeout'))
  expect([isDialogOpen(), goBack.mock.calls.length]).toEqual([false, 0])

  rerender(createLoader('No connection'))
  answer('Go back')
  expect([isDialogOpen(), goBack.mock.calls.length]).toEqual([false, 1])
  expect(screen.getByTestId('loaderSpinnerCnt')).toBeTruthy()
})
