import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, configure, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import LayerHost from '../src/components/layers/LayerHost';
import Popup from '../src/components/popup/Popup';
import { navigationRef, openNamed } from '../src/core/navigation/NavigationHelper';
import type { KnownParams, RouteParams } from '../src/core/navigation/routes';
import type { startClient } from './startClient';

// A busy machine needs longer than the usual second for a first screen
configure({ asyncUtilTimeout: 10_000 });

const Stack = createNativeStackNavigator<RouteParams>();

/** Opens one screen over the tabs, which are empty here. */
export function openScreen<Name extends keyof KnownParams>(
  { store }: Awaited<ReturnType<typeof startClient>>,
  name: Name,
  // biome-ignore lint/suspicious/noExplicitAny: each screen takes the props of its own route
  Screen: ComponentType<any>,
  params?: KnownParams[Name],
) {
  render(
    <Provider store={store}>
      <LayerHost>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="TabStack">{() => null}</Stack.Screen>
            <Stack.Screen name={name} component={Screen} />
          </Stack.Navigator>
        </NavigationContainer>
      </LayerHost>
      <Popup />
    </Provider>,
  );
  act(() => openNamed(name, params));
  return { isOpen: () => navigationRef.getCurrentRoute()?.name === name };
}
