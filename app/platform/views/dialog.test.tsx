import { fireEvent, render, screen } from '@testing-library/react'
import { DialogHost, showDialog } from './dialog'

const tapBeside = () => {
  const backdrop = screen.getByRole('alertdialog').previousElementSibling
  if (backdrop) fireEvent.click(backdrop)
}

test('dialogs come one after the other and answer with the pressed button', async () => {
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
