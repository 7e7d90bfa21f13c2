import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useIsOpened } from '../../core/request/useIsOpened';
import { windowTitle } from '../../platform/windowTitle';

/** A screen's heading names the browser's window while the screen is in front: screen readers say that first. */
export function useWindowTitle(heading?: string): void {
  const screen = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isOpened = useIsOpened();
  useEffect(() => {
    if (isOpened && screen && route && heading) windowTitle.setHeading(route.key, heading, screen.isFocused());
  }, [isOpened, screen, route, heading]);
}
