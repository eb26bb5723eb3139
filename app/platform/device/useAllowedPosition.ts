import { useEffect, useState } from 'react'
import { whileMounted } from 'app/basics/whileMounted'
import { readPosition, type Position } from './position'

/** The position of a user who has allowed to read it. Nobody is asked. */
export function useAllowedPosition() {
  const [position, setPosition] = useState<Position | null>(null)
  useEffect(
    () =>
      whileMounted(async (isShown) => {
        try {
          const permission = await navigator.permissions?.query({ name: 'geolocation' })
          if (permission?.state !== 'granted') return
          const current = await readPosition({ isPrecise: false })
          if (isShown()) setPosition(current)
        } catch {
          // A map without the user's own position is complete too.
        }
      }),
    [],
  )
  return position
}
