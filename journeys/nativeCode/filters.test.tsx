import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Keyboard } from 'react-native'
import * as experiments from 'app/platform/experiments/experimentsService'
import { findText, press, pressText, startPhone } from './phone'

test('a price counts whose field is left only while the filters close', async () => {
  const gates = ['show_total_price', 'show_total_price_filter_histogram']
  jest.spyOn(experiments, 'checkGate').mockImplementation((name) => gates.includes(name))
  await startPhone({ user: 'guest-1' })
  await pressText('Dinner')
  const all = (await findText(/^\d+ dinner spaces$/)).props.children
  await press('filtersBtn')
  // The slider has a part of that name as well.
  const maximum = await waitFor(() => screen.getAllByLabelText('Maximum')[1])
  await waitFor(() => expect(maximum).toBeEnabled())
  await fireEvent.changeText(maximum, '900')
  // A phone keeps the keyboard at a press on a button. It goes with the screen, and tells the field.
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => maximum.props.onBlur({}))
  await press('viewSpacesBtn')
  await waitFor(() => expect(screen.queryByText(all)).toBeNull())
  await findText(/^\d+ dinner spaces$/)
})
