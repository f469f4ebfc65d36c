import { Component } from 'react';
import type { ReactNode } from 'react';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** `retry` mounts the children anew. */
  onError(error: unknown, retry: () => void): void;
  /** Stands in place of the children after they threw; without it, nothing does. */
  fallback?(retry: () => void): ReactNode;
}

/** Keeps what its children throw from unmounting everything around them. */
export class ErrorBoundary extends Component<ErrorBoundaryProps> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  private readonly retry = () => this.setState({ hasFailed: false });

  override componentDidCatch(error: unknown): void {
    this.props.onError(error, this.retry);
  }

  override render(): ReactNode {
    return this.state.hasFailed ? this.props.fallback?.(this.retry) : this.props.children;
  }
}
