import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, configure, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import LayerHost from '../src/components/layers/LayerHost';
import Popup from '../src/components/popup/Popup';
import { navigationRef, openNamed } from '../src/core/navigation/NavigationHelper';
import {
  advocateOnlyRoutes,
  advocateTabs,
  customerOnlyRoutes,
  customerTabs,
  type RouteName,
  type RouteParams,
  sharedRoutes,
} from '../src/core/navigation/routes';
import type { startClient } from './startClient';

// A busy machine needs longer than the usual second for a first screen
configure({ asyncUtilTimeout: 10_000 });

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the props of its own route
type AnyScreen = ComponentType<any>;

const Stack = createNativeStackNavigator<RouteParams>();
const Empty = () => null;

const tabs: readonly string[] = [...customerTabs, ...advocateTabs];
const pages = new Set<RouteName>([...sharedRoutes, ...customerOnlyRoutes, ...advocateOnlyRoutes]);

/**
 * Opens one screen: a tab's page by itself, any other over the tabs. All that it leads to is empty, but for the
 * screens in `others`; `route` tells what has opened, and with which parameters.
 */
export function openScreen<Name extends RouteName>(
  { store }: Awaited<ReturnType<typeof startClient>>,
  name: Name,
  Screen: AnyScreen,
  params?: RouteParams[Name],
  others: Partial<Record<RouteName, AnyScreen>> = {},
) {
  const isTab = tabs.includes(name);
  const screens: Partial<Record<RouteName, AnyScreen>> = { ...others, [name]: Screen };
  render(
    <Provider store={store}>
      <LayerHost>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {isTab ? (
              <Stack.Screen name={name} component={Screen} initialParams={params} />
            ) : (
              <Stack.Screen name="TabStack" component={others.TabStack ?? Empty} />
            )}
            {[...pages].map(
              (page) =>
                // The notifications are a page as well as a tab
                !(isTab && page === name) && <Stack.Screen key={page} name={page} component={screens[page] ?? Empty} />,
            )}
          </Stack.Navigator>
        </NavigationContainer>
      </LayerHost>
      <Popup />
    </Provider>,
  );
  if (!isTab) act(() => openNamed(name, params));
  const route = () => navigationRef.getCurrentRoute();
  return { isOpen: () => route()?.name === name, route };
}
