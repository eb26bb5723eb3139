/**
 * Mocks the UI runtime of react-native-worklets and Reanimated. On phones animations run on a second thread with
 * globals of its own, and worklets reach it as source code. Here that code is evaluated in a scope of its own.
 * Runs in the app's JavaScript context.
 */
module.exports = ({ clock, screen }) => {
  const ui = Object.create(globalThis)
  const readCode = Function('ui', 'code', 'with (ui) { return eval(code) }')

  /** The function that returns the value, for each serializable reference that the two threads exchange. */
  const readers = new WeakMap()
  const read = (reference) => readers.get(reference)?.()
  const refer = (reader) => {
    const reference = { __serializableRef: true }
    readers.set(reference, reader)
    return reference
  }
  const readOnce = (reader) => {
    let value
    return refer(() => (value ??= reader()))
  }
  const readAll = (references) =>
    Object.fromEntries(Object.entries(references).map(([key, value]) => [key, read(value)]))

  const keep = (value) => refer(() => value)
  const keepObject = (references, source) =>
    typeof source === 'function' ? keep(source) : refer(() => readAll(references))
  const keepArray = (references) => refer(() => references.map(read))

  const functions = new Map()
  const keepFunction = (references) =>
    readOnce(() => {
      const self = readAll(references)
      const { __workletHash: hash, __initData: data } = self
      if (!functions.has(hash)) functions.set(hash, readCode(ui, `(${data.code}\n)`))
      self._recur = functions.get(hash).bind(self)
      return self._recur
    })

  const held = new WeakMap()
  const run = (reference) => read(reference)()

  globalThis.__workletsModuleProxy = {
    createSerializableBigInt: keep,
    createSerializableBoolean: keep,
    createSerializableHostObject: keep,
    createSerializableLEGACY: keepObject,
    createSerializableNonWorkletFunction: keep,
    createSerializableNull: () => keep(null),
    createSerializableNumber: keep,
    createSerializableString: keep,
    createSerializableUndefined: () => keep(undefined),
    createSerializableArray: keepArray,
    createSerializableInitializer: (references) => readOnce(() => readAll(references).__init()),
    createSerializableMap: (keys, values) =>
      refer(() => new Map(keys.map((key, index) => [read(key), read(values[index])]))),
    createSerializableObject: (references) => keepObject(references),
    createSerializableRegExp: (pattern, flags) => keep(new RegExp(pattern, flags)),
    createSerializableSet: (values) => refer(() => new Set(values.map(read))),
    createSerializableTurboModuleLike: keep,
    createSerializableWorklet: keepFunction,
    registerCustomSerializable() {},
    createShareable(_thread, initial, isDue, decorate) {
      const shareable = readOnce(() =>
        globalThis.__shareableHostUnpacker(read(initial), read(decorate)),
      )
      if (isDue) read(shareable)
      return shareable
    },
    createSynchronizable(value) {
      const both = refer(() => both)
      held.set(both, value)
      return both
    },
    synchronizableGetBlocking: (both) => read(held.get(both)),
    synchronizableGetDirty: (both) => read(held.get(both)),
    synchronizableLock() {},
    synchronizableSetBlocking: (both, value) => void held.set(both, value),
    synchronizableUnlock() {},
    scheduleOnRN: (run, values) => void clock.start(() => run(...(values ? read(values) : []))),
    scheduleOnUI(reference) {
      clock.start(() => {
        for (const run of read(reference)) run()
        ui.__callMicrotasks()
      })
    },
    scheduleOnRuntimeWithId: (_thread, reference) => void clock.start(() => run(reference)),
    runOnUISync: (reference) => read(run(reference)),
    runOnRuntimeSyncWithId: (_thread, reference) => read(run(reference)),
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag() {},
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  }

  Object.assign(ui, {
    global: ui,
    globalThis: ui,
    __RUNTIME_KIND: 2,
    __nativeRequestAnimationFrame: clock.startFrame,
    _createSerializableArray: keepArray,
    _createSerializableBigInt: keep,
    _createSerializableBoolean: keep,
    _createSerializableHostObject: keep,
    _createSerializableNull: () => keep(null),
    _createSerializableNumber: keep,
    _createSerializableString: keep,
    _createSerializableSynchronizable: keep,
    _createSerializableUndefined: () => keep(undefined),
    _scheduleTimeoutCallback() {},
    _toString: String,
    // Used by Reanimated.
    _dispatchCommand: screen.command,
    _getAnimationTimestamp: () => clock.now,
    _measure: screen.measure,
    _maybeFlushUIUpdatesQueue() {},
    _notifyAboutEnd() {},
    _notifyAboutProgress() {},
    _obtainProp: (view, name) => String(view.props[name]),
    _setGestureState() {},
    _updateProps(changes) {
      for (const { shadowNodeWrapper, updates } of changes)
        screen.animate(shadowNodeWrapper, updates)
    },
  })

  /** The event handlers on the UI thread. */
  const listeners = new Map()
  let count = 0

  globalThis.__reanimatedModuleProxy = new Proxy(
    {
      getSettledUpdates: () => [],
      registerEventHandler(reference, name, tag) {
        listeners.set(++count, { reference, name, tag })
        return count
      },
      unregisterEventHandler: (id) => void listeners.delete(id),
    },
    { get: (known, name) => known[name] ?? (() => undefined) },
  )
  Object.assign(globalThis, { _REANIMATED_IS_REDUCED_MOTION: true })

  return {
    /** Sends an event of a view to its handlers. */
    emit(tag, eventName, event) {
      for (const { reference, name, tag: view } of listeners.values()) {
        if (name === eventName && view === tag) read(reference)(clock.now, { ...event, eventName })
      }
    },
  }
}
