import {Component, type ReactNode} from 'react'

type ErrorBoundaryProps = {
  children: ReactNode
  renderFault: (tryAgain: () => void) => ReactNode
}

/** Keeps a fault in its children from blanking everything around them. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, {hasFailed: boolean}> {
  override state = {hasFailed: false}

  static getDerivedStateFromError() {
    return {hasFailed: true}
  }

  private readonly tryAgain = () => this.setState({hasFailed: false})

  override render() {
    return this.state.hasFailed ? this.props.renderFault(this.tryAgain) : this.props.children
  }
}
