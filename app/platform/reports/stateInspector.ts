import type { StoreEnhancer } from '@reduxjs/toolkit'
import type * as Inspector from 'reactotron-react-native'
import type * as InspectorRedux from 'reactotron-redux'

/** The store enhancer of Reactotron, a desktop tool that shows the store, if a developer has turned it on. */
export function stateInspector(): StoreEnhancer[] {
  // Written out in full, so that the bundler leaves the tool out of every other build.
  if (process.env.EXPO_PUBLIC_USE_STATE_INSPECTOR !== 'true') return []
  const { default: inspector } = require('reactotron-react-native') as typeof Inspector
  const { reactotronRedux } = require('reactotron-redux') as typeof InspectorRedux
  const connected = inspector
    .configure({ name: 'Corvantia' })
    .useReactNative()
    .use(reactotronRedux())
    .connect()
  return [(connected as unknown as { createEnhancer(): StoreEnhancer }).createEnhancer()]
}
