/*
 * Switches between the children and the fallback with a single flag: a caught error sets it, and
 * the function handed to the fallback clears it.
 */
import { Component, type ReactNode } from 'react'
import { captureError } from 'app/platform/reports/crashReporter'

type Props = {
  children: ReactNode
  renderFallback: (tryAgain: () => void) => ReactNode
}

/** Reports errors that its children throw while rendering, and renders a fallback instead. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    captureError(error)
  }

  /**
   * Renders the children again. If they throw once more, the fallback returns.
   */
  tryAgain = () => this.setState({ hasFailed: false })

  render() {
    const { children, renderFallback } = this.props
    return this.state.hasFailed ? renderFallback(this.tryAgain) : children
  }
}
