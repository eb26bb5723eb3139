// jsdom lacks these browser APIs, which the app's libraries use when they load.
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
  // Tests draw on no canvas. jsdom's own method only logs that it isn't implemented.
  HTMLCanvasElement.prototype.getContext = () => null
  // In tests react-native-worklets replaces `requestAnimationFrame` with a timer, so frames are cancelled as timers.
  window.requestAnimationFrame = (callback) =>
    Number(setTimeout(() => callback(performance.now()), 16))
  window.cancelAnimationFrame = clearTimeout
}
