import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Keyboard } from 'react-native'
import * as experiments from 'app/platform/experiments/experimentsService'
import { findText, press, pressText, startPhone } from './phone'

test('a price is applied even if its field loses the focus only while the filters close', async () => {
  const gates = ['show_total_price', 'show_total_price_filter_histogram']
  jest.spyOn(experiments, 'checkGate').mockImplementation((name) => gates.includes(name))
  await startPhone({ user: 'guest-1' })
  await pressText('Dinner')
  const all = (await findText(/^\d+ dinner spaces$/)).props.children
  await press('filtersBtn')
  // The slider has a thumb with the same label.
  const maximum = await waitFor(() => screen.getAllByLabelText('Maximum')[1])
  await waitFor(() => expect(maximum).toBeEnabled())
  await fireEvent.changeText(maximum, '900')
  // On a phone, a tap on a button leaves the keyboard open. It closes with the screen, which blurs the field.
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => maximum.props.onBlur({}))
  await press('viewSpacesBtn')
  await waitFor(() => expect(screen.queryByText(all)).toBeNull())
  await findText(/^\d+ dinner spaces$/)
})
