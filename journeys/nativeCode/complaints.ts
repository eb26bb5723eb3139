/** What packages say of a phone without its native half, of one another and of a slow machine. */
const known = [
  /not wrapped in act\(/,
  /^InteractionManager has been deprecated/,
  /^Deep imports from the 'react-native' package/,
  /^\[SentrySessionReplay\] Mask component is not supported/,
  /^Couldn't find the scrollable node handle id/,
  /doesn't seem to be linked/,
  /^forwardRef render functions accept exactly two parameters/,
  /Middleware took \d+ms/,
]

const complaints: string[] = []

for (const level of ['error', 'warn'] as const) {
  jest.spyOn(console, level).mockImplementation((...parts: unknown[]) => {
    const text = parts.map((part) => (part instanceof Error ? part.stack : String(part))).join(' ')
    if (!known.some((words) => words.test(text))) complaints.push(text)
  })
}

// Every test fails by an error or a warning of the app, even when all that it looks for is there.
afterEach(() => expect(complaints.splice(0)).toEqual([]))
