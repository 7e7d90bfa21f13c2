/*
 * Shows the floating contact button by itself, without props, to be dragged and pressed in
 * different places.
 */
import FloatingContactGene from '../../src/components/floating/FloatingContactGene';
import { State, States } from '../States';

export default function FloatingContactGenePage() {
  return (
    <States>
      <State name="At the lower right: drag it, press it, drag it to the top and press it again">
        <FloatingContactGene />
      </State>
    </States>
  );
}
