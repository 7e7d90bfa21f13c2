import { type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react';
import { useBack } from '../../platform/back/useBack';
import { Level, type LevelNumber, putFloating, removeFloating } from './floating';

interface Props {
  level: LevelNumber;
  /** What the Back key does. Without it, whatever holds the user stays when the key is pressed. */
  onBack?: () => void;
  /** It is only fading away: presses go to what lies under it. */
  isLeaving?: boolean;
  children: ReactNode;
}

/**
 * Draws its children over all screens, as long as it is mounted itself. They fill the window and stand outside
 * the navigator: contexts of the screen don't reach them.
 */
export default function Floating({ level, onBack, isLeaving = false, children }: Props) {
  const id = useId();
  const holdsUser = level > Level.button && !isLeaving;

  const latest = useRef(onBack);
  useLayoutEffect(() => {
    latest.current = onBack;
  });
  // Always the same function, so that a new one draws nothing anew
  const [goBack] = useState(() => () => latest.current?.());

  useLayoutEffect(
    () => putFloating({ id, level, holdsUser, onBack: goBack, content: children }),
    [id, level, holdsUser, goBack, children],
  );
  useLayoutEffect(() => () => removeFloating(id), [id]);
  useBack(
    () => {
      onBack?.();
      return true;
    },
    holdsUser,
    level,
  );
  return null;
}
