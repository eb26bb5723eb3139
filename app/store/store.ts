import { configureStore } from './configureStore'

/** The app's one store. */
export const { store } = configureStore()
