import { Component, type ReactNode } from 'react'

interface Props {
  /** Stands in place of what could not be drawn. */
  renderFailure: (retry: () => void) => ReactNode
  /** What the children show; with a new one they are drawn again. */
  subject?: unknown
  children?: ReactNode
}

/** Keeps a part that cannot be drawn from taking the whole page down. */
export class Boundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidUpdate({ subject }: Props) {
    if (this.state.failed && subject !== this.props.subject) this.retry()
  }

  private retry = () => this.setState({ failed: false })

  override render() {
    return this.state.failed ? this.props.renderFailure(this.retry) : this.props.children
  }
}
