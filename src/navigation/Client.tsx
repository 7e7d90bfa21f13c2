import { endSession } from '../core/session/endSession';
import ClientBoundary from './ClientBoundary';
import RootStack from './RootStack';

/** All that follows the splash. */
export default function Client() {
  return (
    <ClientBoundary startAfresh={() => endSession('broken')}>
      <RootStack />
    </ClientBoundary>
  );
}
