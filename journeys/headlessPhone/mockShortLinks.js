/**
 * Mocks the native modules of the short link service, as they are written for each system. `emit` sends an event to the
 * app, and `defer` runs a function a little later.
 */
module.exports = ({ isAndroid, emit, defer }) => {
  let latest = null
  let isCreated = false
  let listeners = 0
  const send = () => emit('RNBranch.initSessionSuccess', latest)

  const methods = {
    INIT_SESSION_SUCCESS: 'RNBranch.initSessionSuccess',
    INIT_SESSION_ERROR: 'RNBranch.initSessionError',
    // The call reaches the native code a little later.
    redeemInitSessionResult: () => Promise.resolve().then(() => latest),
    // Until the service has answered, this is the link of the previous start.
    getLatestReferringParams: async () => ({ $canonical_url: 'previous start' }),
  }

  return {
    /** The service has resolved the link that opened the app, or knows that there was none. */
    resolve(params) {
      // On an iPhone only the module stores this. It exists since the start: see scripts/native/withShortLinks.js.
      latest = { error: null, params, uri: null }
      // Android creates the module when the app first uses it. The event then waits in a queue of the system.
      if (isAndroid && isCreated) defer(send)
      // An iPhone sends no events to an app that doesn't listen.
      if (!isAndroid && listeners > 0) send()
    },
    modules: {
      RNBranch: new Proxy(methods, {
        get(all, name) {
          isCreated = true
          return name in all ? all[name] : () => {}
        },
      }),
      RNBranchEventEmitter: {
        addListener: () => void listeners++,
        removeListeners: (count) => void (listeners -= count),
      },
    },
  }
}
