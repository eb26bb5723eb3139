import { NavigationContext } from '@react-navigation/native'
import { renderHook } from '@testing-library/react'
import { StrictMode, type ContextType, type PropsWithChildren } from 'react'
import { useIsStillFocused } from './useIsStillFocused'

test('work knows when its component has unmounted, even if effects run twice', () => {
  const { result, unmount } = renderHook(useIsStillFocused, { wrapper: StrictMode })
  const isShown = result.current
  expect(isShown()).toBe(true)
  unmount()
  expect(isShown()).toBe(false)
})

test('work knows when another screen covers its own', () => {
  let isFocused = true
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  )
  const { result } = renderHook(useIsStillFocused, { wrapper })
  expect(result.current()).toBe(true)
  isFocused = false
  expect(result.current()).toBe(false)
})
