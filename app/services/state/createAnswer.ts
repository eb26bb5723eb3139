/**
 * What a screen tells the one that opened it. A function has no place among the parameters of a
 * route, which the navigator may store.
 */
export function createAnswer<T = void>() {
  let hear: (answer: T) => void = () => {}
  return {
    /** Comes before the screen is opened. The next one who asks takes the place of the former. */
    expect(listener: (answer: T) => void) {
      hear = listener
    },
    give: (answer: T) => hear(answer),
  }
}
