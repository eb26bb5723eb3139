/*
 * Checks that results reach the screen that asked for them, using two hooks that share one
 * `createScreenResult`.
 */
import { renderHook } from '@testing-library/react'
import { createScreenResult } from './createScreenResult'

test('each screen gets its own result, and none after it has closed', () => {
  const picked = createScreenResult<string>()
  const results: string[] = []
  const first = renderHook(picked.useResultListener)
  const second = renderHook(picked.useResultListener)
  const askedByFirst = first.result.current((result) => results.push(`first ${result}`))
  const askedBySecond = second.result.current((result) => results.push(`second ${result}`))

  // Answered in reverse order, so delivery has to depend on the value each request returned, not
  // on which came last.
  picked.sendResult(askedBySecond, 'France')
  picked.sendResult(askedByFirst, 'Spain')
  first.unmount()
  picked.sendResult(askedByFirst, 'Italy')
  expect(results).toEqual(['second France', 'first Spain'])
})
