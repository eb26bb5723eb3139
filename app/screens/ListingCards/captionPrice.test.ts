/*
 * Converts raw pricing records, then checks what captionPrice decides and which total
 * totalPriceProps picks from the same price.
 */
import { convertListingItemProps } from 'app/services/listings/convertListingItemProps'
import { captionPrice, totalPriceProps } from './captionPrice'

const minimum = { min_duration_total: 412.3, min_duration_hours: 2 }

// With both totals, the one for the minimum duration wins: 412.3, not 230.1. The switch affects
// only captionPrice, so a dateless total stays 412.3 even where `isTotal` is false.
test.each([
  ['a dateless total, switch on', { ...minimum }, true, true, 412.3, 2],
  ['a dateless total, switch off', { ...minimum }, false, false, 412.3, undefined],
  ['a total of chosen dates', { total: 230.1 }, false, true, 230.1, undefined],
  ['both', { total: 230.1, ...minimum }, true, true, 412.3, 2],
  ['neither', { booking_rate: 45.5 }, true, false, 0, undefined],
])('%s', (_, detailed_pricing, isOn, isTotal, total, minDurationHours) => {
  const { price } = convertListingItemProps({ detailed_pricing })
  expect(captionPrice(price, isOn)).toMatchObject({ isTotal, minDurationHours })
  expect(totalPriceProps(price, {}).total).toBe(total)
})
