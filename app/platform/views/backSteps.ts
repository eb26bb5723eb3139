import { createSubject } from 'app/services/state/createSubject'

type Step = { close?: () => void; isLeaving: boolean }

/** What lies over the open screen in a browser and is closed before it, the latest one last. */
let steps: Step[] = []
const changes = createSubject<void>()

export function takeBackButton(close?: () => void) {
  const step: Step = { close, isLeaving: false }
  steps = [...steps, step]
  changes.next()
  return () => {
    steps = steps.filter((other) => other !== step)
    changes.next()
  }
}

const openSteps = () => steps.filter(({ isLeaving }) => !isLeaving)

export const countBackSteps = () => openSteps().length

export const onBackSteps = changes.subscribe

/** Closes what lies on top; false when there is nothing over the screen. */
export function closeTopStep() {
  const step = openSteps().at(-1)
  if (!step) return false
  // It may take a while to leave, and counts no more from now on.
  step.isLeaving = Boolean(step.close)
  step.close?.()
  return true
}
