/** Takes a value out of a list, or puts it at the end when the list lacks it. */
export const toggle = <Value>(list: Value[], value: Value) =>
  list.includes(value) ? list.filter((other) => other !== value) : [...list, value]
