import { createSubject } from 'app/basics/createSubject'

let isShown = false
const changes = createSubject<void>()

/** Whether the page shows the button that the messenger's SDK shows on phones. */
export const launcherState = {
  isShown: () => isShown,
  subscribe: changes.subscribe,
  show(next: boolean) {
    isShown = next
    changes.next()
  },
}
