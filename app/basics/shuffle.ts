/** A shuffled copy (Fisher-Yates): all orders are equally likely. */
export function shuffle<T>(list: readonly T[]) {
  const mixed = [...list]
  for (let last = mixed.length - 1; last > 0; last--) {
    const chosen = Math.floor(Math.random() * (last + 1))
    ;[mixed[last], mixed[chosen]] = [mixed[chosen], mixed[last]]
  }
  return mixed
}
