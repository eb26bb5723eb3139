import { useState } from 'react'

/**
 * For the field of a new entry: nobody is told of a mistake before they had a chance to make it. What is
 * wrong already, and not just incomplete, is told at once.
 */
export function useErrorOnBlur(isFaulty: boolean, isWrong = false) {
  const [isLeft, setIsLeft] = useState(false)
  return { hasError: isFaulty && (isLeft || isWrong), onBlur: () => setIsLeft(true) }
}
