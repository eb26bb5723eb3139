import { useState } from 'react'

/**
 * For the field of a new entry: shows an error only after the first blur, not before the user had a chance to fill
 * in the field. With `isWrong`, for a value that is wrong and not just incomplete, it shows the error at once.
 */
export function useErrorOnBlur(isInvalid: boolean, isWrong = false) {
  const [hasBlurred, setHasBlurred] = useState(false)
  return { hasError: isInvalid && (hasBlurred || isWrong), onBlur: () => setHasBlurred(true) }
}
