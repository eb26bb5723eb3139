const { AndroidConfig } = require('expo/config-plugins')

/**
 * Gives Android builds more room for classes. Release builds also check the code of all packages, and can fail with
 * "OutOfMemoryError: Metaspace" in the 512 MB that Expo allows.
 */
module.exports = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([
  { propName: 'org.gradle.jvmargs', propValueGetter: () => '-Xmx2g -XX:MaxMetaspaceSize=2g' },
])
