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
  `document.head.append(Object.assign(document.createElement('link'),${link}));`

/** Opens the connection to the marketplace server while the browser still loads the app. */
function connectEarly() {
  const { EXPO_PUBLIC_PRODUCTION_WEB_URL, EXPO_PUBLIC_BASE_URL } = process.env
  const href = EXPO_PUBLIC_PRODUCTION_WEB_URL || EXPO_PUBLIC_BASE_URL
  return href ? addLink(JSON.stringify({ rel: 'preconnect', crossOrigin: 'anonymous', href })) : ''
}

/**
 * Downloads the script of the other screens while the start's own runs and waits for the first responses of the server.
 * lazyScreen.web.tsx runs it later. The first screen needs no other script than that of a language, which comes first.
 */
function preloadScreens(artifacts) {
  const paths = artifacts.map(({ filename }) => `/${filename}`)
  const screens = paths.find((path) => /\/deferredScreens-\w+\.js$/.test(path))
  const languages = paths.flatMap((path) => {
    const locale = path.match(/\/([a-z]{2}-[A-Z]{2})-\w+\.js$/)?.[1]
    return locale ? [[locale, path]] : []
  })
  const preloadTexts = addLink(`{rel:'preload',as:'script',href,onload:next,onerror:next}`)
  const preload = addLink(`{rel:'preload',as:'script',fetchPriority:'low',href:'${screens}'}`)
  return [
    `{const language=navigator.language`,
    `const languages=${JSON.stringify(Object.fromEntries(languages))}`,
    // Some browsers return only "de".
    `const href=languages[language]??languages[language+'-'+language.toUpperCase()]`,
    `const next=()=>{${preload}}`,
    `if(href){${preloadTexts}}else{next()}}`,
  ].join(';')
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
