import { Component, type PropsWithChildren } from 'react';
import { crashReporter } from '../platform/crashReporter';
import LoadFailed from './placeholder/LoadFailed';

/** A fault while a screen is drawn takes away this screen alone: the others stay, and with them the way to sign out. */
export default class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    crashReporter.capture(error);
  }

  override render() {
    return this.state.hasFailed ? (
      <LoadFailed onRetry={() => this.setState({ hasFailed: false })} />
    ) : (
      this.props.children
    );
  }
}
