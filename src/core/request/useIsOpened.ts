import { NavigationContext } from '@react-navigation/core';
import { use, useEffect, useState } from 'react';

/** Whether the screen around has been in front: some are drawn before anybody opens them, and do nothing until then. */
export function useIsOpened(): boolean {
  const navigation = use(NavigationContext);
  const [isOpened, setOpened] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (!isOpened) return navigation?.addListener('focus', () => setOpened(true));
  }, [isOpened, navigation]);
  return isOpened;
}
