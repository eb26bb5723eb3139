import { useId } from 'react'
import { useSubject } from 'app/services/state/useSubject'
import { StepDoneSubject$ } from './StepDoneSubject'

/** The id that a screen gives to the changes it asks for. `leadOn` runs when one of them is done. */
export function useStepId(leadOn: () => void) {
  const id = useId()
  useSubject(StepDoneSubject$, (done) => {
    if (done === id) leadOn()
  })
  return id
}
