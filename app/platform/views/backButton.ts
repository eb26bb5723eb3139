import { BackHandler } from 'react-native'
import type { Close } from './backSteps'

/**
 * Leads the next press of Back to `close`, until the result is called; of several the latest comes
 * first. Without `close` a press does nothing.
 */
export function handleBackButton(close?: Close) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => close?.() !== false)
  return () => subscription.remove()
}
