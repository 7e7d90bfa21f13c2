import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  tabs: readonly string[];
  activeTab: number;
  goToPage: (page: number) => void;
}

/** Two views of one thing; the one that is shown is raised. */
export default function SegmentedTabBar({ tabs, activeTab, goToPage }: Props) {
  const { Common, Fonts } = useTheme();
  return (
    <View style={styles.track}>
      {tabs.map((label, index) => (
        <Touchable
          key={label}
          style={[styles.segment, index === activeTab && [Common.shadow, styles.active]]}
          onPress={() => goToPage(index)}
          accessibilityLabel={label}
          testID={`segment-${index}`}
          accessibilityState={{ selected: index === activeTab }}
          {...{ 'aria-current': index === activeTab && 'page' }}
        >
          <Text nOfLines={1} style={[Fonts.text14, styles.label]}>
            {label}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    height: scale(32),
    marginTop: scale(20),
    padding: 2,
    borderRadius: 8,
    backgroundColor: 'rgba(118, 118, 128, 0.12)',
  },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, borderRadius: 6 },
  active: { backgroundColor: Colors.white },
  label: { color: Colors.gray20 },
});
