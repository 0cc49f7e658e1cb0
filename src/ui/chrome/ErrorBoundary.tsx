import {Component, type ReactNode} from 'react'

type ErrorBoundaryProps = {
  children: ReactNode
  /** What the children show, if that changes. Something else may well work. */
  subject?: unknown
  renderFault: (tryAgain: () => void) => ReactNode
}

type ErrorBoundaryState = {hasFailed: boolean; subject?: unknown}

/** Keeps a fault in its children from blanking everything around them. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = {hasFailed: false}

  static getDerivedStateFromProps({subject}: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return subject === state.subject ? null : {subject, hasFailed: false}
  }

  static getDerivedStateFromError() {
    return {hasFailed: true}
  }

  private readonly tryAgain = () => this.setState({hasFailed: false})

  override render() {
    return this.state.hasFailed ? this.props.renderFault(this.tryAgain) : this.props.children
  }
}
