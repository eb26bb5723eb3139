/** Takes the value out of the list, or puts it at its end. */
export const toggleValue = <Value>(list: Value[], value: Value) =>
  list.includes(value) ? list.filter((other) => other !== value) : [...list, value]
