import { BackHandler } from 'react-native'

/**
 * Leads the next press of Back to `close`, until the result is called; of several the latest comes
 * first. Without `close` a press does nothing.
 */
export function takeBackButton(close?: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close?.()
    return true
  })
  return () => subscription.remove()
}
