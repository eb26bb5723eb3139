/*
 * Calls the hook's function before and after unmounting; without a navigation context, only the
 * mounting decides.
 */
import { renderHook } from '@testing-library/react'
import { StrictMode } from 'react'
import { useIsShown } from './useIsShown'

test('work learns that its component has gone, and not before, though effects may run twice', () => {
  const { result, unmount } = renderHook(useIsShown, { wrapper: StrictMode })
  const isShown = result.current
  expect(isShown()).toBe(true)
  unmount()
  expect(isShown()).toBe(false)
})
