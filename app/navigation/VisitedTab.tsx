import { useIsFocused } from '@react-navigation/native'
import { createContext, useContext, useState, type ReactNode } from 'react'
import { useAppGateway } from 'app/session/appGateway'

const VisitContext = createContext(true)

type Props = { children: ReactNode }

/** Wraps a tab's stack, whose screens render from the first visit of the tab on. */
export function VisitedTab({ children }: Props) {
  const isOpen = useIsFocused()
  const [isVisited, setIsVisited] = useState(isOpen)
  if (isOpen && !isVisited) setIsVisited(true)
  return <VisitContext value={isVisited}>{children}</VisitContext>
}

/** Renders a screen once its tab was visited. The tab's stack mounts earlier, so that `Navigate` finds its routes. */
export const OnceVisited = ({ children }: Props) => useContext(VisitContext) && children

/** During start-up, the stacks of tabs that haven't been visited don't render either. */
export function useShouldRenderStack() {
  const isVisited = useContext(VisitContext)
  const { isStarting } = useAppGateway()
  return isVisited || !isStarting
}
