import { createSubject } from 'app/basics/createSubject'

/** Returns false if it is closing already: Back then goes to the next one below. */
export type Close = () => boolean | void

type Step = { close?: Close; isClosing: boolean }

/**
 * A stack of what is open above the screen in a browser, such as sheets and dialogs. Back closes the latest
 * one first.
 */
let steps: Step[] = []
const changes = createSubject<void>()

export function handleBackButton(close?: Close) {
  const step: Step = { close, isClosing: false }
  steps = [...steps, step]
  changes.next()
  return () => {
    steps = steps.filter((other) => other !== step)
    changes.next()
  }
}

const openSteps = () => steps.filter(({ isClosing }) => !isClosing)

export const countBackSteps = () => openSteps().length

export const onBackSteps = changes.subscribe

/** Closes the topmost one; false if nothing is open above the screen. */
export function closeTopStep(): boolean {
  const step = openSteps().at(-1)
  if (!step) return false
  // The closing animation may take a while, but from now on it doesn't count as open.
  step.isClosing = Boolean(step.close)
  return step.close?.() !== false || closeTopStep()
}
