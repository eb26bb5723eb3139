import { useId } from 'react'
import { useSubject } from 'app/basics/useSubject'
import { StepDoneSubject$ } from './StepDoneSubject'

/** The id that a screen gives to the codes it asks for and checks. `leadOn` runs when it can go on. */
export function useStepId(leadOn: () => void) {
  const id = useId()
  useSubject(StepDoneSubject$, (done) => {
    if (done === id) leadOn()
  })
  return id
}
