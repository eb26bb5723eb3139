/*
 * Checks the two conditions separately: the first test unmounts without any navigation, and the
 * second changes the focus while the component stays mounted.
 */
import { NavigationContext } from '@react-navigation/native'
import { renderHook } from '@testing-library/react'
import { StrictMode, type ContextType, type PropsWithChildren } from 'react'
import { useIsStillFocused } from './useIsStillFocused'

test('returns false once the component has unmounted, also in StrictMode', () => {
  // StrictMode in development runs effects, cleans them up and runs them again, so the check must
  // survive one cleanup.
  const { result, unmount } = renderHook(useIsStillFocused, { wrapper: StrictMode })
  const isStillFocused = result.current
  expect(isStillFocused()).toBe(true)
  unmount()
  expect(isStillFocused()).toBe(false)
})

test('returns false while another screen covers this one', () => {
  let isFocused = true
  // The stub reads the variable at each call, so the answer can change without another render.
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  )
  const { result } = renderHook(useIsStillFocused, { wrapper })
  expect(result.current()).toBe(true)
  isFocused = false
  expect(result.current()).toBe(false)
})
