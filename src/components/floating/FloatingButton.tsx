import { useEffect, useState } from 'react';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import { BUTTON_BOUNDS } from './buttonBounds';
import Draggable, { type DraggableProps } from './Draggable';
import { useWishOfScreens } from './freeScreens';
import { useAside } from './useAside';

type Props = Omit<DraggableProps, 'isHidden' | 'isAside' | 'onFocus' | keyof typeof BUTTON_BOUNDS>;

/** What has loaded is drawn and measured before it can be moved: the button waits that long before it stands up. */
const STANDS_UP_AFTER = 1500;

/** A button over all screens but those that keep it away. It covers nothing that somebody reads. */
export default function FloatingButton({ leaning, ...props }: Props) {
  const wish = useWishOfScreens();
  const { isAside, comeBack } = useAside();
  const [isLeaning, setLeaning] = useState(wish === 'aside');
  if (wish === 'aside' && !isLeaning) setLeaning(true);
  useEffect(() => {
    if (wish === 'aside' || wish === 'still') return;
    const timer = setTimeout(() => setLeaning(false), STANDS_UP_AFTER);
    return () => clearTimeout(timer);
  }, [wish]);
  return (
    <Floating level={Level.button}>
      <Draggable
        {...BUTTON_BOUNDS}
        {...props}
        isHidden={wish === 'away'}
        isAside={isAside && !props.attached}
        leaning={isLeaning && !props.attached && leaning}
        onFocus={comeBack}
      />
    </Floating>
  );
}
