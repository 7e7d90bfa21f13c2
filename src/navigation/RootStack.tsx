import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { navigationRef } from '../core/navigation/NavigationHelper';
import { useAppSelector } from '../core/store/hooks';
import type { RootState } from '../core/store/rootReducer';
import { isAffiliateMode } from '../foundation/access';
import { AdvocateStack, AuthStack, CustomerStack, LoadingStack } from './stacks';

const stacks = {
  LoadingStack,
  AuthStack,
  CustomerStack,
  AdvocateStack,
};

type StackName = keyof typeof stacks;

/** The state alone decides which stack is mounted: nobody navigates to sign in, to sign out or to change the mode. */
export function mountedStack(state: RootState): StackName {
  if (state.insist.appState === 0) return 'LoadingStack';
  if (!state.auth.login.access_token) return 'AuthStack';
  return isAffiliateMode(state) ? 'AdvocateStack' : 'CustomerStack';
}

const Root = createNativeStackNavigator<Record<StackName, undefined>>();

const ignoreUnknownRoute = () => undefined;

export default function RootStack() {
  const name = useAppSelector(mountedStack);
  return (
    <NavigationContainer ref={navigationRef} onUnhandledAction={ignoreUnknownRoute}>
      <Root.Navigator screenOptions={{ headerShown: false, animation: 'fade' }}>
        {/* A name of its own for each stack, so that a new one starts at its first screen */}
        <Root.Screen key={name} name={name} component={stacks[name]} />
      </Root.Navigator>
    </NavigationContainer>
  );
}
