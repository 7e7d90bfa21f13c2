import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../foundation/theme/Colors';
import { Dimens } from '../foundation/theme/Dimens';
import BottomTabBarItem from './BottomTabBarItem';
import { tabItemOf } from './tabItems';

/** Drawn whole by the client: the library's own buttons would select the create-lead tab. */
export default function TabBar({ state }: BottomTabBarProps) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {state.routes.map(({ key, name, params }, index) => {
        const tab = tabItemOf(name);
        const focused = index === state.index;
        return (
          tab && (
            <BottomTabBarItem
              key={key}
              tab={tab}
              focused={focused}
              tintColor={focused ? Colors.lightBlue : Colors.darkGray}
              createLead={name === 'TabCreateLeadAdvocate'}
              params={name === 'TabCreateLeadAdvocate' ? params : undefined}
            />
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: Dimens.tabBarHeight,
    paddingBottom: Dimens.tabBarPaddingBottom,
    backgroundColor: Colors.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderColor,
  },
});
