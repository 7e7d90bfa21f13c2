import { startAfresh } from '../core/store/store';
import ClientBoundary from './ClientBoundary';
import RootStack from './RootStack';

/** All that follows the splash. */
export default function Client() {
  return (
    <ClientBoundary startAfresh={startAfresh}>
      <RootStack />
    </ClientBoundary>
  );
}
