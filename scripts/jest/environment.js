const selectors = require('jsdom/lib/jsdom/living/helpers/selectors')

// A query by role reads the style of each element, for which jsdom matches every CSS rule against all its ancestors.
// Most selectors are one class or one tag. This fast path for them saves a fifth of the tests' time.
const { matchesDontThrow } = selectors
selectors.matchesDontThrow = (element, selector) => {
  if (/^\.[\w-]+$/.test(selector)) return element.classList.contains(selector.slice(1))
  if (/^[a-z]\w*$/.test(selector)) return element.localName === selector
  return matchesDontThrow(element, selector)
}

// Required only now: jsdom reads the function above when it loads.
const { TestEnvironment } = require('jest-environment-jsdom')

// jsdom hides these globals of node, which the local server and the app's requests need.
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
