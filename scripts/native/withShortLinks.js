const { readFileSync, writeFileSync } = require('node:fs')
const path = require('node:path')
const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins')

const MODULE = 'io.branch.rnbranch.RNBranchModule'
const BRIDGE_MODULE = '#import <React/RCTBridgeModule.h>\n'

/** Inserts lines before (offset 0) or after (offset 1) the first line that matches the pattern. */
function insert(file, pattern, offset, ...added) {
  const lines = file.contents.split('\n')
  const index = lines.findIndex((line) => pattern.test(line))
  if (index < 0) throw new Error(`${file.path} has no place for short links: ${pattern}`)
  if (!file.contents.includes(added.join('\n'))) lines.splice(index + offset, 0, ...added)
  file.contents = lines.join('\n')
}

/** Starts Branch, the short link service, in native code: it has to see the link that opened the app. */
module.exports = function withShortLinks(config, { key }) {
  config = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'io.branch.sdk.BranchKey',
      key,
    )
    return mod
  })
  config = withMainApplication(config, (mod) => {
    insert(mod.modResults, /super\.onCreate\(\)/, 1, `    ${MODULE}.getAutoInstance(this)`)
    return mod
  })
  config = withMainActivity(config, (mod) => {
    insert(
      mod.modResults,
      /^class MainActivity/,
      1,
      '  override fun onStart() {',
      '    super.onStart()',
      `    ${MODULE}.initSession(intent.data, this)`,
      '  }',
      '',
      '  override fun onNewIntent(intent: android.content.Intent) {',
      '    super.onNewIntent(intent)',
      `    ${MODULE}.onNewIntent(intent)`,
      '  }',
      '',
    )
    return mod
  })
  config = withInfoPlist(config, (mod) => {
    mod.modResults.branch_key = { live: key }
    return mod
  })
  // Swift may not find the type `RCTBridgeModule`, which the app delegate names below, by `import React` alone.
  config = withDangerousMod(config, [
    'ios',
    (mod) => {
      const { platformProjectRoot, projectName } = mod.modRequest
      const header = path.join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`)
      const contents = readFileSync(header, 'utf8')
      if (!contents.includes(BRIDGE_MODULE)) writeFileSync(header, contents + BRIDGE_MODULE)
      return mod
    },
  ])
  return withAppDelegate(config, (mod) => {
    const file = mod.modResults
    insert(file, /^import React$/, 1, 'import RNBranch')
    insert(
      file,
      /let delegate = ReactNativeDelegate\(\)/,
      0,
      '    RNBranch.initSession(launchOptions: launchOptions, isReferrable: true)',
    )
    insert(
      file,
      /return super\.application\(app, open: url/,
      0,
      '    _ = RNBranch.application(app, open: url, options: options)',
    )
    insert(file, /let result = RCTLinkingManager/, 0, '    _ = RNBranch.continue(userActivity)')
    // React Native would create the module when the app first uses it. Only the module stores the service's answer,
    // so an earlier one would be lost.
    insert(
      file,
      /^class ReactNativeDelegate/,
      1,
      '  override func extraModules(for bridge: RCTBridge) -> [RCTBridgeModule] {',
      '    [RNBranch()]',
      '  }',
      '',
    )
    return mod
  })
}
