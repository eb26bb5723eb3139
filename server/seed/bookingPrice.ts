/** What the marketplace takes from either side. */
export const FEE_SHARE = 0.15

/** What some hours of a space cost. */
export function bookingPrice(hourly: number, cleaning: number, hours: number) {
  const subtotal = hourly * hours
  const fee = Math.round((subtotal + cleaning) * FEE_SHARE * 100) / 100
  return { subtotal, fee, total: subtotal + cleaning + fee }
}
