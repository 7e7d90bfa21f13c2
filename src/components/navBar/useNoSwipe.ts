import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

/** Whether a swipe leads back from the page at present: the stack tells it. */
export const HasSwipe = createContext(false);

/** Takes an iPhone's swipe away for a while: unlike the arrow and the Back key it can't be answered. */
export function useNoSwipe(isHeld: boolean): void {
  const screen = useContext(NavigationContext);
  const hasSwipe = useContext(HasSwipe);
  const take = useEffectEvent(() => {
    if (!screen || !hasSwipe) return undefined;
    screen.setOptions({ gestureEnabled: false });
    return () => screen.setOptions({ gestureEnabled: true });
  });
  useEffect(() => (isHeld && Platform.OS === 'ios' ? take() : undefined), [isHeld]);
}
