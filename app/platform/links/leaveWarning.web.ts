import { useEffect } from 'react'

let warnings = 0

/** Whether a reload would lose unsaved input. */
export const hasLeaveWarning = () => warnings > 0

/** Makes the browser ask before the page is left or reloaded, which loses unsaved input (`beforeunload`). */
export function useLeaveWarning(isNeeded: boolean) {
  useEffect(() => {
    if (!isNeeded) return
    const ask = (event: Event) => event.preventDefault()
    window.addEventListener('beforeunload', ask)
    warnings++
    return () => {
      window.removeEventListener('beforeunload', ask)
      warnings--
    }
  }, [isNeeded])
}
