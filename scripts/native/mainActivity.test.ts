import type { ExportedConfig, Mod } from 'expo/config-plugins'
import withoutOldLinks from './withoutOldLinks'
import withShortLinks from './withShortLinks'

const template = `class MainActivity : ReactActivity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(null)
  }
}
`

/** The code of Android's MainActivity, as these config plugins write it. */
async function writeMainActivity(config: ExportedConfig) {
  const file = { path: 'MainActivity.kt', language: 'kt', contents: template }
  const run = config.mods?.android?.mainActivity as Mod<typeof file>
  const modRequest = { nextMod: (last: unknown) => last }
  await run({ ...config, modResults: file, modRequest } as never)
  return file.contents
}

test.each([
  ['no short links', 'setIntent(intent)'],
  ['short links', 'RNBranchModule.onNewIntent(intent)'],
])('with %s, Android keeps a link that opens the closed app again', async (service, keep) => {
  const config = withoutOldLinks({ name: 'app', slug: 'app' })
  const whole = service === 'short links' ? withShortLinks(config, { key: 'key' }) : config
  const parts = (await writeMainActivity(whole)).split('override fun onNewIntent')
  // Two definitions would not compile.
  expect(parts).toHaveLength(2)
  expect(parts[1].split('}')[0]).toContain(keep)
})
