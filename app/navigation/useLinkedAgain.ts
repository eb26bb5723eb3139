import { NavigationRouteContext } from '@react-navigation/native'
import { use } from 'react'
import { useSubject } from 'app/basics/useSubject'
import { LinkedScreenSubject$ } from './deepLinkSubject'

/** Runs an action when a link leads to this screen although it is open already: its data may be stale. */
export function useLinkedAgain(action: () => void) {
  const key = use(NavigationRouteContext)?.key
  useSubject(LinkedScreenSubject$, (linked) => {
    if (linked === key) action()
  })
}
