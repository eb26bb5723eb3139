/*
 * Counts the container's children to tell whether the mask is rendered.
 */
import { act, render } from '@testing-library/react'
import { maskScreenForSentry, PrivacyMask, unmaskScreenForSentry } from './privacyMask'

test('one unmask call undoes all mask calls, and calls before the mount are ignored', () => {
  maskScreenForSentry()
  const { container } = render(<PrivacyMask />)
  expect(container.childElementCount).toBe(0)
  act(maskScreenForSentry)
  // Sets the same flag again: calls aren't counted, so one unmask is enough.
  act(maskScreenForSentry)
  expect(container.childElementCount).toBe(1)
  act(unmaskScreenForSentry)
  expect(container.childElementCount).toBe(0)
})
