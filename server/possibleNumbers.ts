/** The lowest and the highest that hosts can ask or offer. */
const limits: Record<string, [lowest: number, highest?: number]> = {
  hourly_rate: [0, 99_000],
  calendar_rate: [0],
  cleaning_fee: [0],
  day_rate_discount: [0, 100],
  minimum_duration: [1, 12],
  number_guests: [1],
  min_age: [0],
  sqft: [0],
  sqm: [0],
}
const counts = ['number_guests', 'min_age']

export const isAmount = (value: unknown) => Number.isFinite(value) && Number(value) >= 0

/** Whether a listing or a space can have this value, or the one inside of this record. */
export function isPossible(name: string, value: unknown) {
  if (name === 'attendee_pricing') {
    const { tiers = [] } = value as { tiers?: { value: number }[] }
    return tiers.every((tier) => isAmount(tier.value))
  }
  if (!(name in limits)) return true
  const number = value instanceof Object && 'value' in value ? value.value : value
  const [lowest, highest = Infinity] = limits[name]
  return (
    (counts.includes(name) ? Number.isInteger(number) : Number.isFinite(number)) &&
    Number(number) >= lowest &&
    Number(number) <= highest
  )
}
