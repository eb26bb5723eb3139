/*
 * Checks that an answer which is switched off and on again returns with its former texts, for
 * switches, a radio button and a checkbox. Each case fills a real store, renders one editor under
 * a route, presses controls by role and name, and compares the values of all text boxes before and
 * after.
 */
import { NavigationRouteContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { startTestStore } from 'app/store/startTestStore'
import { EventFaqActivities } from './EventFaqActivities'
import { EventFaqFoodBeverage } from './EventFaqFoodBeverage'
import { EventFaqRules } from './EventFaqRules'
import { getEventFaqRequestSuccess } from './eventFaqSlice'

const answers = {
  wine_glasses: { quantity: 20, description: 'Red and white.' },
  kitchenette: { description: 'Two plates.' },
  food_beverage_rules: 'Only cake',
  other_prohibited_activity: 'Raves',
  other_event_rules: 'No candles',
}

// The optional fourth value names the control that switches the answer off. A radio button can't
// be unpressed, so its row presses another option; the other rows press the same control twice.
test.each([
  ['switch', 'Wine glasses', EventFaqFoodBeverage],
  ['switch', 'Kitchenette', EventFaqFoodBeverage],
  ['radio', 'Other', EventFaqFoodBeverage, /^Outside food/],
  ['checkbox', 'Other', EventFaqActivities],
  ['switch', 'Other event rules', EventFaqRules],
])(
  'the %s "%s" brings back what it had',
  async (role, name, Editor, off: string | RegExp = name) => {
    const store = startTestStore([])
    store.dispatch(getEventFaqRequestSuccess({ spaceId: 'space-1', answers }))
    // The editors take the space from the route, so this id has to match the one the answers were
    // stored under.
    const params = { spaceId: 'space-1', subsectionVariant: 'event_faq_event_rules' }
    render(
      <Provider store={store}>
        <NavigationRouteContext value={{ key: '1', name: 'Editor', params }}>
          <Editor />
        </NavigationRouteContext>
      </Provider>,
    )
    const press = (control: string | RegExp, taps = 1) =>
      act(async () => {
        // Several controls may share a name, such as "Other"; the first one is pressed.
        const [element] = screen.getAllByRole(role, { name: control })
        for (let tap = 0; tap < taps; tap++) fireEvent.click(element)
        // The switch calls its handler in a `setTimeout`.
        await new Promise((resolve) => setTimeout(resolve, 0))
      })
    const read = () => screen.queryAllByRole<HTMLInputElement>('textbox').map(({ value }) => value)
    const before = read()
    await press(off)
    expect(read().length).toBeLessThan(before.length)
    // Moves between two options that are both not "Other": the second move must not overwrite the
    // remembered text.
    if (role === 'radio') await press(/licensed vendor/)
    await press(name)
    expect(read()).toEqual(before)
    if (role !== 'switch') return
    await press(off)
    // On and off, before the component re-renders.
    await press(name, 2)
    await press(name)
    expect(read()).toEqual(before)
    // A deleted text doesn't come back.
    const [text] = screen.getAllByRole('textbox').slice(-1)
    // Emptying the last text must also clear what was remembered, or switching on would bring the
    // old text back.
    fireEvent.change(text, { target: { value: '' } })
    const emptied = read()
    await press(off)
    await press(name)
    expect(read()).toEqual(emptied)
  },
)
