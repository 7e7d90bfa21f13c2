import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useOnReturn } from './useOnReturn';

const reload = jest.fn();
const Stack = createNativeStackNavigator<{ List: undefined; Detail: undefined }>();
const screens = createNavigationContainerRef<{ List: undefined; Detail: undefined }>();

function List() {
  useOnReturn(reload);
  return null;
}

it('reloads when the screen is shown again, not at its first showing', () => {
  render(
    <NavigationContainer ref={screens}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Detail">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => screens.navigate('Detail'));
  expect(reload).not.toHaveBeenCalled();
  act(() => screens.goBack());
  expect(reload).toHaveBeenCalledTimes(1);
});
