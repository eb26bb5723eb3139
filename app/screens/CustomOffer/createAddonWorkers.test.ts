/*
 * Drives the save of add-ons through a real store and a test server, and checks both the list of
 * the space and the form's save error. The steps share one store and build on each other, so their
 * order matters: create, update, lose a response, fail in general, and fail because of the tax.
 * The workers run asynchronously, so each result is waited for.
 */
import { waitFor } from '@testing-library/dom'
import { formEdited, selectForm } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { createAddonRequest, getTaxError, initialAddon } from './addonForm'
import { buildCreateAddonPayload } from './createAddonPayload'
import { customOfferWatchers } from './customOfferState'

const server = forAllTests(startTestServer)

test('an add-on is created, updated, and rejected with a tax that the marketplace collects', async () => {
  await server.signIn('host-2')
  const { dispatch, getState, stop } = startTestStore(customOfferWatchers)
  // A function, because the state is replaced on each change and a value read once would go stale.
  const form = () => selectForm(getState(), 'addOn/new')
  const isDone = () => waitFor(() => expect(form().pendingSaves).toBe(0))
  const inAustralia = 'space-20013'
  const listed = () =>
    getState().spaceAddOns[inAustralia]?.addOns?.map(({ name, additionalCharges }) => [
      name,
      additionalCharges?.map((charge) => charge.cost_display_string),
    ])

  // The percentage is text, as a field would give it. It is sent as the fraction 0.1 and comes
  // back in the list as `10%`.
  const values = {
    ...initialAddon,
    itemName: 'Grand piano',
    price: 80,
    category: { id: 'other' },
    currencySymbol: '$',
    taxes: [{ name: 'GST', percent: '10' }],
  }
  // Builds each request from the same `values`, so an update also carries the price of 80.
  const save = (spaceId: string, itemName = values.itemName, updateId?: string) => {
    const item = buildCreateAddonPayload({ ...values, itemName, spaceId })
    dispatch(createAddonRequest({ key: 'addOn/new', updateId, item }))
  }
  save(inAustralia)
  await waitFor(() => expect(listed()).toEqual([['Grand piano', ['10%']]]))
  // Another device raises the price before this one sends a new name.
  const stored = () => server.state.inventories.get('20013')?.at(-1)
  stored()!.unit_cost = 95
  dispatch(formEdited({ key: 'addOn/new', values: { itemName: 'Upright piano' } }))
  save(inAustralia, 'Upright piano', getState().spaceAddOns[inAustralia]?.addOns?.[0]._id)
  await waitFor(() => expect(listed()).toEqual([['Upright piano', ['10%']]]))
  // The request was built with 80, but only the name was recorded as edited, so the worker has put
  // the server's 95 in its place. Sending the form as it stands would make this 80.
  expect(stored()?.unit_cost).toBe(95)

  // A second add-on of the same name is stored, but the response is lost.
  server.control.dropResponses('/v1/inventory/item')
  save(inAustralia, 'Upright piano')
  await waitFor(() => expect(listed()).toHaveLength(2))
  await isDone()
  // The add-on was stored, so a lost response must not show up as a failure.
  expect(form().save.error).toBe('')

  // A 400 without the tax error's code gets the general message.
  server.control.failNext('/v1/inventory/item', 400)
  save(inAustralia)
  await waitFor(() => expect(form().save.error).toMatch(/went wrong/))
  await server.signIn('host-1')
  const inAmerica = 'space-10001'
  save(inAmerica)
  // The list arrives although the save is rejected, because the worker asks for it in its
  // `finally`.
  await waitFor(() => expect(getState().spaceAddOns[inAmerica]?.addOns).toBeTruthy())
  await waitFor(() => expect(form().save.error).toBe(getTaxError()))
  stop()
})
