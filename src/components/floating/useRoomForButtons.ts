import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import { ABOVE_TABS } from './buttonBounds';

const ROOM = Math.max(ABOVE_TABS, scale(72));

/**
 * What scrolls ends with this much room, so that the last rows can be moved out from under the buttons. They keep
 * their place on pages without tabs, which therefore need more of it.
 */
export function useRoomForButtons(): number {
  const hasTabs = useContext(BottomTabBarHeightContext) !== undefined;
  return hasTabs ? ROOM : ROOM + Dimens.tabBarHeight;
}
