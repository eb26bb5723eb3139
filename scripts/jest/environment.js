const selectors = require('jsdom/lib/jsdom/living/helpers/selectors')

// Whoever looks for a role asks for the style of each element, and jsdom then tries every rule on all that is
// around it. Most rules name one class or one tag: seen at once, they save a fifth of the tests' time.
const { matchesDontThrow } = selectors
selectors.matchesDontThrow = (element, selector) => {
  if (/^\.[\w-]+$/.test(selector)) return element.classList.contains(selector.slice(1))
  if (/^[a-z]\w*$/.test(selector)) return element.localName === selector
  return matchesDontThrow(element, selector)
}

// Read only now: jsdom takes the function above when it is read.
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
