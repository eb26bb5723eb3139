import { createSubject } from 'app/basics/createSubject'

/** Gives false where it is closing already, and Back leads on to what lies below. */
export type Close = () => boolean | void

type Step = { close?: Close; isLeaving: boolean }

/** What lies over the open screen in a browser and is closed before it, the latest one last. */
let steps: Step[] = []
const changes = createSubject<void>()

export function handleBackButton(close?: Close) {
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
export function closeTopStep(): boolean {
  const step = openSteps().at(-1)
  if (!step) return false
  // What closes may take a while to leave, and counts no more from now on.
  step.isLeaving = Boolean(step.close)
  return step.close?.() !== false || closeTopStep()
}
