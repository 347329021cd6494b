import {crashReporter} from '@platform/crashReporter'
import {Component, type ReactNode} from 'react'

type Props = {
  /** What stands in for the broken part; it may ask for another try. */
  fallback: (retry: () => void) => ReactNode
  onError?: () => void
  children: ReactNode
}

/** Keeps a failure inside the screen, or the part of a bar, where it happened. */
export class ScreenBoundary extends Component<Props, {hasFailed: boolean}> {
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

  retry = () => this.setState({hasFailed: false})

  override render() {
    return this.state.hasFailed
      ? this.props.fallback(this.retry)
      : this.props.children
  }
}
