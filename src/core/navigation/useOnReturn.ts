import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Runs each time somebody comes back to the screen: `useOnReturn(list.reload)`. The first showing is not counted, since
 * lists and pages load by themselves when they open.
 */
export function useOnReturn(run: () => void): void {
  const navigation = useNavigation();
  const comeBack = useEffectEvent(run);
  useEffect(() => {
    let hasLeft = false;
    const stopBlur = navigation.addListener('blur', () => {
      hasLeft = true;
    });
    const stopFocus = navigation.addListener('focus', () => {
      if (hasLeft) comeBack();
    });
    return () => {
      stopBlur();
      stopFocus();
    };
  }, [navigation]);
}
