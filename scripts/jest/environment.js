const { TestEnvironment } = require('jest-environment-jsdom')

// jsdom hides what node itself offers; the local server and the app's requests need it.
const fromNode = [
  'fetch',
  'Request',
  'Response',
  'Headers',
  'FormData',
  'Blob',
  'File',
  'ReadableStream',
  'WritableStream',
  'TransformStream',
  'TextEncoder',
  'TextDecoder',
  'AbortController',
  'AbortSignal',
  'structuredClone',
  'Uint8Array',
  'ArrayBuffer',
  'setImmediate',
  'clearImmediate',
]

module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup()
    for (const name of fromNode) {
      if (name in globalThis) this.global[name] = globalThis[name]
    }
  }
}
