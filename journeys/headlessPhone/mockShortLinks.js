/**
 * Mocks the native modules of the short link service, as they are written for each system. They exist before the app's
 * code runs. `emit` sends an event to the app, and `defer` runs a function a little later.
 */
module.exports = ({ isAndroid, emit, defer }) => {
  let latest = null
  let listeners = 0
  const send = () => emit(`RNBranch.initSession${latest.error ? 'Error' : 'Success'}`, latest)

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
    resolve(params, error) {
      // On an iPhone the module does this, which scripts/native/withShortLinks.js creates early.
      latest = { error: error ?? null, params, uri: null }
      // Android's event waits in a queue of the system, and may arrive after the app has asked for it.
      if (isAndroid) defer(send)
      // An iPhone sends no events to an app that doesn't listen.
      else if (listeners > 0) send()
    },
    modules: {
      RNBranch: new Proxy(methods, {
        get: (all, name) => (name in all ? all[name] : () => {}),
      }),
      RNBranchEventEmitter: {
        addListener: () => void listeners++,
        removeListeners: (count) => void (listeners -= count),
      },
    },
  }
}
