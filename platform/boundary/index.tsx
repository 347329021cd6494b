import {crashReporter} from '@platform/crashReporter'
import {Component, type ReactNode} from 'react'

type Props = {
  /** What stands in for the broken part; it may ask for another try. */
  fallback?: (retry: () => void) => ReactNode
  onError?: () => void
  /** What the part shows. Something else is tried anew. */
  subject?: unknown
  children: ReactNode
}

type State = {hasFailed: boolean}

/** Keeps a failure inside the screen, the row or the part of a bar where it happened. */
export class Boundary extends Component<Props, State> {
  override state = {hasFailed: false}

  static getDerivedStateFromError() {
    return {hasFailed: true}
  }

  override componentDidCatch(error: unknown) {
    crashReporter.recordError(
      error instanceof Error ? error : {message: String(error)},
    )
    this.props.onError?.()
  }

  override componentDidUpdate({subject}: Props, {hasFailed}: State) {
    // Not when it is this very subject that has just failed.
    if (hasFailed && subject !== this.props.subject) this.retry()
  }

  retry = () => this.setState({hasFailed: false})

  override render() {
    if (!this.state.hasFailed) return this.props.children
    return this.props.fallback?.(this.retry) ?? null
  }
}
