import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import { BUTTON_BOUNDS } from './buttonBounds';
import Draggable, { type DraggableProps } from './Draggable';
import { useFloatingButtons } from './freeScreens';
import { useAside } from './useAside';

type Props = Omit<DraggableProps, 'isHidden' | 'isAside' | 'onFocus' | keyof typeof BUTTON_BOUNDS>;

/** A button over all screens but those that keep it away. It covers nothing that somebody reads. */
export default function FloatingButton(props: Props) {
  const isWelcome = useFloatingButtons();
  const { isAside, comeBack } = useAside();
  return (
    <Floating level={Level.button}>
      <Draggable
        {...BUTTON_BOUNDS}
        {...props}
        isHidden={!isWelcome}
        isAside={isAside && !props.attached}
        onFocus={comeBack}
      />
    </Floating>
  );
}
