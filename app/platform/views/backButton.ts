import { BackHandler } from 'react-native'
import type { Close } from './backSteps'

/**
 * Handles the Back button by `close`, until the returned function is called. The latest handler comes first.
 * Without `close` Back does nothing.
 */
export function handleBackButton(close?: Close) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => close?.() !== false)
  return () => subscription.remove()
}
