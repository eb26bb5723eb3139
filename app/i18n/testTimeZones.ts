import { runInThisContext } from 'node:vm'

// Jest gives tests a copy of `process`, where `env.TZ` has no effect.
const { env } = runInThisContext('process') as NodeJS.Process
const originalTimeZone = env.TZ

const setTimeZone = (zone?: string) => {
  if (zone) env.TZ = zone
  else delete env.TZ
}

/** Runs the tests in time zones west and east of UTC, the first one with daylight saving time. */
export const describeInTimeZones = (tests: () => void) =>
  describe.each(['America/Los_Angeles', 'Asia/Tokyo'])('in %s', (zone) => {
    beforeAll(() => setTimeZone(zone))
    afterAll(() => setTimeZone(originalTimeZone))
    tests()
  })
