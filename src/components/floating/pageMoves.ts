import type { GestureResponderEvent, ViewProps } from 'react-native';

type Follower = (isOnward: boolean) => void;

/** A finger that taps moves less. */
const SLACK = 8;

const followers = new Set<Follower>();
let lastY = 0;

function follow({ nativeEvent: { pageY } }: GestureResponderEvent): void {
  if (Math.abs(pageY - lastY) < SLACK) return;
  for (const tell of followers) tell(pageY < lastY);
  lastY = pageY;
}

/** For the view around all screens, without what floats over them. Android takes the finger away as soon as a list scrolls. */
export const pageTouches: ViewProps = {
  onTouchStart: ({ nativeEvent }) => {
    lastY = nativeEvent.pageY;
  },
  onTouchMove: follow,
  onTouchCancel: follow,
};

/** Tells whenever the user moves a page, and whether towards its end. */
export function followPages(tell: Follower): () => void {
  followers.add(tell);
  return () => {
    followers.delete(tell);
  };
}
