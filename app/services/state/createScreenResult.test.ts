import { renderHook } from '@testing-library/react'
import { createScreenResult } from './createScreenResult'

test('each screen gets its own result, and none after it has closed', () => {
  const picked = createScreenResult<string>()
  const heard: string[] = []
  const first = renderHook(picked.useResultListener)
  const second = renderHook(picked.useResultListener)
  const askedByFirst = first.result.current((answer) => heard.push(`first ${answer}`))
  const askedBySecond = second.result.current((answer) => heard.push(`second ${answer}`))

  picked.give(askedBySecond, 'France')
  picked.give(askedByFirst, 'Spain')
  first.unmount()
  picked.give(askedByFirst, 'Italy')
  expect(heard).toEqual(['second France', 'first Spain'])
})
