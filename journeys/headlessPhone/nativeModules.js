/**
 * Mocks the native modules of React Native and of the packages. Runs in the app's JavaScript context.
 * A module that is not listed is missing, as it is in a build without the keys of its service.
 */
module.exports = (device) => {
  const { system, size, fontScale, clock, screen, request, connect, report, announce } = device
  const isAndroid = system === 'android'
  const { width, height, insets } = size
  const phone = globalThis

  const RealDate = Date
  Object.assign(phone, {
    Date: class extends RealDate {
      static now = () => clock.now
      constructor(...values) {
        super(...(values.length > 0 ? values : [clock.now]))
      }
    },
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    nativeFabricUIManager: screen.manager,
    nativeLoggingHook() {},
    nativePerformanceNow: () => clock.now,
    __nativeComponentRegistry__hasComponent: () => true,
    setTimeout: (run, ms, ...values) => clock.start(() => run(...values), ms),
    setInterval: (run, ms, ...values) => clock.start(() => run(...values), ms, ms),
    clearTimeout: clock.clear,
    clearInterval: clock.clear,
    requestAnimationFrame: clock.startFrame,
    cancelAnimationFrame: clock.clear,
  })

  const callable = new Map()
  phone.RN$registerCallableModule = (name, make) => callable.set(name, make)
  const emit = (name, event) => callable.get('RCTDeviceEventEmitter')().emit(name, event)

  /** Accepts every call; only the listed methods return something. */
  const module = (methods = {}) =>
    new Proxy(methods, {
      get: (all, name) => (name in all || name === 'then' ? all[name] : async () => {}),
    })
  const constants = (values) => module({ getConstants: () => values })

  /** The window can be lower than the screen. */
  function measure() {
    const screen = { width, height, scale: 3, fontScale }
    const window = { ...screen, height: size.height }
    if (!isAndroid) return { window, screen }
    const inPixels = ({ width, height, ...units }) => {
      return { ...units, width: width * 3, height: height * 3, densityDpi: 480 }
    }
    return { windowPhysicalPixels: inPixels(window), screenPhysicalPixels: inPixels(screen) }
  }
  const frame = { x: 0, y: 0, width, height }
  const stored = new Map()
  const sockets = new Map()
  let requests = 0

  async function send(id, method, url, headers, { string }) {
    try {
      const response = await request(url, { method, headers, body: string })
      emit('didReceiveNetworkResponse', [id, response.status, response.headers, url])
      emit('didReceiveNetworkData', [id, response.text])
      emit('didCompleteNetworkResponse', [id, '', false])
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false])
    }
  }

  // Animations end at once, and React then renders their final state. That re-renders every animated view, so
  // all values that are set together share one event.
  let isEnding = false
  function endAnimations() {
    isEnding = false
    emit('onUserDrivenAnimationEnded', {})
  }
  const animations = module({
    startAnimatingNode(_id, _node, { toValue, iterations }, onEnd) {
      if (iterations !== -1) clock.start(() => onEnd({ finished: true, value: toValue }))
    },
    setAnimatedNodeValue() {
      if (!isEnding) clock.start(endAnimations)
      isEnding = true
    },
  })

  /** Modules whose return values the app doesn't use. */
  const noops = [
    ...['BlobModule', 'DeviceEventManager'],
    ...['FileReaderModule', 'FrameRateLogger', 'KeyboardObserver', 'SoundManager'],
    ...['ReanimatedModule', 'RNAppleAuthModule', 'RNCWebViewModule', 'RNGestureHandlerModule'],
    ...['RNMapsAirModule', 'RNSentry'],
  ]

  const modules = {
    ...Object.fromEntries(noops.map((name) => [name, module()])),
    // The system's screen reader is on.
    AccessibilityInfo: module({
      isTouchExplorationEnabled: (callback) => callback(true),
      announceForAccessibility: announce,
    }),
    AccessibilityManager: module({
      getCurrentVoiceOverState: (callback) => callback(true),
      announceForAccessibilityWithOptions: announce,
    }),
    AppState: module({
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (callback) => callback({ app_state: 'active' }),
    }),
    DeviceInfo: constants({
      Dimensions: measure(),
      isEdgeToEdge: true,
    }),
    ExceptionsManager: module({
      reportException({ message }) {
        if (!message.startsWith('console.error')) report(message)
      },
    }),
    I18nManager: constants({ isRTL: false }),
    ImageLoader: module({
      getSize: async () => (isAndroid ? { width: 800, height: 600 } : [800, 600]),
    }),
    IntentAndroid: module({ getInitialURL: async () => device.link }),
    LinkingManager: module({ getInitialURL: async () => device.link }),
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    KeyboardController: constants({ keyboardBorderRadius: 0 }),
    NativeDOMCxx: module({ ...screen.manager }),
    NativeMicrotasksCxx: { queueMicrotask: (run) => void Promise.resolve().then(run) },
    NativeReactNativeFeatureFlagsCxx: {},
    Networking: module({
      sendRequest: isAndroid
        ? (method, url, id, headers, data) => send(id, method, url, headers, data)
        : ({ method, url, headers, data }, callback) => {
            callback(++requests)
            void send(requests, method, url, Object.entries(headers), data)
          },
    }),
    PlatformConstants: constants({
      reactNativeVersion: {},
      ...(isAndroid ? { Version: 35 } : { osVersion: '18.1', interfaceIdiom: 'phone' }),
    }),
    SourceCode: constants({ scriptURL: 'file:///bundle.js' }),
    StatusBarManager: constants({ HEIGHT: insets.top }),
    WebSocketModule: module({
      connect(url, _protocols, _options, id) {
        const onEvent = (type, event) => emit(`websocket${type}`, { id, ...event })
        sockets.set(id, connect(url, onEvent))
      },
      send: (text, id) => sockets.get(id).send(text),
      close: (_code, _reason, id) => sockets.get(id).close(),
    }),

    RNCAsyncStorage: module({
      getAllKeys: (callback) => callback(null, [...stored.keys()]),
      multiGet(keys, callback) {
        callback(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        )
      },
      multiSet(entries, callback) {
        for (const [key, value] of entries) stored.set(key, value)
        callback(null)
      },
      multiRemove(keys, callback) {
        for (const key of keys) stored.delete(key)
        callback(null)
      },
    }),
    RNCNetInfo: module({
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
    }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame } }),
    RNGetRandomValues: { getRandomBase64: (length) => btoa('x'.repeat(length)) },
    StripeSdk: constants({ API_VERSIONS: {} }),
  }
  const shortLinks = device.mockShortLinks?.({
    ...{ isAndroid, emit },
    defer: (send) => clock.start(send, 50),
  })
  Object.assign(modules, shortLinks?.modules)
  phone.__turboModuleProxy = (name) => modules[name] ?? null
  phone.nativeModuleProxy = modules

  let rootTag = 1

  return {
    start: () => callable.get('AppRegistry')().runApplication('main', { rootTag, fabric: true }),
    /** Android: the app is closed, and its process is kept. */
    close() {
      emit('appStateDidChange', { app_state: 'background' })
      phone.RN$stopSurface(rootTag)
      rootTag += 10
    },
    emit,
    resolveShortLink: shortLinks?.resolve,
    emitSize() {
      emit('didUpdateDimensions', measure())
      emit('KeyboardController::windowDidResize', { width, height: size.height })
    },
  }
}
