import { useId } from 'react'
import { useSubject } from 'app/basics/useSubject'
import { StepDoneSubject$ } from './StepDoneSubject'

/**
 * The id that a screen passes along when it requests or checks a code (`askedBy`). `openNextScreen` is called once
 * the screen can go on.
 */
export function useStepId(openNextScreen: () => void) {
  const id = useId()
  useSubject(StepDoneSubject$, (done) => {
    if (done === id) openNextScreen()
  })
  return id
}
