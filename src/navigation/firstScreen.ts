import type { RootState } from '../core/store/rootReducer';
import { mountedStack } from './RootStack';
import { ScreenRegistry } from './ScreenRegistry';

/** Fetches the screen that a user sees first; that of the sign-in is always there. */
export async function loadFirstScreen(state: RootState): Promise<void> {
  const stack = mountedStack(state);
  if (stack === 'CustomerStack') await ScreenRegistry.HomePageScreen.preload();
  if (stack === 'AdvocateStack') await ScreenRegistry.ShopAdvocateScreen.preload();
}
