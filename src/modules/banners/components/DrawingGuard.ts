import { Component } from 'react';
import type { ReactNode } from 'react';

interface DrawingGuardProps {
  children?: ReactNode;
  onError(error: unknown): void;
}

/** Content from outside that cannot be drawn goes, and the screen around it stays. */
export class DrawingGuard extends Component<DrawingGuardProps> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    this.props.onError(error);
  }

  override render(): ReactNode {
    return this.state.hasFailed ? null : this.props.children;
  }
}
