/**
 * Chromium compiles a script with this first line on other threads while it downloads it. Otherwise it compiles each
 * function when it is first called: on a first visit a third of the main thread's work before the first screen.
 */
const COMPILE_HINT = '//# allFunctionsCalledOnLoad'

/** The two new lines at the beginning move all others down. */
function moveDown(sourceMap) {
  const { mappings, ...rest } = JSON.parse(sourceMap)
  return JSON.stringify({ ...rest, mappings: `;;${mappings}` })
}

const addLink = (link) =>
  `document.head.append(Object.assign(document.createElement('link'),${JSON.stringify(link)}));`

/** Opens the connection to the marketplace server while the browser still loads the app. */
function connectEarly() {
  const { EXPO_PUBLIC_PRODUCTION_WEB_URL, EXPO_PUBLIC_BASE_URL } = process.env
  const href = EXPO_PUBLIC_PRODUCTION_WEB_URL || EXPO_PUBLIC_BASE_URL
  return href ? addLink({ rel: 'preconnect', crossOrigin: 'anonymous', href }) : ''
}

/**
 * Downloads the script of the other screens while the start's own runs and waits for the first responses of the server.
 * lazyScreen.web.tsx runs it later.
 */
function preloadScreens(artifacts) {
  const { filename } = artifacts.find(({ filename }) => /\/deferredScreens-\w+\.js$/.test(filename))
  return addLink({ rel: 'preload', as: 'script', fetchPriority: 'low', href: `/${filename}` })
}

/** Wraps the bundler's last step: changes the scripts with which a browser starts the app. */
exports.quickenStart = (serialize) => async (entry, modules, graph, options) => {
  const output = await serialize(entry, modules, graph, options)
  const { platform, dev } = graph.transformOptions
  if (platform !== 'web' || dev || !output.artifacts) return output

  const isStart = ({ type, metadata }) => type === 'js' && !metadata.isAsync
  const names = output.artifacts.filter(isStart).map(({ filename }) => filename)
  const artifacts = output.artifacts.map((artifact) => {
    const { type, filename, source } = artifact
    if (type === 'map' && names.includes(filename.replace(/\.map$/, ''))) {
      return { ...artifact, source: moveDown(source) }
    }
    if (!names.includes(filename)) return artifact
    let link = ''
    // The smallest script comes first, long before the app's modules.
    if (filename.includes('__expo-metro-runtime')) link = connectEarly()
    if (artifact.originFilename === 'app/index.ts') link = preloadScreens(output.artifacts)
    return { ...artifact, source: [COMPILE_HINT, link, source].join('\n') }
  })
  return { ...output, artifacts }
}
