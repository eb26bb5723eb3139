/*
 * Runs a real Leaflet map in a container whose size is set by hand, and checks that its view is
 * kept and no stray region events fire.
 */
import { createBrowserMap } from './browserMap'

const sanFrancisco = {
  latitude: 37.77,
  longitude: -122.42,
  latitudeDelta: 0.2,
  longitudeDelta: 0.2,
}

/**
 * The latest map's resize callback, which the fake observer never calls itself.
 */
let resized = () => {}
class Observer {
  constructor(listener: () => void) {
    resized = listener
  }
  observe() {}
  disconnect() {}
}
Object.assign(global, { ResizeObserver: Observer })

test('a map under another screen stays where it was left', () => {
  const container = document.createElement('div')
  const resize = (side: number) => {
    for (const name of ['clientWidth', 'clientHeight']) {
      // Configurable, so that the next resize can redefine it.
      Object.defineProperty(container, name, { configurable: true, value: side })
    }
    resized()
  }
  const onRegionChange = jest.fn()
  const { leaflet } = createBrowserMap(container, sanFrancisco, false, {
    current: { onRegionChange },
  })
  resize(400)
  expect(leaflet.getCenter().lat).toBeCloseTo(37.77, 2)

  leaflet.setView([40, -100], 8, { animate: false })
  onRegionChange.mockClear()
  // At width 0 the callback returns early, so Leaflet still has the size 400 and doesn't fit the
  // initial region again.
  resize(0)
  resize(400)
  expect(leaflet.getCenter().lat).toBeCloseTo(40, 2)
  expect(leaflet.getZoom()).toBe(8)
  expect(onRegionChange).not.toHaveBeenCalled()
  leaflet.remove()
})

test('a movement that starts after its map was removed fires no event', () => {
  const onRegionChange = jest.fn()
  const events = { current: { onRegionChange } }
  const { leaflet } = createBrowserMap(document.createElement('div'), sanFrancisco, false, events)
  leaflet.remove()
  onRegionChange.mockClear()
  // The removal fired `unload`, which detached the movement handlers.
  leaflet.fire('movestart')
  expect(onRegionChange).not.toHaveBeenCalled()
})
