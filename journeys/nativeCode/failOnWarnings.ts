/** Warnings of packages that are expected here: about missing native modules, other packages or a slow machine. */
const ignored = [
  /not wrapped in act\(/,
  /^InteractionManager has been deprecated/,
  /^Deep imports from the 'react-native' package/,
  /^\[SentrySessionReplay\] Mask component is not supported/,
  /^Couldn't find the scrollable node handle id/,
  /doesn't seem to be linked/,
  /^forwardRef render functions accept exactly two parameters/,
  /Middleware took \d+ms/,
]

const messages: string[] = []

for (const level of ['error', 'warn'] as const) {
  jest.spyOn(console, level).mockImplementation((...parts: unknown[]) => {
    const text = parts.map((part) => (part instanceof Error ? part.stack : String(part))).join(' ')
    if (!ignored.some((pattern) => pattern.test(text))) messages.push(text)
  })
}

// A test fails if the app logs an error or a warning, even when its assertions pass.
afterEach(() => expect(messages.splice(0)).toEqual([]))
