// jsdom lacks these parts of a browser, which the app's libraries ask for when they load.
if (typeof window !== 'undefined') {
  window.matchMedia ??= ((query: string) => ({
    matches: false,
    media: query,
    onchange: null,
    addListener() {},
    removeListener() {},
    addEventListener() {},
    removeEventListener() {},
    dispatchEvent: () => false,
  })) as typeof window.matchMedia
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  window.IntersectionObserver ??= class {
    observe() {}
    disconnect() {}
  } as unknown as typeof IntersectionObserver
  // Nothing is drawn there. jsdom's own method only logs that it isn't implemented.
  HTMLCanvasElement.prototype.getContext = () => null
  // The animation library asks for frames by timers in tests; only such frames can be cancelled so.
  window.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(performance.now()), 16))
  window.cancelAnimationFrame = clearTimeout
}
