import { runInThisContext } from 'node:vm'

// Jest gives tests a copy of the process, whose settings don't move the clock.
const { env } = runInThisContext('process') as NodeJS.Process
const own = env.TZ

const setTimeZone = (zone?: string) => {
  if (zone) env.TZ = zone
  else delete env.TZ
}

/** Runs the tests on devices west and east of UTC, the first one with summer time. */
export const describeInTimeZones = (tests: () => void) =>
  describe.each(['America/Los_Angeles', 'Asia/Tokyo'])('in %s', (zone) => {
    beforeAll(() => setTimeZone(zone))
    afterAll(() => setTimeZone(own))
    tests()
  })
