/*
 * Lets Reanimated log warnings and errors, without its strict-mode checks.
 */
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated'

configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false })
