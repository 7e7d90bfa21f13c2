import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Fonts as Faces } from '../../foundation/theme/Fonts';
import { scale } from '../../foundation/theme/sizes';

interface Props {
  label: string;
  isActive: boolean;
  onPress: () => void;
  eventName: string;
  /** Persons who can book; none is told for 0. */
  count?: number;
  /** There is something that the user hasn't seen. */
  isNew?: boolean;
}

/** One half of the bar over the two pages. */
export default function BookingsTab({ label, isActive, onPress, eventName, count = 0, isNew = false }: Props) {
  return (
    <Touchable
      style={styles.tab}
      onPress={onPress}
      eventName={eventName}
      accessibilityLabel={count ? `${label}: ${count}` : label}
      accessibilityState={{ selected: isActive }}
      {...{ 'aria-current': isActive && 'page' }}
    >
      <View style={styles.content}>
        <Text nOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
          {label}
        </Text>
        {count > 0 && (
          <View style={[styles.badge, isNew && styles.newBadge]}>
            <Text style={styles.count}>{count}</Text>
          </View>
        )}
      </View>
      <View style={[styles.line, isActive && styles.activeLine]} />
    </Touchable>
  );
}

const BADGE = 18;

const styles = StyleSheet.create({
  tab: { flex: 1 },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(10),
  },
  label: { flexShrink: 1, color: Colors.davyGrey, fontSize: scale(15) },
  activeLabel: { fontFamily: Faces.SEMI_BOLD_FONT, color: Colors.janitor },
  badge: {
    minWidth: BADGE,
    height: BADGE,
    marginLeft: 5,
    paddingHorizontal: 3,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightBlue,
  },
  newBadge: { backgroundColor: Colors.pathogenicColor },
  count: { color: Colors.white, fontSize: 12, lineHeight: 16, paddingTop: 0 },
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -scale(5),
    height: scale(1),
    backgroundColor: Colors.borderColor,
  },
  activeLine: { height: 3, backgroundColor: Colors.lightBlue },
});
