import { NavigationRouteContext } from '@react-navigation/native'
import { use } from 'react'
import { useSubject } from 'app/basics/useSubject'
import { LinkedScreenSubject$ } from './deepLinkSubject'

/** Runs when a link leads to this screen although it is open already: what it shows may be old by now. */
export function useLinkedAgain(action: () => void) {
  const key = use(NavigationRouteContext)?.key
  useSubject(LinkedScreenSubject$, (linked) => {
    if (linked === key) action()
  })
}
