import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { testSelector } from '../../components/testSelector';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';

interface Props {
  name: string;
  title: string;
  /** Stands under the title. */
  note?: ReactNode;
  end?: ReactNode;
  hasArrow: boolean;
  isLast: boolean;
  /** Absent: the row only tells something. */
  onPress?: () => void;
  eventName?: string;
}

export default function AccountRowItem({ name, title, note, end, hasArrow, isLast, onPress, eventName }: Props) {
  return (
    <Touchable
      style={[rowStyles.row, !isLast && rowStyles.border]}
      onPress={onPress}
      disabled={!onPress}
      eventName={eventName}
      {...testSelector(`menu-item-${name}`)}
    >
      <View style={styles.texts}>
        <Text nOfLines={1}>{title}</Text>
        {note}
      </View>
      {end}
      {hasArrow && <Image source={Images.IC_ARROW} style={styles.arrow} />}
    </Touchable>
  );
}

export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    marginHorizontal: 20,
    paddingVertical: 8,
  },
  border: { borderBottomWidth: 1, borderBottomColor: Colors.whiteSmokeF0 },
});

const styles = StyleSheet.create({
  texts: { flex: 1, marginRight: 12 },
  arrow: { marginLeft: 12 },
});
