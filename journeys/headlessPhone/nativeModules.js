/**
 * Runs inside the app's world, and answers there as a phone does, with the packages that a build
 * without keys has. What is not listed is missing in the build.
 */
module.exports = ({ system, size, letters, clock, screen, request, connect, report }) => {
  const isAndroid = system === 'android'
  const { width, height, insets } = size
  const phone = globalThis

  const WorldDate = Date
  Object.assign(phone, {
    Date: class extends WorldDate {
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
  const tell = (name, event) => callable.get('RCTDeviceEventEmitter')().emit(name, event)

  /** Takes every call; only those that are listed have an answer. */
  const module = (answers = {}) =>
    new Proxy(answers, {
      get: (all, name) => (name in all || name === 'then' ? all[name] : async () => {}),
    })
  const constants = (values) => module({ getConstants: () => values })

  /** The window may have become lower than the screen. */
  function measure() {
    const screen = { width, height, scale: 3, fontScale: letters }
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
      const answer = await request(url, { method, headers, body: string })
      tell('didReceiveNetworkResponse', [id, answer.status, answer.headers, url])
      tell('didReceiveNetworkData', [id, answer.text])
      tell('didCompleteNetworkResponse', [id, '', false])
    } catch (error) {
      tell('didCompleteNetworkResponse', [id, String(error), false])
    }
  }

  // React draws what an animation has led to: it is told at once that each one has ended. It then draws
  // all that can move, so what is set in one moment ends together.
  let isEnding = false
  function endAnimations() {
    isEnding = false
    tell('onUserDrivenAnimationEnded', {})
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

  /** Modules that are never asked for an answer. */
  const silent = [
    ...['BlobModule', 'DeviceEventManager'],
    ...['FileReaderModule', 'FrameRateLogger', 'KeyboardObserver', 'SoundManager'],
    ...['ReanimatedModule', 'RNAppleAuthModule', 'RNCWebViewModule', 'RNGestureHandlerModule'],
    ...['RNMapsAirModule', 'RNSentry'],
  ]

  const modules = {
    ...Object.fromEntries(silent.map((name) => [name, module()])),
    // The system's screen reader is on.
    AccessibilityInfo: module({ isTouchExplorationEnabled: (answer) => answer(true) }),
    AccessibilityManager: module({ getCurrentVoiceOverState: (answer) => answer(true) }),
    AppState: module({
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (answer) => answer({ app_state: 'active' }),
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
    IntentAndroid: module({ getInitialURL: async () => null }),
    LinkingManager: module({ getInitialURL: async () => null }),
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    KeyboardController: constants({ keyboardBorderRadius: 0 }),
    NativeDOMCxx: module({ ...screen.manager }),
    NativeMicrotasksCxx: { queueMicrotask: (run) => void Promise.resolve().then(run) },
    NativeReactNativeFeatureFlagsCxx: {},
    Networking: module({
      sendRequest: isAndroid
        ? (method, url, id, headers, data) => send(id, method, url, headers, data)
        : ({ method, url, headers, data }, answer) => {
            answer(++requests)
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
        const hear = (type, event) => tell(`websocket${type}`, { id, ...event })
        sockets.set(id, connect(url, hear))
      },
      send: (text, id) => sockets.get(id).send(text),
      close: (_code, _reason, id) => sockets.get(id).close(),
    }),

    RNCAsyncStorage: module({
      getAllKeys: (answer) => answer(null, [...stored.keys()]),
      multiGet(keys, answer) {
        answer(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        )
      },
      multiSet(entries, answer) {
        for (const [key, value] of entries) stored.set(key, value)
        answer(null)
      },
      multiRemove(keys, answer) {
        for (const key of keys) stored.delete(key)
        answer(null)
      },
    }),
    RNCNetInfo: module({
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
    }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame } }),
    RNGetRandomValues: { getRandomBase64: (length) => btoa('x'.repeat(length)) },
    StripeSdk: constants({ API_VERSIONS: {} }),
  }
  phone.__turboModuleProxy = (name) => modules[name] ?? null
  phone.nativeModuleProxy = modules

  return {
    start: () => callable.get('AppRegistry')().runApplication('main', { rootTag: 1, fabric: true }),
    tell,
    tellSize() {
      tell('didUpdateDimensions', measure())
      tell('KeyboardController::windowDidResize', { width, height: size.height })
    },
  }
}
