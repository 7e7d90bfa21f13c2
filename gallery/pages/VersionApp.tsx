import VersionApp from '../../src/components/elements/VersionApp';
import { State, States } from '../States';

export default function VersionAppPage() {
  return (
    <States>
      <State name="At the foot of a page">
        <VersionApp />
      </State>
    </States>
  );
}
