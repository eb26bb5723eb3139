test.each([
  [375, 667, 2, [90.5, 74.5, 10]],
  [390, 844, 3, [94.333, 94.333, 13]],
  // Wider than a phone: the app is shown in a column.
  [1440, 896, 1, [104, 100, 14]],
])('sizes scale to a window of %s by %s', (innerWidth, innerHeight, ratio, scaled) => {
  // The window is measured once, when the module loads.
  jest.resetModules()
  Object.assign(window, { innerWidth, innerHeight, devicePixelRatio: ratio })
  const scale = jest.requireActual<Record<string, (size: number) => number>>('./window')
  const sizes = [scale.normalizeWidth(100), scale.normalizeHeight(100), scale.normalizeFont(14)]
  expect(sizes.map((size) => Number(size.toFixed(3)))).toEqual(scaled)
})
