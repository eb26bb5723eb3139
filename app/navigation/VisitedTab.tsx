import { useIsFocused } from '@react-navigation/native'
import { createContext, useContext, useState, type ReactNode } from 'react'
import { useAppGateway } from 'app/session/appGateway'

const VisitContext = createContext(true)

type Props = { children: ReactNode }

/** Around a tab's stack: tells its screens when the tab has been opened. */
export function VisitedTab({ children }: Props) {
  const isOpen = useIsFocused()
  const [isVisited, setIsVisited] = useState(isOpen)
  if (isOpen && !isVisited) setIsVisited(true)
  return <VisitContext value={isVisited}>{children}</VisitContext>
}

/** The stack of a tab stands before its first visit, so that one can navigate in it; its screens wait. */
export const OnceVisited = ({ children }: Props) => useContext(VisitContext) && children

/** While the app starts, the stacks of the other tabs wait too. */
export function useShouldRenderStack() {
  const isVisited = useContext(VisitContext)
  const { isStarting } = useAppGateway()
  return isVisited || !isStarting
}
