/*
 * Applies the plugin's app delegate mod to the Swift template packed in Expo, without generating a
 * project, and checks the resulting code.
 */
import { execFileSync } from 'node:child_process'
import type { ExportedConfig, Mod } from 'expo/config-plugins'
import withShortLinks from './withShortLinks'

test("an iPhone creates the module of the short links at the app's start: only the module stores their data", async () => {
  const path = 'package/ios/HelloWorld/AppDelegate.swift'
  const template = execFileSync('tar', ['-xzOf', require.resolve('expo/template.tgz'), path])
  const file = { path, language: 'swift', contents: String(template) }
  const config: ExportedConfig = withShortLinks({ name: 'app', slug: 'app' }, { key: 'key' })
  const run = config.mods?.ios?.appDelegate as Mod<typeof file>
  // Ends the chain of mods. The test reads `file` afterwards, so the mod must change its
  // `contents` in place.
  const modRequest = { nextMod: (last: unknown) => last }
  await run({ ...config, modResults: file, modRequest } as never)
  // Only the text after this class name counts, not an override in an earlier class.
  const [, delegate] = file.contents.split('class ReactNativeDelegate')
  expect(delegate).toMatch(/override func extraModules\(.*\n +\[RNBranch\(\)\]/)
})
