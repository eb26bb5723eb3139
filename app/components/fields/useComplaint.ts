import { useState } from 'react'

/** For the field of a new entry: nobody is told of a mistake before they had a chance to make it. */
export function useComplaint(isFaulty: boolean) {
  const [isLeft, setIsLeft] = useState(false)
  return { hasError: isLeft && isFaulty, onBlur: () => setIsLeft(true) }
}
