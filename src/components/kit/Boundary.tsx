import { Component, type ReactNode } from 'react';

interface Props {
  onError: (error: unknown) => void;
  fallback?: (drawAgain: () => void) => ReactNode;
  children?: ReactNode;
}

export class Boundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  drawAgain = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.fallback?.(this.drawAgain) : this.props.children;
  }
}
