import { useEffect, useState } from 'react'
import { whileMounted } from 'app/basics/whileMounted'
import { readPosition, type Position } from './position'

/** The user's position, if the permission is granted already. Never prompts. */
export function useAllowedPosition() {
  const [position, setPosition] = useState<Position | null>(null)
  useEffect(
    () =>
      whileMounted(async (isMounted) => {
        try {
          const permission = await navigator.permissions?.query({ name: 'geolocation' })
          if (permission?.state !== 'granted') return
          const current = await readPosition({ isPrecise: false })
          if (isMounted()) setPosition(current)
        } catch {
          // The map also works without the user's position.
        }
      }),
    [],
  )
  return position
}
