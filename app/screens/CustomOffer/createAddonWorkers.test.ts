import { waitFor } from '@testing-library/dom'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { buildCreateAddonPayload } from './createAddonPayload'
import { createAddonRequest, noAddon } from './createAddonSlice'
import { CreateAddOnSubject$ } from './CreateAddOnSubject'
import { customOfferWatchers } from './customOfferState'

test('an add-on is saved, changed, and refused with a tax that the marketplace pays', async () => {
  const server = await startTestServer()
  await server.signIn('host-2')
  const { dispatch, getState, stop } = startTestStore(customOfferWatchers)
  const outcomes: unknown[] = []
  CreateAddOnSubject$.subscribe(({ bookingId: _bookingId, ...outcome }) => outcomes.push(outcome))
  const inAustralia = 'space-20013'
  const listed = () =>
    getState().spaceAddOns[inAustralia]?.addOns?.map(({ name, additionalCharges }) => [
      name,
      additionalCharges?.map((charge) => charge.cost_display_string),
    ])

  const form = {
    ...noAddon,
    itemName: 'Grand piano',
    price: 80,
    category: { id: 'other' },
    currencySymbol: '$',
    taxes: [{ name: 'GST', percent: '10' }],
  }
  const save = (spaceId: string, itemName = form.itemName, updateId: string | null = null) => {
    const item = buildCreateAddonPayload({ ...form, itemName, spaceId })
    dispatch(createAddonRequest({ bookingId: 'booking-14', updateId, item }))
  }
  save(inAustralia)
  await waitFor(() => expect(listed()).toEqual([['Grand piano', ['10%']]]))
  save(inAustralia, 'Upright piano', getState().spaceAddOns[inAustralia]?.addOns?.[0]._id)
  await waitFor(() => expect(listed()).toEqual([['Upright piano', ['10%']]]))

  // The server stores it, but its answer is lost.
  server.control.rewrite('/v1/inventory/item', () => {
    throw new Error('Lost')
  })
  save(inAustralia, 'Harp')
  await waitFor(() => expect(outcomes).toHaveLength(3))
  expect(listed()).toHaveLength(2)

  server.control.reset()
  server.control.failNext('/v1/inventory/item', 400)
  save(inAustralia)
  await waitFor(() => expect(outcomes).toHaveLength(4))
  await server.signIn('host-1')
  const inAmerica = 'space-10001'
  save(inAmerica)
  await waitFor(() => expect(getState().spaceAddOns[inAmerica]?.addOns).toBeTruthy())
  expect(outcomes).toEqual([
    { success: true },
    { success: true },
    { success: true },
    { error: 'something_went_wrong' },
    { error: 'tax_not_configurable' },
  ])
  stop()
  await server.close()
})
