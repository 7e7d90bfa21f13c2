import { askedCode } from '../core/session/askedCode';
import type { RootState } from '../core/store/rootReducer';
import { mountedStack } from './RootStack';
import { ScreenRegistry } from './ScreenRegistry';
import { SignedInStack } from './SignedInStack';

/** Fetches the screen that a user sees first; that of the sign-in is always there. */
export async function loadFirstScreen(state: RootState): Promise<void> {
  const stack = mountedStack(state);
  const { HomePageScreen, ShopAdvocateScreen, OTPScreen } = ScreenRegistry;
  if (stack === 'AuthStack') {
    if (askedCode(state)) await OTPScreen.preload();
    return;
  }
  const first = stack === 'AdvocateStack' ? ShopAdvocateScreen : HomePageScreen;
  await Promise.all([SignedInStack.preload(), first.preload()]);
}
