import type { FocusEvent, KeyboardEvent } from 'react'

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 }

const daysIn = (list: Element) => [
  ...list.querySelectorAll<HTMLButtonElement>('button[aria-pressed]'),
]

/**
 * A calendar has hundreds of days. Arrows lead from one to another, Tab past all of them, and back to
 * the chosen one.
 */
export const calendarArrowKeys: object = {
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const { key, shiftKey, currentTarget, target } = event
    const days = daysIn(currentTarget)
    const place = days.indexOf(target as HTMLButtonElement)
    if (place < 0) return
    // The browser goes on from there.
    if (key === 'Tab')
      days
        .filter(({ disabled }) => !disabled)
        .at(shiftKey ? 0 : -1)
        ?.focus({ preventScroll: true })
    const step = steps[key]
    if (!step) return
    event.preventDefault()
    let next = place + step
    while (days[next]?.disabled) next += Math.sign(step)
    days[next]?.focus()
  },
  onFocus({ currentTarget, relatedTarget, target }: FocusEvent<HTMLElement>) {
    const days = daysIn(currentTarget)
    const isEntered = !currentTarget.contains(relatedTarget) && target.matches(':focus-visible')
    if (!isEntered || !days.includes(target as HTMLButtonElement)) return
    const isChosen = (day: Element) => day.getAttribute('aria-pressed') === 'true'
    const day = days.find(isChosen) ?? days.find(({ disabled }) => !disabled)
    day?.focus()
  },
}
