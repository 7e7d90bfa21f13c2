import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import { BUTTON_BOUNDS } from './buttonBounds';
import Draggable, { type DraggableProps } from './Draggable';
import { useFloatingButtons } from './freeScreens';

/** A button over all screens but those that keep it away. */
export default function FloatingButton(props: Omit<DraggableProps, 'isHidden' | keyof typeof BUTTON_BOUNDS>) {
  const isWelcome = useFloatingButtons();
  return (
    <Floating level={Level.button}>
      <Draggable {...BUTTON_BOUNDS} {...props} isHidden={!isWelcome} />
    </Floating>
  );
}
