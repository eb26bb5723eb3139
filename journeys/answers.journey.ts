import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { byId, checkScreen, startApp } from './app'

async function openReview(page: Page) {
  await byId(page, 'manageBookingBtn').click()
  await byId(page, 'receiptBtn').click()
  await byId(page, 'receiptTotalCnt').waitFor()
}

test('a host accepts one request and declines another', async () => {
  const { openPhone, server } = await startApp()
  const stateOf = (bookingId: string) =>
    server.state.bookings.find(({ id }) => id === bookingId)?.state

  // To accept a party in this space, the host has to agree to the policy for social events.
  const page = await openPhone({ user: 'host-1', link: 'booking_details/booking-2' })
  await openReview(page)
  await checkScreen(page)
  const accept = page.getByRole('button', { name: 'Accept booking' })
  await accept.click({ force: true })
  await byId(page, 'socialEventPolicyCheckbox').click()
  const path = '/v1/contracts/booking-2/request/guest/accept'
  server.control.failNext(path, 400)
  await accept.click()
  await page.getByText('Told to fail').first().waitFor()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await accept.dblclick()
  await page.getByText('Your booking is confirmed').waitFor()
  assert.equal(stateOf('booking-2'), 'ACTIVE')
  const body = { host_social_events_policy_accepted: true }
  assert.deepEqual(
    server.control.received(path).map((request) => request.body),
    [body, body],
  )

  const other = await openPhone({ user: 'host-2', link: 'booking_details/booking-13' })
  await openReview(other)
  await byId(other, 'declineBookingBtn').click()
  await other.getByRole('radio', { name: 'The space is not available at that time' }).click()
  await other.getByRole('button', { name: 'Decline', exact: true }).last().click()
  await other.getByRole('heading', { name: 'Calendar updated' }).waitFor()
  await checkScreen(other)
  await other.getByText(/^You declined .*booking request/).waitFor()
  assert.equal(stateOf('booking-13'), 'DECLINED')
})

test('a guest accepts an offer, once its rules are accepted', async () => {
  const { openPhone, server } = await startApp()
  const { feeProfiles } = server.state
  feeProfiles.set('guest-4', feeProfiles.get('guest-2') ?? [])
  const page = await openPhone({ user: 'guest-4', link: 'booking_details/booking-25' })
  await openReview(page)
  await checkScreen(page)
  const accept = page.getByRole('button', { name: 'Accept offer' })
  await accept.click()
  await page.getByText('Please accept the host rules to continue.').waitFor()
  await byId(page, 'hostRulesAcceptanceCheckbox').click()
  await accept.dblclick()
  await page.getByText('Your booking is confirmed').waitFor()
  const [{ body }, ...more] = server.control.received('/v1/contracts/booking-25/offer/accept')
  assert.equal((body as { are_host_rules_accepted: boolean }).are_host_rules_accepted, true)
  assert.deepEqual(more, [])
})

test('a guest pays an overdue balance after a gateway error, and after a declined card', async () => {
  const { openPhone, server } = await startApp()
  const settle = '/v1/contracts/booking-23/update/guest/settle_balance'
  server.state.bookings.find(({ id }) => id === 'booking-23')!.hasAlcohol = true
  const page = await openPhone({ user: 'guest-4', link: 'booking_details/booking-23' })
  await byId(page, 'manageBookingBtn').click()
  await page.getByText('You have an outstanding balance').waitFor()
  await byId(page, 'updatePaymentBtn').click()
  const pay = page.getByRole('button', { name: 'Confirm and pay' })
  await pay.waitFor()
  await checkScreen(page)

  server.control.failNext(settle, 502)
  await pay.click()
  // The payment may be on its way: the conversation shows what becomes of it.
  await page.getByText(/^Your payment is already being processed/).waitFor()
  await page.getByRole('textbox').waitFor()
  await page.goBack()
  server.control.failNext(settle, 402)
  await pay.click()
  await page.getByText('Told to fail').waitFor()
  await pay.dblclick()
  await page.getByText('Your booking is confirmed').waitFor()
  const sent = server.control.received(settle)
  assert.equal(sent.length, 3)
  assert.match(JSON.stringify(sent.at(-1)?.body), /"alcohol_consumed":true/)
})
