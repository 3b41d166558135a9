import { Component, type ComponentType, type PropsWithChildren } from 'react';
import { recordError } from '#/platform/crashReporter';

type Props = PropsWithChildren<{ Fallback: ComponentType<{ onRetry: () => void }> }>;

/** An error while its content is drawn puts `Fallback` in its place, until a retry draws the content anew. */
export class ErrorBoundary extends Component<Props> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  override componentDidCatch(error: unknown) {
    recordError(error);
  }

  override render() {
    const { Fallback, children } = this.props;
    return this.state.hasFailed ? <Fallback onRetry={() => this.setState({ hasFailed: false })} /> : children;
  }
}
