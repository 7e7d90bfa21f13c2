import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Removes the screen itself, whatever lies over it: `goBack` would close the one on top. False when the user has left
 * it already, who then needs no reason either.
 */
export function useClose(): () => boolean {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (!stack?.routes.some((route) => route.key === key)) return false;
    navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
    return true;
  };
}
