import { DefaultTheme, type DocumentTitleOptions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { followPages } from '../components/floating/pageMoves';
import { lateComponent } from '../components/lateComponent';
import LayerHost from '../components/layers/LayerHost';
import Popup from '../components/popup/Popup';
import { navigationRef } from '../core/navigation/NavigationHelper';
import { isAffiliateMode } from '../core/session/access';
import { askedCode } from '../core/session/askedCode';
import { useAppSelector } from '../core/store/hooks';
import type { RootState } from '../core/store/rootReducer';
import { getState } from '../core/store/storeAccess';
import { touched } from '../foundation/calm';
import { Colors } from '../foundation/theme/Colors';
import { useBack } from '../platform/back/useBack';
import { letMouseScroll } from '../platform/mouseScroll';
import { windowTitle } from '../platform/windowTitle';
import AuthStack from './AuthStack';
import { SignedInStack } from './SignedInStack';

const stacks = { AuthStack, CustomerStack: SignedInStack, AdvocateStack: SignedInStack };

type StackName = keyof typeof stacks;

/** The state alone decides which stack is mounted: nobody navigates to sign in, to sign out or to change the mode. */
export function mountedStack(state: Pick<RootState, 'auth' | 'advocate' | 'userprofile'>): StackName {
  if (!state.auth.login.access_token) return 'AuthStack';
  return isAffiliateMode(state) ? 'AdvocateStack' : 'CustomerStack';
}

const Overlays = lateComponent(() => import('./Overlays'));

const Root = createNativeStackNavigator<Record<StackName, object | undefined>>();

const nameWindow: DocumentTitleOptions['formatter'] = (_, route) => windowTitle.of(route?.key);

const ignoreUnknownRoute = () => undefined;

/** A screen that is still empty is white, like those that are there. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white } };

/** Closes the screen on top when nothing else answers Back; on the first one the system takes over. */
function closeScreen(): boolean {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

export default function RootStack() {
  const name = useAppSelector(mountedStack);
  const code = name === 'AuthStack' ? askedCode(getState()) : undefined;
  const first = code && { screen: 'OTPScreen', initial: false, params: code };
  useBack(closeScreen);
  useEffect(letMouseScroll, []);
  useEffect(() => followPages(touched), []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayerHost>
        <NavigationContainer
          ref={navigationRef}
          theme={theme}
          documentTitle={{ formatter: nameWindow }}
          onUnhandledAction={ignoreUnknownRoute}
        >
          <Root.Navigator screenOptions={{ headerShown: false, animation: 'fade' }}>
            {/* A name of its own for each stack, so that a new one starts at its first screen */}
            <Root.Screen key={name} name={name} component={stacks[name]} initialParams={first} />
          </Root.Navigator>
        </NavigationContainer>
        {name !== 'AuthStack' && <Overlays />}
      </LayerHost>
      <Popup />
    </SafeAreaProvider>
  );
}
