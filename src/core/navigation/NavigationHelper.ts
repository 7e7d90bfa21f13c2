import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
} from '@react-navigation/core';
import {
  advocateTabs,
  type BareRoute,
  customerTabs,
  type KnownRoute,
  type RouteArguments,
  type RouteName,
  type RouteParams,
} from './routes';

export const navigationRef = createNavigationContainerRef<RouteParams>();

/** A tab's name opens its tab from any depth: the screens over the tabs close. */
const tabStacks: Record<string, RouteName> = {
  ...Object.fromEntries(customerTabs.map((tab) => [tab, 'TabStack' as const])),
  // The notifications are a screen over the tabs as well, so their name is left to the navigator on top
  ...Object.fromEntries(
    advocateTabs.filter((tab) => tab !== 'NotificationAdvocate').map((tab) => [tab, 'TabAdvocateStack' as const]),
  ),
};

/** Before the container is ready nothing can be opened: the action is dropped. */
function dispatch(action: NavigationAction): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** Opens, replaces and closes screens for code outside of them. A name that the mounted stack lacks changes nothing. */
export const NavigationHelper = {
  /** Returns to the route if it is open, to a report only if it is the same one. */
  navigate<Name extends RouteName>(route: KnownRoute<Name>, ...[params]: RouteArguments<Name>): void {
    const tabStack = tabStacks[route];
    dispatch(
      tabStack
        ? CommonActions.navigate(tabStack, { screen: route, params: { ...params } }, { pop: true })
        : CommonActions.navigate(route, { ...params }, { pop: true }),
    );
  },
  push<Name extends RouteName>(route: KnownRoute<Name>, ...[params]: RouteArguments<Name>): void {
    dispatch(StackActions.push(route, { ...params }));
  },
  replace<Name extends RouteName>(route: KnownRoute<Name>, ...[params]: RouteArguments<Name>): void {
    dispatch(StackActions.replace(route, { ...params }));
  },
  pop(count = 1): void {
    dispatch(StackActions.pop(count));
  },
  popToTop(): void {
    dispatch(StackActions.popToTop());
  },
  goBack(): void {
    if (navigationRef.isReady() && navigationRef.canGoBack()) dispatch(CommonActions.goBack());
  },
  /** Opens the mounted stack anew at its first screen: no screen keeps what it held, as after a change of user. */
  restart(): void {
    const stack = navigationRef.isReady() && navigationRef.getRootState()?.routes[0];
    if (stack) navigationRef.resetRoot({ routes: [{ name: stack.name }] });
  },
  /** A parameter of a screen; false, 0 and empty texts count as missing. */
  getParams,
};

/** Opens what data names, such as the service's: the compiler checks neither the name nor the parameters. */
export function openNamed(route: string | { _routeName: string }, params?: object): void {
  const name = typeof route === 'string' ? route : route._routeName;
  NavigationHelper.navigate(name as BareRoute, params as undefined);
}

interface WithParams {
  params?: object;
}

function getParams(route: WithParams | undefined, key?: undefined, fallback?: unknown): object | undefined;
function getParams<T>(route: WithParams | undefined, key: string, fallback?: T): T | undefined;
function getParams(route: WithParams | undefined, key?: string, fallback?: unknown): unknown {
  if (!route?.params) return fallback;
  return key === undefined ? route.params : (route.params as Record<string, unknown>)[key] || fallback;
}
