/*
 * Checks the hooks against local values, counting renders to prove that unrelated changes cause
 * none.
 */
import { act, renderHook } from '@testing-library/react'
import { setLocalValues } from './localValues'
import { useExperiment, useGate } from './useExperiments'

test('a component re-renders only when the value that it reads changes', () => {
  let renderCount = 0
  const { result } = renderHook(() => {
    renderCount += 1
    return [useGate('nux'), useExperiment('colours').get('main', 'red')]
  })
  expect(result.current).toEqual([false, 'red'])
  const before = renderCount

  // Both names differ from those read above, so the compared JSON stays the same.
  act(() => setLocalValues({ gates: { other: true }, experiments: { other: { main: 'blue' } } }))
  expect(renderCount).toBe(before)

  act(() => setLocalValues({ gates: { nux: true } }))
  expect(result.current).toEqual([true, 'red'])
  // Passes experiments only, and the gate is still true afterwards: gates set earlier are kept.
  act(() => setLocalValues({ experiments: { colours: { main: 'blue' } } }))
  expect(result.current).toEqual([true, 'blue'])
})
