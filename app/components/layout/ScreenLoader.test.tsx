import { fireEvent, render, screen } from '@testing-library/react'
import { DialogHost } from 'app/platform/views/dialog'
import { ScreenLoader } from './ScreenLoader'

test('an error opens the dialog once, and the next error opens it again', () => {
  const goBack = jest.fn()
  const draw = (errorMessage: string) => (
    <>
      <ScreenLoader goBack={goBack} errorMessage={errorMessage} />
      <DialogHost />
    </>
  )
  const isAsked = () => screen.queryByRole('alertdialog') !== null
  const answer = (text: string) => fireEvent.click(screen.getByText(text))

  const { rerender } = render(draw(''))
  expect(isAsked()).toBe(false)
  rerender(draw('Timeout'))
  answer('Wait')
  rerender(draw('Timeout'))
  expect([isAsked(), goBack.mock.calls.length]).toEqual([false, 0])

  rerender(draw('No connection'))
  answer('Go back')
  expect([isAsked(), goBack.mock.calls.length]).toEqual([false, 1])
  expect(screen.getByTestId('loaderSpinnerCnt')).toBeTruthy()
})
