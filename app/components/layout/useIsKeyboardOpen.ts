/*
 * Turns the keyboard's show and hide events into a boolean for rendering.
 */
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

export function useIsKeyboardOpen() {
  const [isOpen, setIsOpen] = useState(false)
  useEffect(() => {
    // The `Did` events come once the keyboard has moved, so the flag doesn't change at the start
    // of the animation.
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [])
  return isOpen
}
