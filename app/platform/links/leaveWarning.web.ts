import { useEffect } from 'react'

let blocks = 0
let pending = 0

/** Keeps the page from reloading by itself, without a question if the user leaves it. */
export function useReloadBlock(isNeeded: boolean) {
  useEffect(() => {
    if (!isNeeded) return
    blocks++
    return () => void blocks--
  }, [isNeeded])
}

/** Makes the browser ask before the page is left or reloaded, which loses unsaved input (`beforeunload`). */
export function useLeaveWarning(isNeeded: boolean) {
  useReloadBlock(isNeeded)
  useEffect(() => {
    if (!isNeeded) return
    const ask = (event: Event) => event.preventDefault()
    window.addEventListener('beforeunload', ask)
    return () => window.removeEventListener('beforeunload', ask)
  }, [isNeeded])
}

/** For uploads, and requests that change something: the page doesn't reload by itself while one is pending. */
export function trackWork<Result>(work: Promise<Result>) {
  pending++
  const finish = () => void pending--
  work.then(finish, finish)
  return work
}

/** Not all fields belong to a form that is kept: those of the sign-in don't. */
const isTyping = () => document.activeElement?.matches('input, textarea') ?? false

/** Whether a reload would lose unsaved input, or abort such work. */
export const wouldLoseWork = () => blocks + pending > 0 || isTyping()
