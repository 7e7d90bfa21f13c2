import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import TryAgain from '../components/loading/TryAgain';
import { Colors } from '../foundation/theme/Colors';
import { crashReporter } from '../platform/crashReporter';

/** Milliseconds: a fault that returns within them lies in the data, not in the moment. */
const SOON = 30_000;

interface Props {
  /** Empties the store, but for what the user would miss. */
  startAfresh: () => unknown;
}

interface State {
  hasFailed: boolean;
  triedAgainAt?: number;
}

/**
 * For faults outside of the screens, which would leave nothing to press. What the service has told outlasts the process:
 * when trying again doesn't help, the client starts without it, or it would fail at every later start as well.
 */
export default class ClientBoundary extends Component<PropsWithChildren<Props>, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    crashReporter.capture(error);
    const { triedAgainAt } = this.state;
    if (triedAgainAt === undefined || Math.abs(Date.now() - triedAgainAt) > SOON) return;
    this.props.startAfresh();
    // Should that fail too, it is offered again
    this.setState({ hasFailed: false, triedAgainAt: undefined });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.page}>
        <TryAgain onPress={() => this.setState({ hasFailed: false, triedAgainAt: Date.now() })} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.white } });
