import type { FocusEvent, KeyboardEvent } from 'react'

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 }

const daysIn = (list: Element) => [
  ...list.querySelectorAll<HTMLButtonElement>('button[aria-pressed]'),
]

/**
 * Works like a roving tabindex, since a calendar has hundreds of days: arrows move between days, Tab leaves
 * them, and comes back to the selected one.
 */
export const calendarArrowKeys: object = {
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const { key, shiftKey, currentTarget, target } = event
    const days = daysIn(currentTarget)
    const index = days.indexOf(target as HTMLButtonElement)
    if (index < 0) return
    // The browser then moves the focus on from the end of the calendar.
    if (key === 'Tab')
      days
        .filter(({ disabled }) => !disabled)
        .at(shiftKey ? 0 : -1)
        ?.focus({ preventScroll: true })
    const step = steps[key]
    if (!step) return
    event.preventDefault()
    let next = index + step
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
