import { Component, createContext, type ReactNode } from 'react'
import { captureError } from 'app/platform/reports/crashReporter'

/** Whether the user has asked for another try, by a press. */
export const IsRetryContext = createContext(false)

type Props = {
  children: ReactNode
  renderFallback: (tryAgain: (isPressed?: boolean) => void) => ReactNode
}

/** Reports errors that its children throw while rendering, and renders a fallback instead. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean; isRetry: boolean }> {
  state = { hasFailed: false, isRetry: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    captureError(error)
  }

  tryAgain = (isRetry = false) => this.setState({ hasFailed: false, isRetry })

  render() {
    const { children, renderFallback } = this.props
    const { hasFailed, isRetry } = this.state
    if (hasFailed) return renderFallback(this.tryAgain)
    return <IsRetryContext value={isRetry}>{children}</IsRetryContext>
  }
}
