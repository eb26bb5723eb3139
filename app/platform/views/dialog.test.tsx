import { fireEvent, render, screen } from '@testing-library/react'
import { TouchableOpacity } from 'react-native'
import { DialogHost, showDialog } from './dialog'

const tapBeside = () => {
  const backdrop = screen.getByRole('alertdialog').previousElementSibling
  if (backdrop) fireEvent.click(backdrop)
}

test('dialogs are queued and resolve with the pressed button', async () => {
  const remove = jest.fn()
  const buttons = [{ text: 'Keep' }, { text: 'Delete', onPress: remove }]
  const first = showDialog('Delete this board?', '', buttons)
  const second = showDialog('Later', 'Something went wrong', undefined, { cancelable: true })
  render(<DialogHost />)
  expect(screen.queryByText('Later')).toBeNull()
  tapBeside()
  fireEvent.click(screen.getByRole('button', { name: 'Delete' }))
  expect(await first).toBe('Delete')
  expect(remove).toHaveBeenCalledTimes(1)

  expect(screen.getByRole('button', { name: 'OK' })).toBeTruthy()
  tapBeside()
  expect(await second).toBeUndefined()
  expect(screen.queryByRole('alertdialog')).toBeNull()
})

test('the button that opened a dialog gets the focus back and stays a tab stop', () => {
  render(
    <>
      <TouchableOpacity role="button" onPress={() => void showDialog('Sure?')} />
      <DialogHost />
    </>,
  )
  const opener = screen.getByRole('button')
  opener.focus()
  fireEvent.click(opener)
  fireEvent.click(screen.getByRole('button', { name: 'OK' }))
  expect(document.activeElement).toBe(opener)
  expect(opener.tabIndex).toBe(0)
})
