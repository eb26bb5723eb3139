/*
 * Checks how the build and the preferred locales decide whether sessions are recorded, and at
 * which rates.
 */
import { crashReporterOptions } from './crashReporting'

const locale = (languageCode: string, countryCode: string | null) => ({ languageCode, countryCode })

// The French case has a US locale in second place, which must not count. An empty list turns
// recording off.
test.each([
  ['PRODUCTION', [locale('en', 'US')], true, 0.017, 1],
  ['DEV', [locale('en', 'US')], true, 0, 0.25],
  ['PRODUCTION', [locale('fr', 'FR'), locale('en', 'US')], false, 0, 0],
  ['PRODUCTION', [], false, 0, 0],
])('sessions of a %s build with the locales %j', (environment, locales, isOn, all, onError) => {
  expect(crashReporterOptions('key', environment, locales)).toMatchObject({
    isReplayOn: isOn,
    replaysSessionSampleRate: all,
    replaysOnErrorSampleRate: onError,
  })
})
